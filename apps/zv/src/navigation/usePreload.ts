import {useEffect, useState} from 'react'
import {firstScreenIsWhole, isFirstScreenUp, isLineFree} from '@/core/first-screen/firstScreen'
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
    if (isLineFree()) known.forEach(fetchFilesOf)
  })
  useEffect(() => {
    // One after another: what is likeliest stands first, and has the line for itself.
    const preload = async () => {
      for (const key of keys.split(',').filter(Boolean)) await screenOf(key as ScreenKey).preload?.()
    }
    void firstScreenIsWhole().then(() => afterInteractions(() => void preload()))
  }, [keys])
}

/** Where the app opens with a screen whose pictures can wait, the files of the next one travel right behind its own. */
export async function fetchBehind(screen: ScreenKey, next: ScreenKey) {
  if (isFirstScreenUp() || !loaderOf(next)) return
  await screenOf(screen).preload?.()
  fetchFilesOf(next)
}

function fetchFilesOf(screen: ScreenKey) {
  for (const load of [screen, ...firstIn(screen)].map(loaderOf)) if (load) fetchFiles(load)
}
