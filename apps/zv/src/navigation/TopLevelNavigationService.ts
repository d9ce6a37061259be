import {CommonActions, createNavigationContainerRef, type NavigationAction} from '@react-navigation/native'
import type {ParamList} from './RouteParams'
import type {RouteName} from '@zv/base/routes/routes'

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

  currentRouteName(): RouteName | undefined {
    return navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined
  },
}
