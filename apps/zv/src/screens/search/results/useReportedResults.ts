/*
 * Sends the analytics of a results list. A reaction on the view model notices an answered search
 * and reports it, which also resets the memory of what was seen. The returned function then
 * reports listings as they come into view, and through them their pages.
 */
import {reaction} from 'mobx'
import {useEffect, useMemo} from 'react'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {randomUuid} from '@/platform/random'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {PAGE_SIZE} from '@zv/criteria/searchParams'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ParamsOf} from '@zv/navigation/RouteParams'
import type {SearchResultsViewModel} from './SearchResultsViewModel'

/** Reports every search that was answered, and with the returned function each of its results, and each page of them, once somebody has had it in view. */
export function useReportedResults(
  viewModel: SearchResultsViewModel,
  {isNewLaunch, originPage, searchOrigin}: ParamsOf<'SEARCH_RESULT'> = {},
) {
  const analytics = useAnalytics()
  // The memory lives in this closure, so renders keep it and a change of the dependencies starts
  // it afresh.
  const {reportSearch, reportSeen} = useMemo(() => {
    const currentPage = isNewLaunch ? AnalyticOrigin.NewLaunches : AnalyticOrigin.ListingSearch
    let screenLoadId = randomUuid()
    let seen = new Set<string | undefined>()
    let seenPages = new Set<number>()
    // A function, so that criteria and search id are read at the moment of each report.
    const results = () => ({currentPage, param: viewModel.getSearchCriteriaParam(), searchId: viewModel.searchId})

    function reportPage(startPosition: number) {
      if (seenPages.has(startPosition)) return
      seenPages.add(startPosition)
      const listings = viewModel.data.slice(startPosition, startPosition + PAGE_SIZE)
      analytics.trackProductImpression({...results(), listings, startPosition, resultCount: viewModel.itemCount})
    }

    return {
      // A new search gets a new load id and empty sets, so listings seen in the last one are
      // reported again.
      reportSearch() {
        screenLoadId = randomUuid()
        seen = new Set()
        seenPages = new Set()
        const {itemCount: resultCount} = viewModel
        const search = {...results(), resultCount}
        analytics.trackSearch({...search, origin: originPage ?? currentPage, searchOrigin, searchCriteria: viewModel.getSearchCriteria()})
        analytics.trackViewSrpViews(search)
      },
      reportSeen(listings: ListingRecord[]) {
        for (const listing of listings) {
          if (seen.has(listing.listId)) continue
          seen.add(listing.listId)
          const itemIndex = viewModel.data.findIndex(({listId}) => listId === listing.listId)
          analytics.trackViewSrpListingCard({...results(), listing, itemIndex, screenLoadId, originPage})
          analytics.trackListingImpression({origin: currentPage, listing})
          // Rounds down to the start of the page: with 20 a page, index 27 gives 27 - 7 = 20.
          reportPage(itemIndex - (itemIndex % PAGE_SIZE))
        }
      },
    }
  }, [analytics, viewModel, isNewLaunch, originPage, searchOrigin])

  // A search counts when it is answered at the second try, too, when it is asked again, and when the answer was there before the screen.
  useEffect(
    () =>
      reaction(
        () => viewModel.pageNumber === 2 && viewModel.isLoaded && !viewModel.failure && viewModel.searchId,
        answered => {
          // The reported id is kept on the view model, so a screen that opens later with the same
          // list doesn't report the search again.
          if (!answered || answered === viewModel.reportedSearchId) return
          viewModel.reportedSearchId = answered
          reportSearch()
        },
        {fireImmediately: true},
      ),
    [viewModel, reportSearch],
  )
  return reportSeen
}
