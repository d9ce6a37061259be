/*
 * Starts the adding, editing and deleting of saved places and reports each step through `report`.
 * Adding and editing lead to the same screen, which calls `onAddLocation` when done; editing and
 * deleting begin in the menu of `useMapSavedLocation`.
 */
import {useNavigation} from '@react-navigation/native'
import type {SavedPoi} from '@/core/places/Poi'
import type {MapDetailAction} from '@zv/analytics/vocabulary/listingPage'
import {ROUTES} from '@zv/base/routes/routes'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import type {MapPoiService} from './MapPoiService'
import {useMapSavedLocation} from './useMapSavedLocation'

/** For events: what was done, and to which place. */
export interface SavedPlaceStep {
  action: MapDetailAction
  /** Counts the user's own places, from 1. */
  locationNumber: number
  name?: string
}

/** How people add a place of their own, change it and delete it, wherever it is listed. */
export function useSavedPlaceActions(mapPoiService: MapPoiService, report: (step: SavedPlaceStep) => void) {
  const navigation = useNavigation<AppNavigation>()
  const {showOverflowMenu, showSuccessToast} = useMapSavedLocation(mapPoiService)

  return {
    add(onAdded?: () => void) {
      // Leaves out the first `skipIndex` entries and adds 1 for the new place: 5 entries with a
      // `skipIndex` of 2 give 4. It is worked out before navigating, so the start and the
      // completion carry the same number even if the list has grown in between.
      const locationNumber = mapPoiService.savedLocations.length - mapPoiService.skipIndex + 1
      report({action: 'AddDestinationStart', locationNumber})
      navigation.navigate(ROUTES.ADD_SAVED_LOCATION_SCREEN, {
        handlers: {
          onAddLocation({name}) {
            report({action: 'AddDestinationComplete', locationNumber, name})
            onAdded?.()
          },
        },
      })
    },

    /** `index` counts the user's own places. */
    change(poi: SavedPoi, index: number) {
      // Fixed when the menu opens: index 0 becomes number 1, and a save after renaming still
      // reports the earlier name.
      const place = {locationNumber: index + 1, name: poi.name}
      showOverflowMenu({
        poi,
        index,
        editCallback() {
          report({action: 'ClickEdit', ...place})
          navigation.navigate(ROUTES.ADD_SAVED_LOCATION_SCREEN, {
            savedLocation: mapPoiService.getSavedLocationById(poi.id),
            handlers: {
              onAddLocation() {
                report({action: 'EditLocationSave', ...place})
                showSuccessToast()
              },
            },
          })
        },
        // Reported when delete is pressed in the menu, whereas 'DeleteLocation' follows only once
        // the user has confirmed.
        onDeletePress: () => report({action: 'ClickDelete', ...place}),
        deleteCallback: () => report({action: 'DeleteLocation', ...place}),
      })
    },
  }
}
