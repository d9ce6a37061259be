import {focusAt, placeOf, takesFocus, type Place} from '../focus/place'

interface OpenWindow {
  node: HTMLElement
  /** Has the focus again afterwards. */
  opener: Place
  leave(): void
}

/** The topmost is the last. */
const windows: OpenWindow[] = []
const waiting = new Set<() => void>()
const followers = new Set<() => void>()

/** Whether a window is over the page. */
export const isCovered = () => windows.length > 0

/** Runs a task whenever a window opens, and when it leaves. Returns how to stop. */
export function followWindows(task: () => void) {
  followers.add(task)
  return () => void followers.delete(task)
}

/** Asks the topmost window to leave, as the Escape key does. */
export const leaveWindow = () => windows.at(-1)?.leave()

/** Runs a task once the page can have the focus: at once, or when the last window over it leaves. */
export function whenUncovered(task: () => void) {
  if (!windows.length) task()
  else waiting.add(task)
  return () => void waiting.delete(task)
}

/** Gives a window the keyboard, the pointer and the screen reader; the page and other windows are out of reach until it closes. */
export function openWindow(node: HTMLElement, leave: () => void) {
  const window = {node, leave, opener: placeOf(document.activeElement)}
  windows.push(window)
  showTopmost()
  // Browsers let what scrolls have the focus, too, and take it away once all of it fits.
  const stops = [...node.querySelectorAll<HTMLElement>('*')].filter(({tabIndex}) => tabIndex >= 0)
  if (!node.contains(document.activeElement)) [...stops, node].some(takesFocus)
  return () => {
    windows.splice(windows.indexOf(window), 1)
    for (const other of windows) if (other.opener.path.includes(node)) other.opener = window.opener
    showTopmost()
    focusAt(window.opener)
    if (windows.length) return
    for (const task of waiting) task()
    waiting.clear()
  }
}

function showTopmost() {
  const top = windows.at(-1)?.node
  for (const element of document.body.children) element.toggleAttribute('inert', top ? element !== top : element.matches('[aria-modal]'))
  for (const task of followers) task()
}

globalThis.document?.addEventListener('keyup', ({key}) => key === 'Escape' && leaveWindow())
