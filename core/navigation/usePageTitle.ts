import {NavigationContext} from '@react-navigation/native'
import {useContext, useLayoutEffect} from 'react'

/** Names the page in the browser's window, and for who arrives there by ear, where the stack doesn't know its title. */
export function usePageTitle(title?: string | null) {
  const navigation = useContext(NavigationContext)
  useLayoutEffect(() => {
    if (title) navigation?.setOptions({title})
  }, [navigation, title])
}
