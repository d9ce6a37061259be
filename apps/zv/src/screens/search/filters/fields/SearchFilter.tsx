/*
 * Shows the place that a search covers and leads to the pages that change it. The field hands the
 * criteria object itself to the page it pushes. Stations, offered in builds for sg, come back as
 * codes through a callback, which turns them into a suggestion and writes that. A place that is an
 * alert disables the field and hides the button for stations.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {getFilterFieldId} from '@/core/automation/filterIds'
import {injectViewId} from '@/core/automation/injectViewId'
import {Button} from '@/design-system/button/Button'
import {buildConfig} from '@/platform/build-config'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {placeMembers} from '@zv/listings/placeMembers'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {stationCodesOf} from '../../pickers/stations/stationCodesOf'
import {PlaceField} from '../../PlaceField'
import type {FieldProps} from './FieldProps'

const hasStations = buildConfig.COUNTRY === 'sg'

/** Where to search. The place is chosen on a page of its own, which writes it into this search. */
export const SearchFilter = observer(function SearchFilter({row: {subtitle}, viewModel}: FieldProps) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {mrtDataService} = useStore(placeMembers)
  const {searchCriteria} = viewModel
  // May be missing, hence the optional reads of isAlert further down.
  const place = searchCriteria.autoSuggestionItem

  const choosePlace = () =>
    navigation.push(ROUTES.SEARCH_OPTIONS_STACK, {
      searchCriteria,
      hideListingTypeFilter: true,
      startNewSearch: false,
      originPage: AnalyticOrigin.MoreFilters,
      selectedListingType: searchCriteria.getListingType(),
    })

  // Takes the codes from the page of stations. An empty list clears the suggestion. Otherwise the
  // names are joined with commas, and where that gives no text, undefined is passed instead.
  function lookAround(codes: string[]) {
    const {names} = mrtDataService.formatCodesToNamesAndIds(codes)
    viewModel.updateValue(codes.length ? AutoSuggestionItem.fromMRT(codes, names.join(', ') || undefined) : undefined, 'autoSuggestion')
  }
  // The page starts with the codes of the present place. The callback travels in the params of the
  // route, so it keeps the view model of the render that pushed the page.
  const chooseStations = () =>
    navigation.push(ROUTES.SEARCH_BY_MRT_CHOOSE_STATION, {selectedCodes: stationCodesOf(place), handlers: {onAddToSearchPress: lookAround}})

  return (
    <View style={{gap: 8}}>
      <PlaceField
        searchCriteria={searchCriteria}
        placeholder={subtitle ? t(subtitle) : ''}
        disabled={place?.isAlert}
        onPress={choosePlace}
        onClear={() => viewModel.updateValue(undefined, 'location')}
        fieldProps={injectViewId(getFilterFieldId('location'))}
        clearProps={injectViewId('crossIcon')}
      />
      {hasStations && !place?.isAlert ? (
        <Button type="secondary" size="small" style={{alignSelf: 'flex-start'}} onPress={chooseStations}>
          <Button.Text>{t('choose_station_title')}</Button.Text>
        </Button>
      ) : null}
    </View>
  )
})
