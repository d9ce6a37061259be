import type {FocusOnArrival} from './focusOnArrival.types'

/** Focuses at once: browsers bring up the keyboard only while they handle the press that leads here. */
export const focusOnArrival: FocusOnArrival = field => {
  field.current?.focus()
  const sheet = document.querySelector('[aria-modal=true]')
  if (!sheet) return undefined
  // The sheet that led here takes the focus back until it has slid away.
  const watcher = new MutationObserver(() => {
    if (sheet.isConnected) return
    watcher.disconnect()
    field.current?.focus()
  })
  watcher.observe(document.body, {childList: true, subtree: true})
  return () => watcher.disconnect()
}
