import {StackActions, useNavigation} from '@react-navigation/native'
import {type RouteKey, type RouteParams, ROUTES} from '@kvt/base/routes'

/** They may be left out where the screen does without. */
type Given<Params> = Partial<Params> extends Params ? [params?: Params] : [params: Params]

/** Opens a screen of the app above this one. */
export function usePush<Key extends RouteKey>(route: Key) {
  const navigation = useNavigation()
  return (...[params]: Given<RouteParams[Key]>) => {
    // The second press of a double tap still reaches the page below.
    if (navigation.isFocused()) navigation.dispatch(StackActions.push(ROUTES[route], params))
  }
}
