/** Scrolls to the field that has the focus: browsers look for it as it gets the focus, not once there is less room. */
export function showField() {
  const field = document.activeElement
  if (!(field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement)) return
  field.style.scrollMarginBottom = '16px'
  field.scrollIntoView({block: 'nearest'})
}
