/*
 * Draws the lines above the results: the count with the kind of homes, then the place and the
 * order, then the filters in words, with the sort button beside them. The texts are put together
 * from the view model, which knows the count and perhaps an agent, and from the criteria, which
 * know the rest. The parts that observe are drawn again when the observable values they read
 * change.
 */
import {observer} from 'mobx-react-lite'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {LIST_HEADER_HEIGHT} from '@/core/list/collapse'
import {Text} from '@/design-system/text/Text'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import {RentalType} from '@zv/criteria/config/filterCodes'
import {getFilterCount} from '@zv/criteria/filterCount'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {rentalTypeOf} from '@zv/criteria/valueMappers'
import {useTheme} from '@zv/kit/styles/theme'
import {activeFilters} from '../../filters/activeFilters'
import {useFiltersOf} from '../../filters/useFiltersOf'
import type {SearchResultsViewModel} from '../SearchResultsViewModel'
import {listStyles} from './listStyles'
import {orderOf, Sort} from './Sort'

interface ListHeaderProps {
  viewModel: SearchResultsViewModel
  searchCriteria: SearchCriteria
  isNewLaunch?: boolean
  agent?: {agentName?: string} | null
  /** No filter bar lies over the top of the list. */
  hideFilter?: boolean
}

/** How many homes were found, of what kind and where, and in which order they come. */
export const ListHeader = observer(function ListHeader({viewModel, searchCriteria, isNewLaunch, agent, hideFilter}: ListHeaderProps) {
  const {t, currentLocale} = useLocale()
  const {spacing} = useVandra()
  const hasLargeText = useHasLargeText()
  const {searchResultScreen} = useAutomationTest()
  const styles = useTheme().getCurrentThemeStyle(listStyles)

  // While more pages come, the number stays.
  const isCounted = viewModel.data.length > 0
  // Without rows the count is 0, whatever the view model says, and the text below then names the
  // kind without a number.
  const count = isCounted ? viewModel.shownCount : 0
  const found = {count, number: count.toLocaleString(currentLocale)}
  const kind = kindOf(searchCriteria)
  // A new launch comes before everything else, even at a count of 0. Otherwise 12 homes for sale
  // take the key residential_for_sale_found, and none take residential_for_sale.
  const propertiesText = isNewLaunch ? t('new_launch', found) : count ? t(`${kind}_found`, found) : t(kind)
  // An agent that is handed in wins as a whole: if it has no name, the profile of the view model
  // isn't asked for one.
  const {agentName} = agent ?? viewModel.agentProfile ?? {}
  const place = searchCriteria.autoSuggestionItem?.displayText
  const order = orderOf(searchCriteria, currentLocale).description

  // Under a filter bar the header starts lower by the bar's height. The filters in words also
  // depend on that bar: they show only where it is, with rows in the list and at least one filter
  // counted.
  return (
    <View
      style={[
        styles.headerBaseContainer,
        {paddingTop: spacing('x3')},
        hideFilter ? null : {marginTop: LIST_HEADER_HEIGHT, paddingBottom: spacing('x1')},
      ]}
    >
      <View style={styles.headerCountContainer}>
        <Text
          role="status"
          typography="caption/s"
          color="text/active/secondary"
          numberOfLines={hasLargeText ? undefined : 1}
          {...injectViewId(searchResultScreen.resultsPropertiesText)}
        >
          {agentName ? t('properties_listed_by', {propertiesText, agentName}) : propertiesText}
        </Text>
        <View style={[styles.placeAndOrder, {marginTop: spacing('x1')}]}>
          {place ? (
            <Text
              typography="caption/xs"
              color="text/active/secondary"
              numberOfLines={1}
              style={styles.place}
              {...injectViewId(searchResultScreen.resultsLocationText)}
            >
              {place}
            </Text>
          ) : null}
          <Text typography="caption/xs" color="text/active/secondary" style={styles.order}>
            {place ? ` · ${order}` : order}
          </Text>
        </View>
        {!hideFilter && isCounted && getFilterCount(searchCriteria) ? <FiltersInWords searchCriteria={searchCriteria} /> : null}
      </View>
      <Sort searchCriteria={searchCriteria} />
    </View>
  )
})

/** Filters go along to the next place: whoever has forgotten them reads why there are so few homes. */
const FiltersInWords = observer(function FiltersInWords({searchCriteria}: Pick<ListHeaderProps, 'searchCriteria'>) {
  const {t} = useLocale()
  const filters = useFiltersOf(searchCriteria)
  return (
    <Text typography="caption/xs" color="text/active/secondary" numberOfLines={2}>
      {activeFilters(filters, t)
        .map(({description}) => description)
        .join(' · ')}
    </Text>
  )
})

/**
 * Gives the stem of a translation key, to which the header adds _found when it has a number. The
 * return types are kept literal so that the keys can be checked against the translations.
 */
function kindOf(criteria: SearchCriteria) {
  const market = criteria.isCommercial ? 'commercial' : 'residential'
  // Whatever isn't for rent counts as for sale, so a listing type that is missing ends up here
  // too.
  if (criteria.getListingType() !== SearchCriteria.LISTING_TYPE_RENT) return `${market}_for_sale` as const
  // A search for rooms can be told by the rental type or by the choice of beds, and either is
  // enough. It then reads rooms_for_rent, without regard to the market.
  const rentalTypes = [criteria.getRentalType(), rentalTypeOf(criteria.getBeds())]
  return rentalTypes.includes(RentalType.RoomOnly) ? 'rooms_for_rent' : (`${market}_for_rent` as const)
}
