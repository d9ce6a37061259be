import {useAtomValue} from 'jotai'
import {memo} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Divider} from '@/design-system/divider/Divider'
import {useVandra} from '@/design-system/theme/useVandra'
import {isCompleteAtom} from '../state/listingUi'
import {ToastProvider} from '../toast/ToastProvider'
import {ListingHeader} from './ListingHeader'
import {ListingRefreshControl} from './ListingRefreshControl'
import {RefreshError} from './RefreshError'
import {SectionsToCome} from './SectionsToCome'
import {sectionList, type Section} from './sectionList'
import {useSectionScroll} from './useSectionScroll'

const sectionsOnCard = sectionList.filter(({isOnCard}) => isOnCard)

export function Listing() {
  const isComplete = useAtomValue(isCompleteAtom)
  const {bottom} = useSafeAreaInsets()
  const {drawn, top, goTo, onSectionHeight, onHeaderLayout, scrollProps} = useSectionScroll(isComplete ? sectionList : sectionsOnCard)
  return (
    <View style={styles.page}>
      <ScrollView {...scrollProps} refreshControl={<ListingRefreshControl />} contentContainerStyle={{paddingBottom: bottom}}>
        {drawn.map(section => (
          <ListingSection key={section.name} section={section} onHeight={onSectionHeight} />
        ))}
        {isComplete ? null : <SectionsToCome />}
      </ScrollView>
      <ListingHeader isOverPicture={!top.isPastFirst} section={top.section} onTabPress={goTo} onLayout={onHeaderLayout} />
      <RefreshError />
      <ToastProvider />
    </View>
  )
}

interface ListingSectionProps {
  section: Section
  onHeight: (name: string, height: number) => void
}

const ListingSection = memo(
  ({section: {name, ui, Section: content}, onHeight}: ListingSectionProps) => {
    const {visibility} = useAtomValue(ui())
    const {spacing} = useVandra()
    const Content = content()
    return (
      <View onLayout={({nativeEvent}) => onHeight(name, nativeEvent.layout.height)}>
        {visibility ? (
          <>
            {name !== sectionList[0].name && <Divider style={{marginHorizontal: spacing('x3')}} />}
            <Content />
          </>
        ) : null}
      </View>
    )
  },
  (before, after) => before.section === after.section,
)

const styles = StyleSheet.create({page: {flex: 1}})
