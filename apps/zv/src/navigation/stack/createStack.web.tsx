import {
  createNavigatorFactory,
  type ParamListBase,
  StackRouter,
  useNavigationBuilder,
  type StackActionHelpers,
  type StackNavigationState,
  type StackRouterOptions,
} from '@react-navigation/native'
import type {createStackNavigator, StackNavigationEventMap, StackNavigationOptions, StackNavigatorProps} from '@react-navigation/stack'

import {BrowserStack} from './BrowserStack'

function StackNavigator(props: StackNavigatorProps) {
  const {state, descriptors, NavigationContent} = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    StackNavigationOptions,
    StackNavigationEventMap
  >(StackRouter, props)
  return (
    <NavigationContent>
      <BrowserStack state={state} descriptors={descriptors} />
    </NavigationContent>
  )
}

/** The phone's stack weighs as much as the first screen itself, and moves its cards by script. This one leaves both to the browser. */
export const createStack = createNavigatorFactory(StackNavigator) as unknown as typeof createStackNavigator
