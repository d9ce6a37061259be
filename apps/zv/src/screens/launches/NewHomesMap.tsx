import {loadMap} from '@/platform/map'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {SearchMap} from '../map/SearchMap'
import {mapTexts} from '../map/texts/mapTexts'
import {useHomesOnMap} from '../map/useMapSearch'

export async function loadNewHomesMap() {
  await Promise.all([loadMap(), mapTexts.load()])
  return NewHomesMap
}

function NewHomesMap({searchCriteria}: {searchCriteria: SearchCriteria}) {
  return <SearchMap viewModel={useHomesOnMap(searchCriteria)} searchCriteria={searchCriteria} isNewLaunch />
}
