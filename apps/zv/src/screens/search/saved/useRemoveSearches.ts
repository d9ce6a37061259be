/*
 * Removes several searches at once and offers to undo that. Each removal has its own result, and
 * only what was really removed goes into the message and its undo button. Undoing restores those
 * searches, and failures that weren't refusals get a button of their own to try again, which leads
 * back into the same undo.
 */
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {outcomeOf} from '@/core/loading/outcomeOf'
import {unescapeHtml} from '@/core/text/masking'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {UndoSaveSearchLocation} from '@zv/analytics/vocabulary/positions'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {searchOptionsMembers} from '../options/searchOptionsMembers'
import type {SavedSearch} from './savedSearch'

/** Removes saved searches, with a way back for as long as the message stands. */
export function useRemoveSearches(place: {currentPage: AnalyticOrigin; loc: UndoSaveSearchLocation}) {
  const {savedSearchViewModel: list, appState} = useStore(searchOptionsMembers)
  const {t} = useLocale()
  const {trackUndoSaveSearch} = useAnalytics()
  const {savedSearch: ids} = useAutomationTest()
  const refuse = (actionButton?: ReturnType<typeof wayBack>) =>
    Toast.show({props: {message: t('error_save_search_unexpected_error'), actionButton}})
  const wayBack = (removed: readonly SavedSearch[]) => ({
    title: t('undo'),
    onPress: () => void undo(removed),
    id: ids.savedSearchUndoDeleteButton,
  })

  async function undo(removed: readonly SavedSearch[]) {
    Toast.hide()
    // The first search speaks for all in analytics. There is one, as the button is never offered
    // for an empty list.
    const param = list.criteriaOf(removed[0]).toSearchCriteriaParam({locale: appState.locale})
    trackUndoSaveSearch({...place, param})
    // Starts with the last one, so the results stand in reverse order to removed.
    const restored = await Promise.all(removed.toReversed().map(search => list.restore(search)))
    if (restored.every(({isSuccessful}) => isSuccessful)) return
    // Pairs each search with its result from the end: index 0 belongs to at(-1), index 1 to
    // at(-2).
    const left = removed.filter((_, index) => {
      const result = restored.at(-1 - index)!
      // Asking again won't help a search that was refused, so it isn't offered another time.
      return !result.isSuccessful && outcomeOf(result) !== 'refused'
    })
    // Without anything left to retry, the message comes without a button.
    refuse(left.length ? wayBack(left) : undefined)
  }

  return async (searches: readonly SavedSearch[]) => {
    const results = await Promise.all(searches.map(search => list.remove(search)))
    const removed = searches.filter((_, index) => results[index].isSuccessful)
    // Nothing was removed, so there is nothing to undo.
    if (!removed.length) return refuse()

    // Only the first name is told, with its HTML entities decoded, though the button restores all
    // that were removed.
    Toast.show({
      props: {
        message: t('remove_save_search_success_message', {name: unescapeHtml(removed[0].alertName ?? '')}),
        actionButton: wayBack(removed),
      },
      visibilityTime: 5000,
    })
  }
}
