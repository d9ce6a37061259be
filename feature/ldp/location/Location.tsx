/*
 * Draws the location section of a listing: chips for the kinds of places, a still map, a short
 * list, and the two sheets that show map and list in full. The pieces share the selected kind, the
 * selected place and the sheets' visibility through atoms, while the map itself is moved through a
 * ref. Two hooks without output change the kind on their own: one passes over kinds without
 * places, the other turns to the saved places when a new one appears.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import {useEffect, useRef} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {t} from '@/core/i18n/modular/t'
import type {PlacesMapHandle} from '@/core/places/map/PlacesMap'
import type {Poi} from '@/core/places/Poi'
import {RoundButton} from '@/design-system/button/RoundButton'
import {ExpandArrowEnlargeFill} from '@/design-system/icons/ExpandArrowEnlargeFill'
import {Target2ZoomOutline} from '@/design-system/icons/Target2ZoomOutline'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../texts/listingText'
import {ListingAttributePreview} from '../ui/ListingAttributePreview'
import {FullMapModal} from './FullMapModal'
import {FullPoiListModal} from './FullPoiListModal'
import {PoiChipGroup} from './list/PoiChipGroup'
import {PoiList} from './list/PoiList'
import {
  locationUiAtom,
  savedPlacesResultAtom,
  setDisplayMapModalAtom,
  setDisplayPoiListModalAtom,
  setSelectedCategoryAtom,
  setSelectedPoiIdAtom,
  passEmptyKindAtom,
  shownPlacesResultAtom,
} from './locationUiAtom'
import {PoiMap} from './map/PoiMap'
import {useLocationEvent} from './useLocationEvent'

/**
 * Limits the list and decides on the button below it: five places show no button, six show five
 * rows and the button.
 */
const PREVIEW_ROWS = 5
/** No place hides below the buttons. */
const EDGE_PADDING = {top: 50, right: 76, bottom: 50, left: 50}

/** Where the home is, what is around it, and how far it is to the places that the user cares for. */
export function Location() {
  const {poiList} = useAtomValue(locationUiAtom)
  // Read here for its value, which goes into the test id of the button for more, as in
  // "school-seeMoreButton".
  const category = useAtomValue(setSelectedCategoryAtom)
  const selectPoi = useSetAtom(setSelectedPoiIdAtom)
  const showMap = useSetAtom(setDisplayMapModalAtom)
  const showList = useSetAtom(setDisplayPoiListModalAtom)
  const report = useLocationEvent('Listing Detail')
  const map = useRef<PlacesMapHandle>(null)
  const {spacing} = useVandra()
  useSavedPlacesAfterChange()
  useFirstKindWithPlaces()

  // Gives up the selected place as well, unlike a press on a chip, which here only moves the map
  // back.
  const recentre = () => {
    map.current?.recentre()
    selectPoi('')
  }
  // Shared by the press on the picture and the button for opening the map, so both are reported
  // alike.
  const explore = () => {
    report('Click Explore')
    showMap(true)
  }
  const pressItem = (poi: Poi) => {
    selectPoi(poi.id)
    map.current?.lookAt(poi)
  }

  // The order inside the frame matters: the map lies lowest and takes no touches, the invisible
  // press area covers it, and the buttons come last so that they lie on top and get their own
  // presses.
  return (
    <ListingAttributePreview withPadding={false} testID="location">
      <ListingAttributePreview.Title style={{marginHorizontal: spacing('x4'), marginBottom: spacing('x3')}}>
        {listingText('listing_details_map_title')}
      </ListingAttributePreview.Title>
      <View testID="locationAmenitiesCategory">
        <PoiChipGroup subPageType="Listing Detail" onPress={() => map.current?.recentre()} />
      </View>
      <View testID="locationParentView" style={[styles.frame, {margin: spacing('x4')}]}>
        <View testID="locationMap" style={styles.picture}>
          <PoiMap
            ref={map}
            aria-label={listingText('listing_details_map_title')}
            zoom={14}
            edgePadding={EDGE_PADDING}
            scrollEnabled={false}
            zoomEnabled={false}
            style={styles.map}
          />
        </View>
        {/* The button below does the same for who can't press a picture. */}
        <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={explore} />
        <View style={[styles.buttons, {gap: spacing('x2'), right: spacing('x3'), bottom: spacing('x6')}]}>
          <RoundButton small appearance="light" aria-label={listingText('recentre_map')} onPress={recentre}>
            <Target2ZoomOutline />
          </RoundButton>
          <RoundButton small appearance="light" aria-label={listingText('open_map')} testID="amenitiesLink" onPress={explore}>
            <ExpandArrowEnlargeFill />
          </RoundButton>
        </View>
      </View>
      <PoiList limit={PREVIEW_ROWS} subPageType="Listing Detail" onPressListItem={pressItem} />
      {poiList.length > PREVIEW_ROWS && (
        <ListingAttributePreview.Button
          text={t('common:see_more_button')}
          testID={`${category}-seeMoreButton`}
          style={{marginHorizontal: spacing('x4')}}
          onPress={() => showList(true)}
        />
      )}
      <FullPoiListModal />
      <FullMapModal />
    </ListingAttributePreview>
  )
}

/** Far from any railway, people shouldn't read first that there is none. */
function useFirstKindWithPlaces() {
  const result = useAtomValue(shownPlacesResultAtom)
  const pass = useSetAtom(passEmptyKindAtom)
  useEffect(() => {
    // Only a successful empty answer counts; while loading or after a failure nobody knows yet
    // whether there are places. The result of the next kind runs the effect again, so several
    // empty kinds in a row are passed one by one.
    if (result.status === 'success' && !result.data.length) pass()
  }, [result, pass])
}

/** Who has added or changed a place wants to see the way there. */
function useSavedPlacesAfterChange() {
  const result = useAtomValue(savedPlacesResultAtom)
  const select = useSetAtom(setSelectedCategoryAtom)
  // The ids of the last successful list, joined by commas. Undefined means that no list has
  // arrived yet, which differs from an empty list. A ref, since a change to it needs no new
  // render.
  const known = useRef<string>(undefined)
  useEffect(() => {
    if (result.status !== 'success') return
    const ids = result.data.map(({id}) => id)
    // The first list is only remembered, or every visit would open on the saved places. After
    // "a,b", a list of a, b and c selects them, while a alone, after a deletion, does not. If the
    // first list was empty, the first place added counts as new.
    const isNew = known.current !== undefined && ids.some(id => !known.current!.includes(id))
    // Has to follow the comparison, which needs the earlier ids.
    known.current = ids.join()
    if (isNew) select('saved_places')
  }, [result, select])
}

const styles = StyleSheet.create({
  frame: {height: 328, borderRadius: 16, overflow: 'hidden'},
  picture: {flex: 1, pointerEvents: 'none'},
  map: {flex: 1},
  buttons: {position: 'absolute'},
})
