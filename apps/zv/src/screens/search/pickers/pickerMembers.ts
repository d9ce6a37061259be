import {SearchMarket} from '@/core/market-data/codes'
import type {SuggestionFields} from '@zv/criteria/AutoSuggestionItem'
import {AreaType} from '@zv/criteria/config/filterCodes'
import {SuggestionObjectType} from '@zv/criteria/SuggestionObjectType'
import {searchMembers} from '../searchMembers'
import {MultiselectViewModel} from './MultiselectViewModel'
import {SearchByStateViewModel} from './SearchByStateViewModel'
import {SelectDistrictsViewModel} from './SelectDistrictsViewModel'
import {SearchByMRTViewModel} from './stations/SearchByMRTViewModel'

const idsOf = (type: SuggestionObjectType) => (place: SuggestionFields) =>
  place.objectType === type ? String(place.objectId).split(', ') : undefined

export const pickerMembers = searchMembers.with({
  searchByDistrictViewModel: ({referenceDataService}) =>
    new MultiselectViewModel({
      selectAllItemDescription: 'All districts',
      fetch: () => referenceDataService.getDistricts(),
      codesOf: idsOf(SuggestionObjectType.OstrelDistrict),
    }),

  searchByAreaViewModel: ({referenceDataService}) =>
    new MultiselectViewModel({
      selectAllItemDescription: 'All areas',
      async fetch(market) {
        const areas = await referenceDataService.getNeighborhoods()
        const kind = market === SearchMarket.Commercial ? AreaType.Commercial : AreaType.Residential
        return areas.filter(({areaType}) => !areaType || !market || areaType.includes(kind))
      },
      codesOf: idsOf(SuggestionObjectType.OstrelZone),
    }),

  searchByHDBEstatesViewModel: ({referenceDataService}) =>
    new MultiselectViewModel({
      selectAllItemDescription: 'All HDB estates',
      fetch: () => referenceDataService.getEstates(),
      codesOf: place => (place.objectType === SuggestionObjectType.OstrelHdbEstate ? place.extraValues?.split(', ') : undefined),
    }),

  searchByStateViewModel: ({referenceDataService}) => new SearchByStateViewModel({referenceDataService}),
  searchByMRTViewModel: ({mrtDataService}) => new SearchByMRTViewModel({mrtDataService}),
  chooseMRTStationViewModel: ({mrtDataService}) => new SearchByMRTViewModel({mrtDataService}),
  selectDistrictsViewModel: ({referenceDataService}) => new SelectDistrictsViewModel({referenceDataService}),
})
