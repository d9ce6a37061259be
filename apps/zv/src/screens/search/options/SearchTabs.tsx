/*
 * Shows the tab bar of the search options and, below it, the content of the one selected tab. A
 * tab press is stored in the view model; as an observer the component then renders again and works
 * out the selected tab anew from that state. The recent searches are read here rather than in
 * their tab, since the choice of the first tab depends on whether there are some.
 */
import {observer} from 'mobx-react-lite'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {TopTabBar} from '@zv/kit/controls/tabs/TopTabBar'
import {SavedSearches} from '../saved/SavedSearches'
import {hasWatchLists} from '../saved/watch-lists/hasWatchLists'
import {RecentSearches} from './recent/RecentSearches'
import {SearchOptions} from './search-by/SearchOptions'
import {searchOptionsMembers} from './searchOptionsMembers'
import {TabKeys} from './TabKeys'

/** What to search for without typing. */
export const SearchTabs = observer(function SearchTabs() {
  const {t} = useLocale()
  const {topTabBar, recentTab, savedTab, searchByTab} = useAutomationTest().searchOptions
  const {searchOptionsViewModel: options, authModel} = useStore(searchOptionsMembers)
  // Without search criteria the market is undefined.
  const recentSearches = options.getRecentSearches(options.searchCriteria?.getMarket(), options.selectedListingType)

  const tabViews = [
    {id: recentTab, key: TabKeys.Recent, title: t('tab_search_options_recent')},
    // Agents have their searches watched.
    ...(hasWatchLists(authModel) ? [] : [{id: savedTab, key: TabKeys.Saved, title: t('tab_search_options_saved')}]),
    {id: searchByTab, key: TabKeys.SearchBy, title: t('tab_search_options_search_by_loc')},
  ]

  // Until the user has a favourite, the tab shows that has something to offer.
  const suggestedTab = recentSearches.length ? TabKeys.Recent : TabKeys.SearchBy
  // The stored tab may be the saved one at a time when that isn't offered. Selecting it then would
  // show content that has no tab in the bar.
  const isOffered = tabViews.some(({key}) => key === options.selectedTab)
  // With two recent searches and no switch yet this gives Recent, with none SearchBy.
  const selectedTab = options.isTabSwitched && isOffered ? options.selectedTab : suggestedTab
  return (
    <>
      <TopTabBar id={topTabBar} selectedTab={selectedTab} handleTabSelect={tab => options.setSelectedTab(tab)} tabViews={tabViews} />
      {selectedTab === TabKeys.Recent ? <RecentSearches recentSearches={recentSearches} /> : null}
      {selectedTab === TabKeys.Saved ? <SavedSearches /> : null}
      {selectedTab === TabKeys.SearchBy ? <SearchOptions /> : null}
    </>
  )
})
