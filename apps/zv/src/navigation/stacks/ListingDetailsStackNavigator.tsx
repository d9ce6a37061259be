/*
 * Shows a listing's page in a stack of its own and hands it the parameters that the stack was
 * opened with. One route draws either of two screens, chosen by isDeveloperProject.
 */
import {useState} from 'react'
import {ROUTES} from '../routes'
import type {ScreenProps} from '../ScreenProps'
import {createStack} from '../stack/createStack'
import {transitionOf} from './deeplinkTransitionSpec'
import {stackScreen} from './stackScreen'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.LISTING_DETAILS_SCREEN

export function ListingDetailsStackNavigator({route}: ScreenProps<'LISTING_DETAILS_STACK'>) {
  // Keeps the parameters of the first render. Later changes to the stack's route can't swap one
  // screen for the other while it is mounted.
  const [params] = useState(route.params)
  return (
    <Stack.Navigator
      initialRouteName={getInitialRouteName()}
      screenOptions={{headerShown: false, cardStyle: {flex: 1, backgroundColor: 'white'}}}
    >
      {stackScreen('LISTING_DETAILS_SCREEN', props => ({title: '', ...transitionOf(props.route)}), {
        initialParams: params,
        screen: params.isDeveloperProject ? 'DEVELOPER_PROJECT_SCREEN' : 'LISTING_DETAILS_SCREEN',
      })}
    </Stack.Navigator>
  )
}
