/*
 * Shows the places of the selected category as rows, after the loader has dealt with waiting,
 * failure and retry. Rows and category come from shared atoms, so choosing a chip or a place
 * elsewhere changes this list without new props. Saved places get a row with a menu and a link to
 * directions, others a plain row. Which saved place the menu is about, and which step it is at, is
 * local state.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import {Fragment, useState} from 'react'
import {View} from 'react-native'
import {getEmptyText} from '@/core/places/list/getEmptyText'
import {LoadingPlaces} from '@/core/places/list/LoadingPlaces'
import {NoPlaces} from '@/core/places/list/NoPlaces'
import {useScrollToSelected} from '@/core/places/list/useScrollToSelected'
import type {Scroller} from '@/core/places/map/FullMap'
import {isSavedPoi, type Poi, type SavedPoi} from '@/core/places/Poi'
import {BriefFailure} from '@/core/result-views/BriefFailure'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {Divider} from '@/design-system/divider/Divider'
import {linking} from '@/platform/linking'
import {listingText} from '../../texts/listingText'
import {locationUiAtom, retryPlacesAtom, setSelectedCategoryAtom, setSelectedPoiIdAtom, shownPlacesResultAtom} from '../locationUiAtom'
import {mapDirectionUrl} from '../mapDirectionUrl'
import {type SubPageType, useLocationEvent} from '../useLocationEvent'
import {AddSaveLocationCta} from './AddSaveLocationCta'
import {PoiListItem} from './PoiListItem'
import {PoiListSavedItem} from './PoiListSavedItem'
import {SavedPlaceMenu} from './SavedPlaceMenu'

/** Up to so many rows, a list offers to add a place. */
const MOST_BEFORE_ADDING = 10

interface PoiListProps {
  /** The first rows only. */
  limit?: number
  /**
   * Says on which part of the page the list stands, for the events sent from here and from the
   * menu.
   */
  subPageType: SubPageType
  onPressListItem: (poi: Poi) => void
  /** Brings the chosen place into sight. */
  scroller?: Scroller
}

/** The places of the chosen category, or why they can't be shown. */
export const PoiList = (props: PoiListProps) => (
  <ResultLoader
    atom={shownPlacesResultAtom}
    LoadingComponent={LoadingPlaces}
    FailureComponent={BriefFailure}
    onRetry={useSetAtom(retryPlacesAtom)}
  >
    <Places {...props} />
  </ResultLoader>
)

function Places({limit, subPageType, onPressListItem, scroller}: PoiListProps) {
  const {poiList, home, buildProfile} = useAtomValue(locationUiAtom)
  const category = useAtomValue(setSelectedCategoryAtom)
  const report = useLocationEvent(subPageType)
  const retry = useSetAtom(retryPlacesAtom)
  // The item and its index are kept as they were when the menu was opened, so the menu doesn't
  // depend on the row staying where it was.
  const [chosen, setChosen] = useState<{item: SavedPoi; index: number}>()
  const [step, setStep] = useState<'menu' | 'delete'>()
  // Each row reports its vertical position on layout under its id, which lets the hook scroll to
  // the selected place.
  const measure = useScrollToSelected(category, useAtomValue(setSelectedPoiIdAtom), scroller)
  // Without a limit, slice gets undefined as its end and returns the whole list.
  const rows = poiList.slice(0, limit)
  // This counts the rows shown, not the places found: 10 rows still offer the card, 11 don't, and
  // a list limited to 10 or fewer can't lose it.
  const mayAdd = rows.length <= MOST_BEFORE_ADDING

  return (
    <View>
      {category === 'saved_places' && mayAdd && <AddSaveLocationCta destination="Saved Places" locationNumber={rows.length} />}
      {rows.map((item, index) => (
        <Fragment key={`${item.placeId}-${item.id}`}>
          {index > 0 && <Divider />}
          <View onLayout={({nativeEvent}) => measure(item.id, nativeEvent.layout.y)}>
            {isSavedPoi(item) ? (
              <PoiListSavedItem
                item={item}
                index={index}
                onPress={() => onPressListItem(item)}
                onRetry={retry}
                onMorePress={() => {
                  // Both are set in one press, so the menu appears with its item and at its first
                  // step.
                  setChosen({item, index})
                  setStep('menu')
                  // For saved places the event belongs to the menu button; a press on the row
                  // itself reports nothing from here.
                  report('Click POI list', {dataType: 'Saved places'})
                }}
                onMapPress={() => void linking.openURL(mapDirectionUrl({poi: item, home, buildProfile})).catch(() => {})}
              />
            ) : (
              <PoiListItem
                item={item}
                onPress={() => {
                  onPressListItem(item)
                  // Here the category key is sent, unlike the fixed words used for saved places.
                  report('Click POI list', {dataType: category})
                }}
              />
            )}
          </View>
        </Fragment>
      ))}
      {rows.length === 0 && category !== 'saved_places' && <NoPlaces text={listingText(getEmptyText(category))} />}
      {category === 'train' && mayAdd && <AddSaveLocationCta destination="MRT/LRT" locationNumber={rows.length} />}
      {chosen && <SavedPlaceMenu {...chosen} step={step} onStep={setStep} locationNumber={rows.length} subPageType={subPageType} />}
    </View>
  )
}
