import {
  StackRouter,
  useNavigationBuilder,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  type StackRouterOptions,
} from '@react-navigation/native'
import type {StackNavigationEventMap, StackNavigationOptions, StackNavigatorProps} from '@react-navigation/stack'
import {BrowserStack} from './BrowserStack'

export function BrowserStackNavigator(props: StackNavigatorProps) {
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
