import type {StyleProp, ViewStyle} from 'react-native'
import {FieldHelp, type FieldHelpProps} from './FieldHelp'
import {TextField} from './TextField'
import type {TextFieldInputProps} from './TextFieldInput'
import {Unit} from './Unit'

interface NumberFieldProps extends TextFieldInputProps {
  label: string
  /** A currency, in front of the number. */
  prefix?: string
  /** A unit, behind it. */
  suffix?: string
  helpText?: string
  helpProps?: FieldHelpProps
  /** Stands in place of the help. */
  errorText?: string
  containerStyle?: StyleProp<ViewStyle>
}

/** Takes a number, with its name above and what is wrong with it below. */
export function NumberField({label, prefix, suffix, helpText, helpProps, errorText, containerStyle, ...input}: NumberFieldProps) {
  const help = errorText ?? helpText
  return (
    <TextField error={Boolean(errorText)} style={containerStyle}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{label}</TextField.TitleLayout.Title>
      </TextField.TitleLayout>
      <TextField.InputLayout>
        {prefix ? <Unit>{prefix}</Unit> : null}
        <TextField.InputLayout.Input
          aria-label={label}
          accessibilityHint={help}
          keyboardType="number-pad"
          returnKeyType="done"
          {...input}
        />
        {suffix ? <Unit>{suffix}</Unit> : null}
      </TextField.InputLayout>
      <FieldHelp {...helpProps}>{help}</FieldHelp>
    </TextField>
  )
}
