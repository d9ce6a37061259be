import {NavigationContainer} from '@react-navigation/native'
import type {NavigationRootProps} from './NavigationRoot.types'
import {theme} from './theme'

/** Holds everything that navigates. */
export function NavigationRoot({navigation, ...props}: NavigationRootProps) {
  return <NavigationContainer ref={navigation} theme={theme} {...props} />
}
