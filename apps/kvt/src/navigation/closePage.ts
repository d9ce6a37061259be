/*
 * Removes one particular page from its stack, found by its route key.
 */
import {CommonActions} from '@react-navigation/native'
import type {AppNavigation} from './ScreenProps'

interface Page {
  navigation: AppNavigation
  route: {key: string}
}

/** Also where others lie above it by now. */
export const closePage = ({navigation, route}: Page) =>
  navigation.dispatch(state => {
    const routes = state.routes.filter(({key}) => key !== route.key)
    // The last remaining route takes focus: of three routes, two stay and the index is 1.
    return CommonActions.reset({...state, routes, index: routes.length - 1} as never)
  })
