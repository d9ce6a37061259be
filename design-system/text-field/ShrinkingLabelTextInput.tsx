import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {paced} from '@/platform/pace'
import {TransitionText} from '../internal/Transition'
import {useVandra} from '../theme/useVandra'
import type {InputFieldProps} from './InputField'
import {TextField} from './TextField'

const MOVE_MS = paced(200)

/** A field whose name stands in it, and makes room above for what is typed. For where there is no room beside the fields. */
export function ShrinkingLabelTextInput({
  label,
  isRequired = false,
  errorText,
  containerStyle,
  children,
  onFocus,
  onBlur,
  ...input
}: InputFieldProps & {isRequired?: boolean}) {
  const {color, typography, spacing, formsBorderRadius} = useVandra()
  const [isFocused, setFocused] = useState(false)
  const isShrunk = isFocused || Boolean(input.value)
  const {fontFamily, fontSize, lineHeight} = typography(isShrunk ? 'caption/xs' : 'body/xs')
  return (
    <TextField error={Boolean(errorText)} style={containerStyle}>
      {/* The name needs the corner. */}
      <TextField.InputLayout borderRadius={formsBorderRadius()}>
        <TransitionText
          aria-hidden
          transition={{top: MOVE_MS, fontSize: MOVE_MS, lineHeight: MOVE_MS}}
          style={[
            styles.label,
            {fontFamily, fontSize, lineHeight, top: isShrunk ? 6 : 14, left: spacing('x4'), color: color('text/active/secondary')},
          ]}
        >
          {isRequired ? `${label} *` : label}
        </TransitionText>
        <TextField.InputLayout.Input
          aria-label={label}
          aria-required={isRequired}
          {...input}
          style={[styles.input, input.style]}
          onFocus={event => {
            setFocused(true)
            onFocus?.(event)
          }}
          onBlur={event => {
            setFocused(false)
            onBlur?.(event)
          }}
        />
        {children}
      </TextField.InputLayout>
      {errorText ? (
        <TextField.HelperLayout>
          <TextField.HelperLayout.HelpText>{errorText}</TextField.HelperLayout.HelpText>
        </TextField.HelperLayout>
      ) : null}
    </TextField>
  )
}

const styles = StyleSheet.create({
  label: {position: 'absolute', pointerEvents: 'none'},
  input: {paddingTop: 22, paddingBottom: 4, lineHeight: 22},
})
