/*
 * Lists the saved searches that fit the listing type and the market of the search options, each on
 * a card that can be swiped away or pressed to run it. A guest gets an invitation to log in
 * instead. The list belongs to the view model in the store: this component asks for it on focus,
 * filters it while rendering, and renders again when observable state that it has read changes.
 */
import {useFocusEffect, useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useCallback} from 'react'
import {View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId} from '@/core/automation/injectViewId'
import {Loaded} from '@/core/loading/Loaded'
import {Waiting} from '@/core/loading/Waiting'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {unescapeHtml} from '@/core/text/masking'
import {Button} from '@/design-system/button/Button'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {EmptyStateCard} from '../options/recent/EmptyStateCard'
import {SwipeableCard} from '../options/recent/SwipeableCard'
import {updateSearchCriteria} from '../options/searchOptionsFlow'
import {searchOptionsMembers} from '../options/searchOptionsMembers'
import {useStartSearch} from '../options/useStartSearch'
import {SavedSearchCard} from './SavedSearchCard'
import {useRemoveSearches} from './useRemoveSearches'

/** The user's saved searches of the kind that is about to begin. */
export const SavedSearches = observer(function SavedSearches() {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {tabContainer, savedSearchesTab, savedSearchesEmptyContainer, savedSearchesNoLoginContainer} = useAutomationTest().searchOptions
  const {savedSearchViewModel: list, searchOptionsViewModel: options, authModel} = useStore(searchOptionsMembers)
  const startSearch = useStartSearch()
  const remove = useRemoveSearches({currentPage: AnalyticOrigin.SearchOptions, loc: 'MySavedSearches'})
  const {isLoggedIn} = authModel

  // Runs on each focus and not just on mount, as searches may have been saved or removed on
  // another screen. It also runs when somebody logs in while the screen has the focus.
  useFocusEffect(
    useCallback(() => {
      // A guest has no list to ask for. The callback has to stay the same between renders: a new
      // one would run at once, and each refresh that renders this component would start the next.
      if (isLoggedIn) void list.refresh()
    }, [list, isLoggedIn]),
  )

  // The hooks stand above this return, because React needs them in the same order on each render,
  // logged in or not.
  if (!isLoggedIn) {
    return (
      <EmptyStateCard
        id={savedSearchesNoLoginContainer}
        title={t('no_saved_search_login_title')}
        description={t('no_saved_search_login_description')}
      >
        <Button
          size="small"
          style={{alignSelf: 'flex-start', marginTop: 8}}
          onPress={() => navigation.navigate(ROUTES.LOGIN_STACK_NAVIGATOR, {productSource: 'SaveSearch'})}
        >
          <Button.Text>{t('log_in_to_continue')}</Button.Text>
        </Button>
      </EmptyStateCard>
    )
  }

  // As long as there are no criteria, the market is the residential one.
  const market = options.searchCriteria?.getMarket() ?? SearchCriteria.MARKET_RESIDENTIAL
  // Both have to match: with residential homes to rent chosen, one for sale is left out, and so is
  // a commercial one to rent. The view model keeps the criteria that it has opened for a search,
  // so filtering again doesn't read them anew.
  const searches = list.data.filter(search => {
    const criteria = list.criteriaOf(search)
    return criteria.getListingType() === options.selectedListingType && criteria.getMarket() === market
  })
  // Goes to `Loaded`, and is also shown by the body below when the list holds searches but none of
  // this kind.
  const empty = (
    <EmptyStateCard
      id={savedSearchesEmptyContainer}
      title={t(options.selectedListingType === 'rent' ? 'empty_saved_search_title_rent' : 'empty_saved_search_title_buy')}
      description={t('empty_saved_search_description')}
    />
  )
  return (
    <Loaded load={list} loading={<Waiting />} failed={LoadFailure} empty={empty}>
      {() =>
        searches.length ? (
          <View {...injectGroupId(`${tabContainer}-${savedSearchesTab}`)}>
            {searches.map(search => (
              <SwipeableCard
                key={search.saveSearchId}
                deleteLabel={t('remove_choice', {name: unescapeHtml(search.alertName ?? '')})}
                onDelete={() => void remove([search])}
              >
                <SavedSearchCard
                  search={search}
                  onPress={() =>
                    startSearch(criteria => updateSearchCriteria(list.criteriaOf(search), criteria, options), {isSavedSearch: true})
                  }
                />
              </SwipeableCard>
            ))}
          </View>
        ) : (
          empty
        )
      }
    </Loaded>
  )
})
