import {useEffect} from 'react'
import {afterInteractions} from '@/core/navigation/afterInteractions'
import {screenOf} from './screenOf'
import type {ScreenKey} from './screenTable'

/** Fetches the code of screens that are likely to come next, once this one stands. */
export function usePreload(...next: ScreenKey[]) {
  const keys = next.join()
  useEffect(() => afterInteractions(() => keys.split(',').forEach(key => screenOf(key as ScreenKey).preload?.())), [keys])
}
