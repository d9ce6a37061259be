import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {FieldHelp} from './FieldHelp'
import {TextField} from './TextField'
import type {TextFieldInputProps} from './TextFieldInput'

export interface InputFieldProps extends TextFieldInputProps {
  label: string
  /** What is wrong with the text; nothing as long as it is fine. */
  errorText?: string
  containerStyle?: StyleProp<ViewStyle>
  /** A button at the end of the field. */
  children?: ReactNode
}

/** A field with its name above it, and below it what is wrong. */
export const InputField = ({label, errorText, containerStyle, children, ...input}: InputFieldProps) => (
  <TextField error={Boolean(errorText)} style={containerStyle}>
    <TextField.TitleLayout>
      <TextField.TitleLayout.Title>{label}</TextField.TitleLayout.Title>
    </TextField.TitleLayout>
    <TextField.InputLayout>
      <TextField.InputLayout.Input aria-label={label} accessibilityHint={errorText} {...input} />
      {children}
    </TextField.InputLayout>
    <FieldHelp>{errorText}</FieldHelp>
  </TextField>
)
