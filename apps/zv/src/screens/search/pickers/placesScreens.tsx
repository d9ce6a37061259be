import {ANY_CODE} from '@/core/market-data/codes'
import type {ReferenceDataItem} from '@/core/reference-data/types'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {pickerMembers} from './pickerMembers'
import {PlacesPicker} from './PlacesPicker'
import {pickerTexts} from './texts/pickerTexts'

const withTexts =
  <Screen,>(screen: Screen) =>
  async () => {
    await pickerTexts.load()
    return screen
  }

export const loadSearchByDistrictScreen = withTexts(SearchByDistrictScreen)
export const loadSearchByAreaScreen = withTexts(SearchByAreaScreen)
export const loadSearchByHDBEstateScreen = withTexts(SearchByHDBEstateScreen)

const codeAndName = ({code, description}: ReferenceDataItem) => (code === ANY_CODE ? description : `${code} ${description}`)

function SearchByDistrictScreen({route: {params}}: ScreenProps<'SEARCH_BY_DISTRICT_SCREEN'>) {
  const {t} = useLocale()
  return (
    <PlacesPicker
      viewModel={useStore(pickerMembers).searchByDistrictViewModel}
      searchCriteria={params.searchCriteria}
      placeholder={t('search_districts_input_placeholder')}
      nameOf={codeAndName}
      placeOf={AutoSuggestionItem.fromDistricts}
    />
  )
}

function SearchByAreaScreen({route: {params}}: ScreenProps<'SEARCH_BY_AREA_SCREEN'>) {
  const {t} = useLocale()
  return (
    <PlacesPicker
      viewModel={useStore(pickerMembers).searchByAreaViewModel}
      searchCriteria={params.searchCriteria}
      placeholder={t('search_areas_input_placeholder')}
      placeOf={AutoSuggestionItem.fromZones}
    />
  )
}

function SearchByHDBEstateScreen({route: {params}}: ScreenProps<'SEARCH_BY_HDB_ESTATE_SCREEN'>) {
  const {t} = useLocale()
  return (
    <PlacesPicker
      viewModel={useStore(pickerMembers).searchByHDBEstatesViewModel}
      searchCriteria={params.searchCriteria}
      placeholder={t('search_hdb_placeholder')}
      placeOf={AutoSuggestionItem.fromHDBEstates}
    />
  )
}
