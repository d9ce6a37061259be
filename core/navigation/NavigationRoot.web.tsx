import {BaseNavigationContainer} from '@react-navigation/native'
import {useEffect} from 'react'
import type {NavigationRootProps} from './NavigationRoot.types'
import {theme} from './theme'

/** Its namesake in the library brings all that reads and writes addresses, which is up to `browserHistory` here. */
export function NavigationRoot({navigation, name, ...props}: NavigationRootProps) {
  useEffect(() => {
    const show = (options?: {title?: string}) => {
      document.title = options?.title ? `${options.title} · ${name}` : name
    }
    show(navigation.getCurrentOptions())
    return navigation.addListener('options', ({data}) => show(data.options))
  }, [navigation, name])
  return <BaseNavigationContainer ref={navigation} theme={theme} {...props} />
}
