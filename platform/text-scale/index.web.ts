import {useSyncExternalStore} from 'react'

const WRITTEN = 100
const listeners = new Set<() => void>()
let scale = 1
let probe: HTMLElement | undefined

/** Browsers magnify texts alone without a word about it: one that nobody sees tells by its height. */
function watch() {
  probe = document.createElement('span')
  probe.textContent = '0'
  probe.ariaHidden = 'true'
  probe.style.cssText = `position: fixed; top: 0; visibility: hidden; pointer-events: none; font: ${WRITTEN}px/1 sans-serif`
  // Beside the page, whose texts it isn’t one of.
  document.documentElement.append(probe)
  new ResizeObserver(([{target}]) => {
    scale = (target as HTMLElement).offsetHeight / WRITTEN || 1
    for (const hear of listeners) hear()
  }).observe(probe)
}

function subscribe(hear: () => void) {
  listeners.add(hear)
  if (!probe) watch()
  return () => void listeners.delete(hear)
}

/** No text in a browser stops growing at a limit. */
export const useTextScale = (_limit?: number) => useSyncExternalStore(subscribe, () => scale)
