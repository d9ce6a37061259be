// Screen readers tell only of what changes in a place that they know already.
const place = document.createElement('div')
place.role = 'status'
Object.assign(place.style, {position: 'fixed', top: '0', width: '1px', height: '1px', overflow: 'hidden', clipPath: 'inset(50%)'})
document.body.append(place)

/** Has the browser's screen reader say something: at once, or once it has said the rest. */
export function announce(text: string, {queue = true} = {}) {
  place.ariaLive = queue ? 'polite' : 'assertive'
  // Begins with a sign that nobody hears: whoever looks for these words on the page means those that they see.
  place.replaceChildren(`\u200B${text}`)
}
