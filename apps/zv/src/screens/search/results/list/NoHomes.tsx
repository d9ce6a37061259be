/*
 * Shows the ways on from a search that found nothing or very little: dropping a filter, opening
 * the filters, or going to another place. The empty page picks its text and buttons by whether
 * filters are set and whether the search goes around a point. The short block for a few homes
 * leans on the same list of filters, but tells it how many homes are there already.
 */
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Button} from '@/design-system/button/Button'
import {useLocale} from '@zv/base/hooks/useLocale'
import {getFilterCount} from '@zv/criteria/filterCount'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {EmptyPage} from '@zv/kit/display/empty-state/EmptyPage'
import {NoResultImage} from '@zv/kit/images/images'
import {useOpenFilters} from '../../filters/useOpenFilters'
import {LIST_PADDING} from '../cards/listConstants'
import type {SearchResultsViewModel} from '../SearchResultsViewModel'
import {useChangePlace} from '../useChangePlace'
import {FiltersToDrop} from './FiltersToDrop'

/** So few that somebody will want more. */
const FEW = 3

interface FewHomesProps {
  viewModel: Pick<SearchResultsViewModel, 'data'>
  searchCriteria: SearchCriteria
}

/** Stands in place of the results. A fixed search, without criteria to change, has no way on. */
export const NoHomes = observer(function NoHomes({searchCriteria, id}: {searchCriteria?: SearchCriteria; id?: string}) {
  const {t} = useLocale()
  const {searchResultScreen} = useAutomationTest()
  const changePlace = useChangePlace()
  const openFilters = useOpenFilters()
  // A filtered search has criteria by definition, which is why the code below may hand them on
  // without asking again.
  const isFiltered = searchCriteria !== undefined && getFilterCount(searchCriteria) > 0
  // Whoever looks around a point has spelt nothing, but may look farther. A street has no such distance.
  const isAround = !isFiltered && searchCriteria?.getSearchCriteriaParamFromAutoSuggestion().distance !== undefined
  // Filters are the likelier cause, so their text comes before the one for a search around a
  // point. The button for another place is the main one only if no button for the filters stands
  // above it.
  return (
    <EmptyPage
      id={id ?? searchResultScreen.noSearchResult}
      imageSource={NoResultImage}
      title={t('common_empty_result_message')}
      body={t(isFiltered ? 'too_many_filters_description' : isAround ? 'none_around_description' : 'srp_empty_result_description')}
    >
      {isFiltered ? <FiltersToDrop searchCriteria={searchCriteria} /> : null}
      {isFiltered || isAround ? (
        <Button onPress={() => openFilters(searchCriteria)}>
          <Button.Text>{t('change_filters')}</Button.Text>
        </Button>
      ) : null}
      {searchCriteria ? (
        <Button type={isFiltered || isAround ? 'secondary' : 'primary'} onPress={() => changePlace(searchCriteria)}>
          <Button.Text>{t('try_another_place')}</Button.Text>
        </Button>
      ) : null}
    </EmptyPage>
  )
})

/** Below a handful of homes, the ways to more. */
export const FewHomes = observer(function FewHomes({viewModel, searchCriteria}: FewHomesProps) {
  const {t} = useLocale()
  const changePlace = useChangePlace()
  const {length} = viewModel.data
  // One to three homes get this block. With none, the empty page speaks instead, and from four on
  // there is enough to look at.
  if (!length || length > FEW) return null
  // The number of homes goes along as found, so with 2 homes only filters whose removal gives 3 or
  // more are named.
  return (
    <View style={styles.few}>
      {getFilterCount(searchCriteria) ? <FiltersToDrop searchCriteria={searchCriteria} found={length} /> : null}
      <Button type="secondary" onPress={() => changePlace(searchCriteria)}>
        <Button.Text>{t('try_another_place')}</Button.Text>
      </Button>
    </View>
  )
})

const styles = StyleSheet.create({few: {gap: 16, padding: LIST_PADDING}})
