import {useAtomValue} from 'jotai'
import {StyleSheet, View, type LayoutChangeEvent} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {headerTop} from '@/core/constants/layout'
import {TransitionView} from '@/design-system/internal/Transition'
import {Surface} from '@/design-system/surface/Surface'
import {ListingOverflowAction} from '../actions/ListingOverflowAction'
import {ListingShortlistAction} from '../actions/ListingShortlistAction'
import {isCompleteAtom, listingUiAtom} from '../state/listingUi'
import {FADE_MS, NavBar} from './NavBar'
import {SectionTabs} from './SectionTabs'

interface ListingHeaderProps {
  /** Over the pictures only its buttons are seen. */
  isOverPicture: boolean
  section?: string
  onTabPress: (section: string) => void
  onLayout: (event: LayoutChangeEvent) => void
}

/** Lies over the top of the page, and comes before it for keyboard and screen reader. */
export function ListingHeader({isOverPicture, section, onTabPress, onLayout}: ListingHeaderProps) {
  const {title, caption} = useAtomValue(listingUiAtom)
  const isComplete = useAtomValue(isCompleteAtom)
  const {top} = useSafeAreaInsets()
  const fading = {transition: {opacity: FADE_MS}, hidden: isOverPicture}
  const seen = isOverPicture && styles.unseen
  return (
    <View pointerEvents="box-none" style={[styles.header, {paddingTop: headerTop(top)}]} onLayout={onLayout}>
      <TransitionView {...fading} style={[StyleSheet.absoluteFill, seen]}>
        <Surface backgroundColor="surface" elevation="soft/down/small" style={styles.ground} />
      </TransitionView>
      <NavBar title={title} caption={caption} isOverPicture={isOverPicture} pointerEvents="box-none">
        <ListingShortlistAction />
        <ListingOverflowAction />
      </NavBar>
      <TransitionView {...fading} style={seen}>
        {isComplete && <SectionTabs section={section} onChange={onTabPress} />}
      </TransitionView>
    </View>
  )
}

const styles = StyleSheet.create({
  header: {position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0},
  ground: {flex: 1},
  unseen: {opacity: 0, pointerEvents: 'none'},
})
