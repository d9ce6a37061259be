import {createContext, createElement, useContext, type ComponentRef, type ComponentType, type Ref} from 'react'
import {TextInput, type TextInputProps} from 'react-native'
import {defaultWord} from '../internal/defaultWords'
import {selectedOnFocus} from './nativeInput'

export type PlainInputProps = TextInputProps & {ref?: Ref<ComponentRef<typeof TextInput>>}

/** Whoever moves for the keyboard, as sheets do, draws the inputs on it by a component that tells it. */
export const PlainInputContext = createContext<ComponentType<PlainInputProps>>(TextInput)

const numberPad = /^(number-pad|numeric|decimal(-pad)?|phone-pad|tel)$/

/** What is typed into, in every field. */
export function PlainInput(props: PlainInputProps) {
  const {inputMode, keyboardType = '', returnKeyType} = props
  // An iPhone's number pad has no return key: a bar above it does the same.
  const returnKey = numberPad.test(inputMode ?? keyboardType)
    ? defaultWord(returnKeyType === 'next' || returnKeyType === 'send' ? returnKeyType : 'done')
    : undefined
  return createElement(useContext(PlainInputContext), {inputAccessoryViewButtonLabel: returnKey, ...selectedOnFocus(props)})
}
