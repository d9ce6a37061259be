import {useIsFocused} from '@react-navigation/native'
import {useEffect} from 'react'
import type {Load} from '@/core/loading/Load'

type AnyLoad = Load<unknown, any>

const loadedOn = new WeakMap<AnyLoad, string>()

/** Loads what changes from day to day, when people come to the home page. What has failed is tried again with the next visit. */
export function useDailyLoad(load: AnyLoad) {
  const isFocused = useIsFocused()
  useEffect(() => {
    const today = new Date().toDateString()
    if (!isFocused || load.isLoading || (loadedOn.get(load) === today && !load.failure)) return
    loadedOn.set(load, today)
    void (load.result.status === 'success' ? load.again() : load.start())
  }, [isFocused, load])
}
