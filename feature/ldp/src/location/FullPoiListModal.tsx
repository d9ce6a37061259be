import {useAtom, useSetAtom} from 'jotai'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {HEADER_HEIGHT, headerTop} from '@/core/constants/layout'
import {RoundButton} from '@/design-system/button/RoundButton'
import {ArrowLeftOutline} from '@/design-system/icons/ArrowLeftOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../texts/listingText'
import {FullScreenSheet} from './FullScreenSheet'
import {PoiChipGroup} from './list/PoiChipGroup'
import {PoiList} from './list/PoiList'
import {setDisplayMapModalAtom, setDisplayPoiListModalAtom, setSelectedPoiIdAtom} from './locationUiAtom'

/** All places of the chosen category. One that is pressed shows on the map. */
export function FullPoiListModal() {
  const [isVisible, show] = useAtom(setDisplayPoiListModalAtom)
  const showMap = useSetAtom(setDisplayMapModalAtom)
  const selectPoi = useSetAtom(setSelectedPoiIdAtom)
  const {top, bottom} = useSafeAreaInsets()
  const {spacing} = useVandra()
  const title = listingText('listing_details_map_title')
  const header = {marginTop: headerTop(top), minHeight: HEADER_HEIGHT, paddingHorizontal: spacing('x4'), gap: spacing('x4')}
  return (
    <FullScreenSheet title={title} isVisible={isVisible} onClose={() => show(false)}>
      <View style={styles.page}>
        <View style={[styles.header, header]}>
          <RoundButton small appearance="light" aria-label={listingText('back')} onPress={() => show(false)}>
            <ArrowLeftOutline />
          </RoundButton>
          <Text typography="label/l" role="heading">
            {title}
          </Text>
        </View>
        <View style={{paddingVertical: spacing('x3')}}>
          <PoiChipGroup subPageType="Listing Detail" />
        </View>
        <ScrollView style={styles.page} contentContainerStyle={{paddingBottom: bottom + spacing('x4')}}>
          <PoiList
            subPageType="Listing Detail"
            onPressListItem={({id}) => {
              selectPoi(id)
              showMap(true)
              show(false)
            }}
          />
        </ScrollView>
      </View>
    </FullScreenSheet>
  )
}

const styles = StyleSheet.create({page: {flex: 1}, header: {flexDirection: 'row', alignItems: 'center'}})
