import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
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
  const refuse = () => Toast.show({props: {message: t('error_save_search_unexpected_error')}})

  return async (searches: readonly SavedSearch[]) => {
    const results = await Promise.all(searches.map(search => list.remove(search)))
    const removed = searches.filter((_, index) => results[index].isSuccessful)
    if (!removed.length) return refuse()

    async function undo() {
      Toast.hide()
      const param = list.criteriaOf(removed[0]).toSearchCriteriaParam({locale: appState.locale})
      trackUndoSaveSearch({...place, param})
      const restored = await Promise.all(removed.toReversed().map(search => list.restore(search)))
      if (restored.some(({isSuccessful}) => !isSuccessful)) refuse()
    }
    Toast.show({
      props: {
        message: t('remove_save_search_success_message', {name: unescapeHtml(removed[0].alertName ?? '')}),
        actionButton: {title: t('undo'), onPress: () => void undo(), id: ids.savedSearchUndoDeleteButton},
      },
      visibilityTime: 5000,
    })
  }
}
