import {focusAt, placeOf, type Place} from './place'

// Whoever removes, hides or sends something has the focus on it. Browsers drop it then, and the keyboard and the screen reader begin anew.
let place: Place | undefined

/** While it is disabled it waits, as what is being sent does. */
const isWaiting = ({path: [element]}: Place) => element.isConnected && element.matches(':disabled')
const isLost = () => document.activeElement === document.body

const changes = new MutationObserver(() => {
  if (!place || !isLost() || isWaiting(place)) return
  const left = place
  forget()
  focusAt(left)
})

function forget() {
  place = undefined
  changes.disconnect()
}

function remember() {
  if (isLost()) return
  forget()
  place = placeOf(document.activeElement)
  const [element, ...around] = place.path
  changes.observe(element, {attributeFilter: ['disabled']})
  for (const parent of around) changes.observe(parent, {childList: true})
}

/** Whoever leaves it of their own accord finds it as it was. */
const leave = () =>
  queueMicrotask(() => {
    if (place?.path[0].isConnected && isLost() && !isWaiting(place)) forget()
  })

document.addEventListener('focusin', remember)
// A list may have scrolled since.
document.addEventListener('click', remember, true)
// Before anybody else: the page may change as they hear of it, which would bring the focus back.
document.addEventListener('focusout', leave, true)
