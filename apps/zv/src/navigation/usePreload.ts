import {useEffect, useState} from 'react'
import {firstScreenIsWhole, isLineFree} from '@/core/first-screen/firstScreen'
import {afterInteractions} from '@/core/navigation/afterInteractions'
import {fetchFiles} from '@/core/navigation/fetchFiles'
import {screenOf} from './screenOf'
import {firstIn, loaderOf, type ScreenKey} from './screenTable'

/** Fetches the code of screens that are likely to come next, once this one stands. */
export function usePreload(...next: ScreenKey[]) {
  // Tests know only some screens.
  const known = next.filter(loaderOf)
  const keys = known.join()
  useState(() => {
    if (isLineFree()) for (const load of known.flatMap(key => [key, ...firstIn(key)].map(loaderOf))) if (load) fetchFiles(load)
  })
  useEffect(() => {
    // One after another: what is likeliest stands first, and has the line for itself.
    const preload = async () => {
      for (const key of keys.split(',').filter(Boolean)) await screenOf(key as ScreenKey).preload?.()
    }
    void firstScreenIsWhole().then(() => afterInteractions(() => void preload()))
  }, [keys])
}
