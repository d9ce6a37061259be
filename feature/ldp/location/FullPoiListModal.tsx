/*
 * Shows the places of the chosen kind in a sheet that fills the screen, under the same chips as
 * the section. Three shared atoms drive it: one holds its own visibility, and the other two pass a
 * pressed place on to the map's sheet. The title bar's back button and the sheet's own closing
 * both only hide it and leave the selection alone.
 */
import {useAtom, useSetAtom} from 'jotai'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../texts/listingText'
import {FullScreenHeader} from '../ui/FullScreenHeader'
import {FullScreenSheet} from '../ui/FullScreenSheet'
import {PoiChipGroup} from './list/PoiChipGroup'
import {PoiList} from './list/PoiList'
import {setDisplayMapModalAtom, setDisplayPoiListModalAtom, setSelectedPoiIdAtom} from './locationUiAtom'

/** All places of the chosen category. One that is pressed shows on the map. */
export function FullPoiListModal() {
  const [isVisible, show] = useAtom(setDisplayPoiListModalAtom)
  const showMap = useSetAtom(setDisplayMapModalAtom)
  const selectPoi = useSetAtom(setSelectedPoiIdAtom)
  // Added to the padding below the rows, so that the last one can be scrolled clear of the
  // system's bar.
  const {bottom} = useSafeAreaInsets()
  const {spacing} = useVandra()
  const title = listingText('listing_details_map_title')
  return (
    <FullScreenSheet title={title} page="MapPoi" isVisible={isVisible} onClose={() => show(false)}>
      <View style={styles.page}>
        <FullScreenHeader title={title} onBack={() => show(false)} />
        <View style={{paddingVertical: spacing('x3')}}>
          <PoiChipGroup subPageType="Listing Detail" />
        </View>
        <ScrollView style={styles.page} contentContainerStyle={{paddingBottom: bottom + spacing('x4')}}>
          <PoiList
            subPageType="Listing Detail"
            onPressListItem={({id}) => {
              // Selected before the map is asked to open, so the map's sheet finds the choice
              // already made.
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

const styles = StyleSheet.create({page: {flex: 1}})
