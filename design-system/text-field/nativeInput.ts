import type {ComponentRef} from 'react'
import type {TextInput, TextStyle} from 'react-native'
import type {PlainInputProps} from './PlainInput'

export const focusInput = (input: ComponentRef<typeof TextInput> | null) => input?.focus()

export const selectedOnFocus = (props: PlainInputProps) => props

export const showHelp = (_id: string) => {}

export const singleLine: TextStyle = {}
