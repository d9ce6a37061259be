/*
 * Shows search results in a stack of their own, starting with the parameters that the stack was
 * opened with, and names the listing's stack and page to usePreload.
 */
import {useState} from 'react'
import {ROUTES} from '../routes'
import type {ScreenProps} from '../ScreenProps'
import {createStack} from '../stack/createStack'
import {usePreload} from '../usePreload'
import {transitionOf} from './deeplinkTransitionSpec'
import {cardOptions} from './cardOptions'
import {stackScreen} from './stackScreen'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.SEARCH_RESULT

export function SearchResultStackNavigator({route}: ScreenProps<'SEARCH_RESULT_HOME_STACK'>) {
  // The stack and the page within it are separate rows of the screen table, so both are named.
  usePreload('LISTING_DETAILS_STACK', 'LISTING_DETAILS_SCREEN')
  // Holds on to the first parameters; what the stack's route is given later doesn't change them.
  const [initialParams] = useState(route.params)
  return (
    <Stack.Navigator initialRouteName={getInitialRouteName()} screenOptions={{headerShown: false, ...cardOptions}}>
      {stackScreen('SEARCH_RESULT', props => ({title: '', ...transitionOf(props.route)}), {initialParams})}
    </Stack.Navigator>
  )
}
