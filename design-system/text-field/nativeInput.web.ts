import type {ComponentRef} from 'react'
import type {TextInput, TextStyle} from 'react-native'
import type {PlainInputProps} from './PlainInput'

/** Puts the cursor behind the text, as on a phone; a browser puts it in front. */
export function focusInput(ref: ComponentRef<typeof TextInput> | null) {
  const input = ref as unknown as HTMLInputElement | null
  if (!input || input === document.activeElement) return
  input.focus()
  input.setSelectionRange(input.value.length, input.value.length)
}

/** Selects the text at the moment of the focus. By itself the toolkit does so later, over what has been typed since. */
export function selectedOnFocus({selectTextOnFocus, onFocus, ...props}: PlainInputProps): PlainInputProps {
  if (!selectTextOnFocus) return {onFocus, ...props}
  return {
    ...props,
    onFocus(event) {
      const input = event.target as unknown as HTMLInputElement
      const settled = new AbortController()
      const {signal} = settled
      const selectAgain = () => {
        if (!signal.aborted && input === document.activeElement) input.select()
        settled.abort()
      }
      input.select()
      // Right after that the field may get its text, or a press put the cursor into it.
      setTimeout(selectAgain)
      input.addEventListener('keydown', selectAgain, {signal})
      input.addEventListener('input', () => settled.abort(), {signal})
      onFocus?.(event)
    },
  }
}

/** Browsers scroll to the field that has the focus, and leave what is wrong with it behind the foot of the page. */
export function showHelp(id: string) {
  const help = document.getElementById(id)
  if (!help) return
  help.style.scrollMargin = '12px'
  help.scrollIntoView({block: 'nearest'})
}

/** The line fills the field: a click above it would put the cursor in front of the text. */
export const singleLine: TextStyle = {paddingTop: 0, paddingBottom: 0, lineHeight: 44}
