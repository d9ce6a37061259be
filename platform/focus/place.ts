/** Where something with the focus stands, which may be gone when the focus comes back. */
export interface Place {
  /** Itself, and all that it is in. */
  path: HTMLElement[]
  x: number
  y: number
}

export function placeOf(element: Element | null): Place {
  const path: HTMLElement[] = []
  for (let around = element; around && around !== document.body; around = around.parentElement) path.push(around as HTMLElement)
  const {x, y} = (path[0] ?? document.body).getBoundingClientRect()
  return {path, x, y}
}

/** Focuses what stands there, or else the nearest thing to press in what is left around it. */
export function focusAt({path, x, y}: Place) {
  const distance = (element: Element) => {
    const place = element.getBoundingClientRect()
    return Math.hypot(place.x - x, place.y - y)
  }
  const left = path.filter(around => around.isConnected)
  // Another page or a window has come over it, and has the focus.
  if (left[0]?.closest('[inert]')) return
  left.some(around => {
    if (around === path[0]) return takesFocus(around)
    // No field: it would bring up the phone's keyboard.
    const near = [...around.querySelectorAll<HTMLElement>('a[href], button, [tabindex="0"]:not(input, textarea)')]
    return near.sort((one, other) => distance(one) - distance(other)).some(takesFocus)
  })
}

export function takesFocus(element: HTMLElement) {
  element.focus({preventScroll: true})
  return document.activeElement === element
}
