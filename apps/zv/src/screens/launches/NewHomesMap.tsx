import {loadMap} from '@/platform/map'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {SearchMap} from '../map/SearchMap'
import {MIN_BOTTOM_SHEET_HEIGHT} from '../map/sheet/MapBottomSheet'
import {mapTexts} from '../map/texts/mapTexts'
import {useHomesOnMap} from '../map/useMapSearch'

export async function loadNewHomesMap() {
  await Promise.all([loadMap(), mapTexts.load()])
  return NewHomesMap
}

/** The choice between list and map. */
const TOP_BAR_HEIGHT = 72

/** Where new projects are, above a list of those in sight. */
function NewHomesMap({searchCriteria}: {searchCriteria: SearchCriteria}) {
  const viewModel = useHomesOnMap(searchCriteria, TOP_BAR_HEIGHT + MIN_BOTTOM_SHEET_HEIGHT)
  return <SearchMap viewModel={viewModel} searchCriteria={searchCriteria} isNewLaunch />
}
