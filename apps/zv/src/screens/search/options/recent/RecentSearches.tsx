/*
 * Lists the searches it is given as cards that can be run again or swiped away, or shows an empty
 * state if there are none. The parent passes the list in; removing and restoring go through the
 * local repository, not through state of this component. A press on a card hands the stored search
 * to the start-search hook, which supplies the criteria to be updated from it.
 */
import {observer} from 'mobx-react-lite'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId} from '@/core/automation/injectViewId'
import {ClockCircleTimeOutline} from '@/design-system/icons/ClockCircleTimeOutline'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {updateSearchCriteria} from '../searchOptionsFlow'
import {searchOptionsMembers} from '../searchOptionsMembers'
import {useStartSearch} from '../useStartSearch'
import {EmptyStateCard} from './EmptyStateCard'
import {preparedItems} from './preparedItems'
import {SearchCard} from './SearchCard'
import {SwipeableCard} from './SwipeableCard'

/** The latest searches, oldest first. */
export const RecentSearches = observer(function RecentSearches({recentSearches}: {recentSearches: SearchCriteria[]}) {
  const {t} = useLocale()
  const {tabContainer, recentSearchesTab, recentSearchesEmptyContainer, recentSearchTitle, suggestionText} =
    useAutomationTest().searchOptions
  const {searchOptionsViewModel, recentSearchesLocalRepository, appState} = useStore(searchOptionsMembers)
  const startSearch = useStartSearch()

  // Takes the search out at once, without asking first, and offers to undo that in a toast.
  function remove(search: SearchCriteria, name: string) {
    // The repository returns the function that puts this very search back, so it has to be kept
    // for the undo button.
    const restore = recentSearchesLocalRepository.remove(search)
    // Hides the toast along with restoring, so that the button can't be pressed again for a search
    // that is already back.
    const undo = () => {
      Toast.hide()
      restore()
    }
    const message = t('remove_save_search_success_message', {name})
    // The offer stands for 5000 ms, five seconds. Nothing else here holds on to the restore
    // function.
    Toast.show({props: {message, actionButton: {title: t('undo'), onPress: undo}}, visibilityTime: 5000})
  }

  return (
    <View {...injectGroupId(`${tabContainer}-${recentSearchesTab}`)}>
      {recentSearches.length === 0 ? (
        <EmptyStateCard
          id={recentSearchesEmptyContainer}
          title={t(
            searchOptionsViewModel.selectedListingType === 'rent' ? 'empty_recent_search_title_rent' : 'empty_recent_search_title_buy',
          )}
          description={t('empty_recent_search_description')}
        />
      ) : null}
      {recentSearches.toReversed().map(search => {
        // A search need not have a place. It then goes by the default title, which also stands in
        // for the missing object id in the key and the automation id.
        const place = search.autoSuggestionItem
        const title = place?.displayText ?? t('default_location_title')
        return (
          <SwipeableCard
            key={place?.objectId ?? title}
            deleteLabel={t('remove_choice', {name: title})}
            onDelete={() => remove(search, title)}
          >
            <SearchCard
              id={`${recentSearchTitle}-${place?.objectId ?? title}`}
              textId={suggestionText}
              icon={ClockCircleTimeOutline}
              title={title}
              kind={[place?.displayDescription, place?.displayType].filter(Boolean).join(' · ')}
              items={preparedItems(search, appState.locale)}
              onPress={() =>
                startSearch(criteria => updateSearchCriteria(search, criteria, searchOptionsViewModel), {isRecentSearch: true})
              }
            />
          </SwipeableCard>
        )
      })}
    </View>
  )
})
