import {BaseNavigationContainer} from '@react-navigation/native'
import {useEffect} from 'react'
import {buildConfig} from '@/platform/build-config'
import type {NavigationRootProps} from './NavigationRoot.types'
import {theme} from './theme'

const {APP_NAME} = buildConfig

/** Its namesake in the library brings all that reads and writes addresses, which is up to `browserHistory` here. */
export function NavigationRoot({navigation, ...props}: NavigationRootProps) {
  useEffect(() => {
    const show = (options?: {title?: string}) => {
      document.title = options?.title ? `${options.title} · ${APP_NAME}` : APP_NAME
    }
    show(navigation.getCurrentOptions())
    return navigation.addListener('options', ({data}) => show(data.options))
  }, [navigation])
  return <BaseNavigationContainer ref={navigation} theme={theme} {...props} />
}
