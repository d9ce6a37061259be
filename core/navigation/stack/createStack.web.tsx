import {createNavigatorFactory} from '@react-navigation/native'
import type {createStackNavigator} from '@react-navigation/stack'
import {BrowserStackNavigator} from './BrowserStackNavigator'

/** The phone's stack weighs as much as the first screen itself, and moves its cards by script. This one leaves both to the browser. */
export const createStack = createNavigatorFactory(BrowserStackNavigator) as unknown as typeof createStackNavigator
