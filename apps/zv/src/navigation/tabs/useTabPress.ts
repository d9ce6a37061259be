/*
 * Answers a press on a tab: counts it, tells the tab's listeners, then navigates. The page is read
 * from the state before anything moves, so it is the one being left; it goes into the event and,
 * as originPage, to the tab that opens.
 */
import {AppNavigationLabel} from '@/core/analytics/AnalyticOrigin'
import type {TabBarProps} from '@/core/navigation/tabs/createTabs'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {extractNavigationTrackingRoute} from '@zv/navigation/screen-views/screenViews'

type Tab = TabBarProps['state']['routes'][number]

/**
 * A tab without a row here still opens, but its presses are not counted.
 */
const LABELS: Partial<Record<string, AppNavigationLabel>> = {
  [ROUTES.HOME_TAB]: 'Home',
  [ROUTES.MY_SHORTLIST_TAB]: 'MyShortlist',
  [ROUTES.SEARCH_TAB]: 'Search',
  [ROUTES.MY_ACTIVITIES_TAB]: 'Activities',
  [ROUTES.MORE_TAB]: 'More',
}

export const getTargetTabName = (routeName: string) => LABELS[routeName]

/** Reports the press and goes to the tab, unless one of its listeners objects. */
export function useTabPress(state: TabBarProps['state'], navigation: TabBarProps['navigation']) {
  const {trackClickBottomMenu} = useAnalytics()
  const {appState} = useStore()
  return (tab: Tab) => {
    const {name: currentPage} = extractNavigationTrackingRoute(state, appState.locale)
    const label = getTargetTabName(tab.name)
    if (currentPage && label) trackClickBottomMenu({label, currentPage})
    const {defaultPrevented} = navigation.emit({type: 'tabPress', target: tab.key, canPreventDefault: true})
    // The tab that is already open gets this far too: its press is counted and its listeners hear
    // of it, but there is nowhere to go.
    if (defaultPrevented || tab.key === state.routes[state.index].key) return
    // originPage comes last, so it replaces an older one among the tab's parameters, even with
    // undefined when the current page has no name.
    navigation.navigate(tab.name, {...tab.params, originPage: currentPage})
  }
}
