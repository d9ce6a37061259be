import type {ComponentRef, RefObject} from 'react'
import type {TextInput} from 'react-native'
import {createStrictContext} from '../internal/createStrictContext'
import {firstMatch, type Rule} from '../internal/firstMatch'
import type {ColorToken} from '../theme/VandraTheme'

export type TextFieldState = {
  input: RefObject<ComponentRef<typeof TextInput> | null>
  disabled?: boolean
  error?: boolean
  focused: boolean
  setFocused: (focused: boolean) => void
  /** Told by the input; absent while there is none. */
  multiline?: boolean
  setMultiline: (multiline: boolean | undefined) => void
  maxLength?: number
  currentLength?: number
  /** Ties the title and the help text to the input, for screen readers. */
  titleId: string
  helpId: string
}

export const [TextFieldProvider, useTextField, TextFieldContext] = createStrictContext<TextFieldState>(
  "Component must be wrapped within Vandra's TextField",
)

type Facts = Pick<TextFieldState, 'error' | 'disabled' | 'focused'>

/** An error shows before anything else, and focus only on the border. */
const rules = (error: ColorToken, disabled: ColorToken, normal: ColorToken, focused = normal): readonly Rule<Facts, ColorToken>[] => [
  [{error: true}, error],
  [{disabled: true}, disabled],
  [{focused: true}, focused],
  [{}, normal],
]

const parts = {
  background: rules('fill/error/secondary', 'fill/inactive/primary', 'fill/neutral/secondary'),
  border: rules('border/error/primary', 'border/inactive/primary', 'border/active/primary', 'border/active/tertiary'),
  typedText: rules('text/error/primary', 'text/inactive/primary', 'text/active/primary'),
  icon: rules('icon/error/primary', 'icon/inactive/tertiary', 'icon/active/primary'),
  prefix: rules('text/error/secondary', 'text/inactive/primary', 'text/active/primary'),
  prefixBackground: rules('fill/error/primary', 'fill/inactive/tertiary', 'fill/transparency/primary'),
  help: rules('text/error/primary', 'text/inactive/primary', 'text/active/secondary'),
}

export const useTextFieldColor = (part: keyof typeof parts) => firstMatch(parts[part], useTextField()) as ColorToken
