import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'
import {Text} from '../text/Text'
import {TextField} from './TextField'
import type {TextFieldInputProps} from './TextFieldInput'

interface NumberFieldProps extends TextFieldInputProps {
  label: string
  /** A currency, in front of the number. */
  prefix?: string
  /** A unit, behind it. */
  suffix?: string
  helpText?: string
  /** Stands in place of the help. */
  errorText?: string
  containerStyle?: StyleProp<ViewStyle>
}

/** Takes a number, with its name above and what is wrong with it below. */
export function NumberField({label, prefix, suffix, helpText, errorText, containerStyle, ...input}: NumberFieldProps) {
  const help = errorText ?? helpText
  const unit = (name?: string) =>
    name ? (
      <Text typography="body/xs" color="text/active/secondary" style={styles.unit}>
        {name}
      </Text>
    ) : null
  return (
    <TextField error={Boolean(errorText)} style={[styles.field, containerStyle]}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{label}</TextField.TitleLayout.Title>
      </TextField.TitleLayout>
      <TextField.InputLayout>
        {unit(prefix)}
        <TextField.InputLayout.Input aria-label={label} keyboardType="number-pad" returnKeyType="done" {...input} />
        {unit(suffix)}
      </TextField.InputLayout>
      {help ? (
        <TextField.HelperLayout>
          <TextField.HelperLayout.HelpText>{help}</TextField.HelperLayout.HelpText>
        </TextField.HelperLayout>
      ) : null}
    </TextField>
  )
}

const styles = StyleSheet.create({field: {gap: 8}, unit: {alignSelf: 'center'}})
