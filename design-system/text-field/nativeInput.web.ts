import type {ComponentRef} from 'react'
import type {TextInput, TextStyle} from 'react-native'

/** Puts the cursor behind the text, as on a phone; a browser puts it in front. */
export function focusInput(ref: ComponentRef<typeof TextInput> | null) {
  const input = ref as unknown as HTMLInputElement | null
  if (!input || input === document.activeElement) return
  input.focus()
  input.setSelectionRange(input.value.length, input.value.length)
}

/** The line fills the field: a click above it would put the cursor in front of the text. */
export const singleLine: TextStyle = {paddingTop: 0, paddingBottom: 0, lineHeight: 44}
