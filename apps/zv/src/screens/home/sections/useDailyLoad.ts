import {useEffect} from 'react'
import {DateService} from '@/core/dates/DateService'
import type {Load} from '@/core/loading/Load'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useVisit} from './useVisit'

type AnyLoad = Load<unknown, any>

/** The day and the language of what is there. */
const loadedFor = new WeakMap<AnyLoad, string>()

/** Loads what changes from day to day and with the language, when people come to the home page. What has failed is tried again with the next visit. */
export function useDailyLoad(load: AnyLoad) {
  const visit = useVisit()
  const {currentLocale} = useLocale()
  useEffect(() => {
    const wanted = `${DateService.today()} ${currentLocale}`
    const isKnown = loadedFor.get(load) === wanted
    if (!visit || (isKnown && (load.isLoading || !load.failure))) return
    loadedFor.set(load, wanted)
    void (load.result.status === 'success' ? load.again() : load.start())
  }, [visit, load, currentLocale])
}
