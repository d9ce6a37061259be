/*
 * Lets the user move a map below a fixed pin and searches around the point under its tip. The map
 * starts at the search's place if that has coordinates, else at the country's default, from where
 * it tries to go on to the user's position. Two refs hold this together: exact is the point that
 * is known without asking the map, and touches tells a late position that the user has done
 * something since. Applying takes the exact point or else the camera's center, looks up its
 * address and hands both to applyPlace.
 */
import {observer} from 'mobx-react-lite'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId} from '@/core/automation/injectViewId'
import {afterInteractions} from '@/core/navigation/afterInteractions'
import {DEFAULT_LOCATION} from '@/core/places/map/mapDefaults'
import {CustomMapMarker} from '@/core/places/pins/CustomMapMarker'
import {RoundButton} from '@/design-system/button/RoundButton'
import {Icon} from '@/design-system/icon/Icon'
import {HomeOpenHouseFill} from '@/design-system/icons/HomeOpenHouseFill'
import {MapPinLocationOutline} from '@/design-system/icons/MapPinLocationOutline'
import {Target2ZoomOutline} from '@/design-system/icons/Target2ZoomOutline'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {buildConfig} from '@/platform/build-config'
import {type Coordinate, loadMap, type MapHandle, MapView} from '@/platform/map'
import {paced} from '@/platform/pace'
import {PermissionType, requestPermission} from '@/platform/permissions'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {SuggestionObjectType} from '@zv/criteria/SuggestionObjectType'
import {BottomShelf} from '@zv/kit/controls/buttons/BottomShelf'
import {Foot} from '@zv/kit/layouts/Foot'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {useApplyCurrentLocationCriteria} from '../options/search-by/useApplyCurrentLocationCriteria'
import {searchOptionsTexts} from '../options/texts/searchOptionsTexts'
import {searchMembers} from '../searchMembers'
import {pickerTexts} from './texts/pickerTexts'
import {useApplyPlace} from './useApplyPlace'

const INITIAL_CAMERA_ZOOM = 15
const MOVE_MS = paced(300)
/** From the top of the pin to its tip. */
const PIN_HEIGHT = 55

/**
 * The component isn't exported by itself: whoever wants it waits here for the map and both sets of
 * texts, so it can use them from its first drawing.
 */
export async function loadPickLocationScreen() {
  await Promise.all([loadMap(), pickerTexts.load(), searchOptionsTexts.load()])
  return PickLocationScreen
}

/** A point to search around: the map is moved below a pin. */
const PickLocationScreen = observer(function PickLocationScreen({route: {params}, navigation}: ScreenProps<'SEARCH_PICK_LOCATION'>) {
  const styles = useStyles()
  const {t} = useLocale()
  const {mapsRepository} = useStore(searchMembers)
  const {guardLocationPermission} = useApplyCurrentLocationCriteria()
  const applyPlace = useApplyPlace()
  const {searchResultScreen, searchOptions} = useAutomationTest()
  const map = useRef<MapHandle>(null)
  // Turns false with the first move by hand and never back: the tooltip and the name of the chosen
  // place then go for good, as the pin may no longer stand there.
  const [isUntouched, setUntouched] = useState(true)
  const [isApplying, setApplying] = useState(false)

  // Taken once, at the first drawing, so that a change to the search while the screen is open
  // doesn't swap the place under the user.
  const [place] = useState(() => params.searchCriteria?.autoSuggestionItem)
  // Only a point counts as chosen, with its name shown and Clear enabled. A place of another kind
  // that has coordinates still decides where the map starts.
  const chosen = place?.objectType === SuggestionObjectType.Location ? place : undefined
  // Compared with null and not by truth, because 0 is a valid latitude and longitude.
  const known = place?.latitude != null && place.longitude != null ? {latitude: place.latitude, longitude: place.longitude} : undefined
  const [start] = useState<Coordinate>(known ?? DEFAULT_LOCATION[buildConfig.COUNTRY])
  /** What the pin stands on exactly, until somebody moves the map. */
  const exact = useRef<Coordinate | undefined>(start)
  /** Counts what people do: a position that is found after that comes too late. */
  const touches = useRef(0)

  // One gesture may come here several times, from onPanDrag and from onRegionChangeComplete. That
  // does no harm, since locate only asks whether the count is still the same.
  function moveByHand() {
    touches.current++
    exact.current = undefined
    setUntouched(false)
  }

  async function locate(onProblem?: (isOutside?: boolean) => void) {
    // Each call takes a number of its own. If it takes 1 and the user then drags, the count is 2,
    // and the answer for 1 is dropped without a message. A second call outdates the first in the
    // same way.
    const touch = ++touches.current
    const {isSuccessful, data} = await mapsRepository.getCurrentLocation()
    if (touch !== touches.current) return
    // The problem is told by one flag: true for a position that was found but lies outside, false
    // for none at all. The first, unasked attempt passes no callback and so fails silently.
    if (!isSuccessful || data.isOutside) return onProblem?.(isSuccessful)
    // Set before the camera moves, so that Apply takes the found position even while the animation
    // is still under way.
    exact.current = {latitude: data.latitude, longitude: data.longitude}
    map.current?.animateCamera({center: exact.current, zoom: INITIAL_CAMERA_ZOOM}, {duration: MOVE_MS})
  }
  // An effect event sees the latest props although the effect runs but once. The order matters:
  // the permission is asked for only if no place is known and the screen is still in front.
  const locateFirst = useEffectEvent(async () => {
    if (!known && navigation.isFocused() && (await requestPermission(PermissionType.Location))) await locate()
  })
  useEffect(() => afterInteractions(() => void locateFirst()), [])

  async function apply() {
    // From here on a position that is still being looked up can't move the map away from the point
    // being applied.
    touches.current++
    setApplying(true)
    // The camera is asked only after a move by hand. Otherwise the exact coordinates go through as
    // they are, so applying an untouched place again doesn't shift it.
    const point = exact.current ?? (await map.current!.getCamera()).center
    const found = await mapsRepository.geocodeCoordinate(point)
    setApplying(false)
    const {latitude, longitude} = point
    // A failed lookup and an empty list of results both end without an address. The search goes on
    // all the same, with text such as "1.3,103.8".
    const address = found.isSuccessful ? found.data.results?.[0]?.formatted_address : undefined
    applyPlace(AutoSuggestionItem.fromLocation(address ?? `${latitude},${longitude}`, latitude, longitude, false))
  }

  // Only gestures count as moves in onRegionChangeComplete; the camera's own animation ends there
  // too and would otherwise wipe the exact point that locate has just set. Clear calls applyPlace
  // without a place, while Apply first waits for the address.
  return (
    <View style={styles.page}>
      <View style={styles.page}>
        <MapView
          ref={map}
          aria-label={t('pick_location')}
          style={styles.page}
          initialCamera={{center: start, zoom: INITIAL_CAMERA_ZOOM, heading: 0, pitch: 0}}
          onPanDrag={moveByHand}
          onRegionChangeComplete={(_, {isGesture}) => isGesture && moveByHand()}
        />
        <View style={styles.overMap}>
          <CustomMapMarker isSelected icon={HomeOpenHouseFill} color="fill/active/primary" style={styles.pin} />
          {isUntouched ? (
            <View style={styles.tooltip} {...injectGroupId(searchOptions.tooltipContainer)}>
              <Text typography="body/xs" color="text/static/primary">
                {t('search_location_tooltip')}
              </Text>
            </View>
          ) : null}
        </View>
        <View style={styles.head}>
          {chosen && isUntouched ? (
            <View style={styles.place}>
              <Icon icon={MapPinLocationOutline} />
              <Text typography="body/s" numberOfLines={2} style={styles.name}>
                {chosen.displayText}
              </Text>
            </View>
          ) : null}
          <RoundButton
            small
            appearance="light"
            aria-label={t('use_current_location')}
            onPress={() =>
              void guardLocationPermission(() =>
                locate(isOutside => Toast.show({props: {message: t(isOutside ? 'current_location_outside' : 'current_location_failed')}})),
              )
            }
          >
            <Target2ZoomOutline />
          </RoundButton>
        </View>
      </View>
      <Foot>
        <BottomShelf
          secondaryId={searchResultScreen.clearLocationButton}
          primaryId={searchResultScreen.applyLocationButton}
          secondaryLabel={t('clear')}
          isSecondaryDisabled={!chosen}
          onPressSecondary={() => applyPlace()}
          primaryLabel={t('apply_location')}
          isPrimaryLoading={isApplying}
          onPressPrimary={() => void apply()}
        />
      </Foot>
    </View>
  )
})

/**
 * What lies over the map must not catch its drags: overMap takes no touches at all, and head
 * passes on those beside its children, so its button still works. The pin's top is 55 above the
 * middle: on a map 600 high it starts at 245 and its tip is at 300.
 */
const useStyles = themedStyles(({color}) => ({
  page: {flex: 1},
  overMap: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none'},
  // Its tip stands on the middle of the map.
  pin: {position: 'absolute', top: '50%', marginTop: -PIN_HEIGHT},
  tooltip: {
    position: 'absolute',
    top: '50%',
    marginTop: 8,
    borderRadius: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: color('fill/neutral/quaternary'),
  },
  head: {position: 'absolute', top: 12, right: 12, left: 12, alignItems: 'flex-end', gap: 12, pointerEvents: 'box-none'},
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 8,
    borderRadius: 12,
    padding: 12,
    backgroundColor: color('surface'),
    boxShadow: '0 2px 8px rgba(13, 16, 17, 0.2)',
  },
  name: {flex: 1},
}))
