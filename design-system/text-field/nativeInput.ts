import type {ComponentRef} from 'react'
import type {TextInput, TextStyle} from 'react-native'

export const focusInput = (input: ComponentRef<typeof TextInput> | null) => input?.focus()

export const singleLine: TextStyle = {}
