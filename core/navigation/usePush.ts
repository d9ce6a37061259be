import {StackActions, useNavigation} from '@react-navigation/native'
import {isOffered} from '@/core/navigation/offeredRoutes'

/** Opens a screen of the app by its route. Nothing where the app has no such screen: then there should be nothing to press. */
export function usePush(route: string): ((params?: object) => void) | undefined {
  const navigation = useNavigation()
  return isOffered(route) ? params => navigation.dispatch(StackActions.push(route, params)) : undefined
}
