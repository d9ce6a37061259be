import {useIsFocused} from '@react-navigation/native'
import {useEffect, useState} from 'react'
import {AppState} from 'react-native'
import {reconnected} from '@/core/network/reconnected'

/** Another number whenever people come to the page: from other pages, from other apps, or out of a tunnel. 0 while they are elsewhere. */
export function useVisit() {
  const isFocused = useIsFocused()
  const [visit, setVisit] = useState(1)
  useEffect(() => {
    if (!isFocused) return undefined
    const begin = () => setVisit(last => last + 1)
    const connection = reconnected.subscribe(begin)
    const foreground = AppState.addEventListener('change', state => state === 'active' && begin())
    return () => {
      connection.unsubscribe()
      foreground.remove()
    }
  }, [isFocused])
  return isFocused ? visit : 0
}
