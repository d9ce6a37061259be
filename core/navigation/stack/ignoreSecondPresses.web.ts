import {isSecondOf, type Press} from './secondPress'

interface BrowserPress extends Press {
  /** From what was pressed, which may be drawn anew meanwhile, up to its page. */
  path: EventTarget[]
  key?: string
}

let last: BrowserPress | undefined

/** Whether it follows a press so closely that it was meant for what that one has closed or covered, or while that still slides away. */
function isSecond(press: BrowserPress) {
  const left = last?.path.find(node => (node as Element).hasAttribute?.('inert')) as Element | undefined
  if (left && last!.key === press.key && isSecondOf(last, left.getAnimations().length ? {...press, at: last!.at} : press)) return true
  last = press
  return false
}

function onPress(event: MouseEvent) {
  // A key or a screen reader clicks without a pointer.
  if (!event.detail) return
  if (!isSecond({at: event.timeStamp, x: event.clientX, y: event.clientY, path: event.composedPath()})) return
  // Keeps the focus where it is, and leaves swipes alone.
  event.preventDefault()
  if (event.type === 'click') event.stopImmediatePropagation()
}

function onKey(event: KeyboardEvent) {
  const {key, repeat, target, timeStamp} = event
  const isHeld = repeat && key === 'Enter' && !(target instanceof HTMLTextAreaElement)
  const isDouble = !repeat && isSecond({at: timeStamp, x: 0, y: 0, path: event.composedPath(), key}) && (key === 'Enter' || key === ' ')
  if (!isHeld && !isDouble) return
  event.preventDefault()
  event.stopImmediatePropagation()
}

document.addEventListener('mousedown', onPress, true)
document.addEventListener('click', onPress, true)
document.addEventListener('keydown', onKey, true)
// Who has typed in between means the second press.
document.addEventListener('input', () => (last = undefined), true)
