import {StyleSheet} from 'react-native'
import {paced} from '@/platform/pace'
import {TransitionText} from '../internal/Transition'
import {useVandra} from '../theme/useVandra'
import {FieldHelp} from './FieldHelp'
import type {InputFieldProps} from './InputField'
import {TextField} from './TextField'
import {useTextField} from './textFieldState'

const MOVE_MS = paced(200)

/** Stands in the middle of the empty field, and above what is typed. */
function ShrinkingLabel({isAbove, children}: {isAbove: boolean; children: string}) {
  const {color, typography, spacing} = useVandra()
  const isShrunk = useTextField().focused || isAbove
  const {fontFamily, fontSize, lineHeight} = typography(isShrunk ? 'caption/xs' : 'body/xs')
  return (
    <TransitionText
      aria-hidden
      transition={{top: MOVE_MS, fontSize: MOVE_MS, lineHeight: MOVE_MS}}
      style={[
        styles.label,
        {fontFamily, fontSize, lineHeight, top: isShrunk ? 6 : 14, left: spacing('x4'), color: color('text/active/secondary')},
      ]}
    >
      {children}
    </TransitionText>
  )
}

/** A field whose name stands in it, and makes room above for what is typed. For where there is no room beside the fields. */
export function ShrinkingLabelTextInput({
  label,
  isRequired = false,
  errorText,
  containerStyle,
  children,
  ...input
}: InputFieldProps & {isRequired?: boolean}) {
  const {formsBorderRadius} = useVandra()
  return (
    <TextField error={Boolean(errorText)} style={containerStyle}>
      {/* The name needs the corner. */}
      <TextField.InputLayout borderRadius={formsBorderRadius()}>
        <ShrinkingLabel isAbove={Boolean(input.value)}>{isRequired ? `${label} *` : label}</ShrinkingLabel>
        <TextField.InputLayout.Input
          aria-label={label}
          aria-required={isRequired}
          accessibilityHint={errorText}
          {...input}
          style={[styles.input, input.style]}
        />
        {children}
      </TextField.InputLayout>
      <FieldHelp>{errorText}</FieldHelp>
    </TextField>
  )
}

const styles = StyleSheet.create({
  label: {position: 'absolute', pointerEvents: 'none'},
  input: {paddingTop: 22, paddingBottom: 4, lineHeight: 22},
})
