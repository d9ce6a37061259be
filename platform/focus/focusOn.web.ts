import type {HostInstance} from 'react-native'
import {takesFocus} from './place'

/** Takes the keyboard and the screen reader along to what somebody has asked for: a button, or a part of the page by its heading. */
export function focusOn(part: HostInstance | null) {
  const element = part as HTMLElement | null
  if (!element || (element.tabIndex >= 0 && takesFocus(element)) || focusHeading(element)) return
  focusText(element)
  // What it holds may still be on its way.
  const coming = new MutationObserver(() => focusHeading(element))
  coming.observe(element, {childList: true, subtree: true})
  element.addEventListener('blur', () => coming.disconnect(), {once: true})
}

function focusHeading(part: HTMLElement) {
  const heading = part.querySelector<HTMLElement>('h1, h2, h3')
  return heading !== null && focusText(heading)
}

function focusText(element: HTMLElement) {
  element.tabIndex = -1
  return takesFocus(element)
}
