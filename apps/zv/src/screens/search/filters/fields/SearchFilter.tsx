import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {AnalyticOrigin} from '@/core/constants/analytics'
import {getFilterFieldId} from '@/core/automation/filterIds'
import {injectViewId} from '@/core/automation/injectViewId'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {PlaceField} from '../../PlaceField'
import type {FieldProps} from './FieldProps'

/** Where to search. The place is chosen on a page of its own, which writes it into this search. */
export const SearchFilter = observer(function SearchFilter({viewModel}: FieldProps) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {searchCriteria} = viewModel

  const choosePlace = () =>
    navigation.push(ROUTES.SEARCH_OPTIONS_STACK, {
      searchCriteria,
      hideListingTypeFilter: true,
      startNewSearch: false,
      originPage: AnalyticOrigin.MoreFilters,
      selectedListingType: searchCriteria.getListingType(),
    })

  return (
    <PlaceField
      searchCriteria={searchCriteria}
      placeholder={t('default_location_title')}
      disabled={searchCriteria.autoSuggestionItem?.isAlert}
      onPress={choosePlace}
      onClear={() => viewModel.updateValue(undefined, 'location')}
      fieldProps={injectViewId(getFilterFieldId('location'))}
      clearProps={injectViewId('crossIcon')}
    />
  )
})
