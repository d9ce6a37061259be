import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native'
import {ROUTES, type RouteName} from '@zv/base/routes/routes'
import type {ParamList} from './RouteParams'

type State = PartialState<NavigationState>

interface OpenedPage {
  name: RouteName
  params?: object
  state?: State
}

const navigationRef = createNavigationContainerRef<ParamList>()

/** Navigation for code outside the screens, such as incoming links. */
export const TopLevelNavigationService = {
  navigationRef,
  commonActions: CommonActions,

  /** Handled by the nearest navigator, from the focused screen outwards, that knows the routes named. Waits for the first screen. */
  dispatch(action: NavigationAction) {
    if (navigationRef.isReady()) return navigationRef.dispatch(action)
    const remove = navigationRef.addListener('ready', () => {
      remove()
      navigationRef.dispatch(action)
    })
  },

  /** Opens pages above each other, in place of all that was open. */
  showPages(routes: OpenedPage[]) {
    const state: State = {index: routes.length - 1, routes}
    const [tabs, ...above] = (navigationRef.isReady() && navigationRef.getRootState()?.routes) || []
    // The login covers the tabs, and knows none of their pages.
    const isCovered = above.length > 0 && tabs.name === ROUTES.TABS_WRAPPER_STACK
    this.dispatch(CommonActions.reset(isCovered ? {index: 0, routes: [{...tabs, state}]} : state))
  },

  currentRouteName(): RouteName | undefined {
    return navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined
  },
}
