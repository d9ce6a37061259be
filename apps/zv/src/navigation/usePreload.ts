import {useEffect, useState} from 'react'
import {isFirstScreenUp} from '@/core/first-screen/firstScreen'
import {afterInteractions} from '@/core/navigation/afterInteractions'
import {fetchFiles} from '@/core/navigation/fetchFiles'
import {screenOf} from './screenOf'
import {firstIn, loaderOf, type ScreenKey} from './screenTable'

/** Fetches the code of screens that are likely to come next, once this one stands. */
export function usePreload(...next: ScreenKey[]) {
  // Tests know only some screens.
  const known = next.filter(loaderOf)
  const keys = known.join()
  // Nothing else travels while the processor draws the first screen.
  useState(() => {
    if (!isFirstScreenUp()) for (const load of known.flatMap(key => [key, ...firstIn(key)].map(loaderOf))) if (load) fetchFiles(load)
  })
  useEffect(
    () =>
      afterInteractions(() =>
        keys
          .split(',')
          .filter(Boolean)
          .forEach(key => void screenOf(key as ScreenKey).preload?.()),
      ),
    [keys],
  )
}
