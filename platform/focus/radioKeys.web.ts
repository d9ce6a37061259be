// A group of radios is one stop of the Tab key, and arrows lead from one to the next. Space chooses: a choice may close the list or start a search.
const steps: Partial<Record<string, number>> = {ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1}

const groupOf = (element: EventTarget | null) =>
  element instanceof Element && element.matches('[role=radio]') ? element.closest('[role=radiogroup]') : null
const radiosIn = (group: Element) => [...group.querySelectorAll<HTMLElement>('[role=radio]:not(:disabled, [aria-disabled=true])')]

let isTabbing = false

/** Until the browser has found the next stop, the others of the group are none. */
function passBy(radios: readonly HTMLElement[]) {
  const stops = radios.filter(({tabIndex}) => tabIndex >= 0)
  for (const radio of stops) radio.tabIndex = -1
  setTimeout(() => {
    for (const radio of stops) radio.tabIndex = 0
  })
}

document.addEventListener('keydown', event => {
  const {key, target, altKey, ctrlKey, metaKey} = event
  isTabbing = key === 'Tab'
  const group = groupOf(target)
  if (!group || altKey || ctrlKey || metaKey || event.defaultPrevented) return
  const radios = radiosIn(group)
  if (isTabbing) return passBy(radios.filter(radio => radio !== target))
  const step = steps[key]
  if (!step) return
  event.preventDefault()
  radios.at((radios.indexOf(target as HTMLElement) + step) % radios.length)?.focus()
})
document.addEventListener('pointerdown', () => (isTabbing = false), true)

document.addEventListener('focusin', ({target, relatedTarget}) => {
  const group = groupOf(target)
  if (!group || !isTabbing || group.contains(relatedTarget as Node | null)) return
  isTabbing = false
  radiosIn(group)
    .find(radio => radio.ariaChecked === 'true')
    ?.focus()
})
