import {when} from 'mobx'
import {useEffect} from 'react'
import type {Result} from '@/core/network/Result'
import type {Listing} from './Listing'
import type {PageSource} from './pageSource'
import {tellOfPage} from './tellOfPage'

/** Who finds no listing has come all the same: they count once, however often it is tried again. */
export function useVainVisit(load: {readonly result: Result<Listing | null>}, source: PageSource) {
  useEffect(() => {
    const isInVain = () => load.result.status === 'failure' || (load.result.status === 'success' && !load.result.data)
    return when(isInVain, () => tellOfPage(undefined, source))
  }, [load, source])
}
