import {StackActions, useNavigation} from '@react-navigation/native'
import {isOffered} from '@/core/navigation/offeredRoutes'

/** Opens a screen of the app by its route. Nothing where the app has no such screen: then there should be nothing to press. */
export function usePush(route: string): ((params?: object) => void) | undefined {
  const navigation = useNavigation()
  if (!isOffered(route)) return undefined
  return params => {
    // The second press of a double tap still reaches the page below.
    if (navigation.isFocused()) navigation.dispatch(StackActions.push(route, params))
  }
}
