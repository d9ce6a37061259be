import {useImperativeHandle, useRef, type ComponentRef, type Ref} from 'react'
import type {TextInput as PlatformTextInput, StyleProp, TextStyle, ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {FieldHelp} from '@/design-system/text-field/FieldHelp'
import {TextField as VandraTextField} from '@/design-system/text-field/TextField'
import {TextInput, type TextInputProps} from './TextInput'

export const TextFieldTheme = {Default: 'default', Teal: 'teal'} as const
export type TextFieldTheme = (typeof TextFieldTheme)[keyof typeof TextFieldTheme]

export interface TextFieldHandle {
  focus(): void
  blur(): void
  disabled: boolean
}

export interface TextFieldProps extends Omit<TextInputProps, 'ref' | 'style'> {
  ref?: Ref<TextFieldHandle>
  label?: string
  labelId?: string
  errorText?: string
  errorId?: string
  /** Marks the field as wrong; an empty text does so without a message. */
  error?: string
  /** The teal one stands on dark backgrounds. */
  theme?: TextFieldTheme
  containerStyle?: StyleProp<ViewStyle>
  inputFieldStyle?: StyleProp<TextStyle>
}

/** A text input with its name above it, and what is wrong and a counter below. */
export function TextField({
  ref,
  label,
  labelId,
  errorText,
  errorId,
  error = errorText,
  value,
  maxLength,
  editable = true,
  theme,
  placeholder,
  containerStyle,
  inputFieldStyle,
  ...props
}: TextFieldProps) {
  const input = useRef<ComponentRef<typeof PlatformTextInput>>(null)
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    disabled: !editable,
  }))
  const onDark = theme === TextFieldTheme.Teal && ({color: 'text/static/primary'} as const)

  return (
    <VandraTextField
      error={error !== undefined}
      disabled={!editable}
      maxLength={maxLength}
      currentLength={value?.length}
      style={containerStyle}
    >
      {label ? (
        <VandraTextField.TitleLayout>
          <VandraTextField.TitleLayout.Title {...onDark} {...injectViewId(labelId)}>
            {label}
          </VandraTextField.TitleLayout.Title>
        </VandraTextField.TitleLayout>
      ) : null}
      <TextInput
        ref={input}
        value={value}
        placeholder={placeholder}
        aria-label={label || placeholder}
        // Phones read it in place of the description that browsers go by.
        accessibilityHint={errorText}
        {...props}
        style={inputFieldStyle}
      />
      <FieldHelp {...onDark} {...injectViewId(errorId)} counter={maxLength ? <VandraTextField.HelperLayout.Counter {...onDark} /> : null}>
        {errorText}
      </FieldHelp>
    </VandraTextField>
  )
}
