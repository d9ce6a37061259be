import {CommonActions, useNavigation} from '@react-navigation/native'
import type {AppNavigation} from '@kvt/navigation/ScreenProps'
import type {Search} from '@kvt/search/Search'

/** Leaves every step of choosing at once, for the results that it began from or for new ones. */
export function useShowResults() {
  const navigation = useNavigation<AppNavigation>()
  return (search: Search) => {
    // The second press of a double tap comes to a screen that was left.
    if (!navigation.isFocused()) return
    const steps: string[] = ['Search', 'SearchFilter', 'ExploreSelector']
    navigation.dispatch(state => {
      const below = state.routes.slice(0, state.routes.findLastIndex(({name}) => !steps.includes(name)) + 1)
      const began = below.at(-1)?.name === 'SearchResults' ? below.pop() : undefined
      // Who searches once more for the same asks the service anew.
      const routes = [...below, {...began, name: 'SearchResults', params: {search: {...search}}}]
      return CommonActions.reset({...state, routes, index: routes.length - 1} as never)
    })
  }
}
