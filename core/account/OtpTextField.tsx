import {useState, type ComponentRef, type Ref} from 'react'
import {StyleSheet, TextInput, View} from 'react-native'
import {injectGroupId, injectViewId, isTestEnabled} from '@/core/automation/injectViewId'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {OTP_LENGTH} from './oneTimeCode'

interface OtpTextFieldProps {
  ref?: Ref<ComponentRef<typeof TextInput>>
  /** The digits so far. */
  value: string
  onValueChange: (code: string) => void
  label: string
  length?: number
  disabled?: boolean
  error?: boolean
  /** By box. The first is the field's, which takes the whole code. */
  id?: readonly string[]
}

/** What has come into the text, wherever the finger had put the caret. */
function addedTo(value: string, text: string) {
  const start = [...value, ''].findIndex((digit, index) => digit !== text[index])
  const rest = value.slice(start)
  return text.length > value.length && text.endsWith(rest) ? text.slice(start, text.length - rest.length) : ''
}

function codeAfter(value: string, text: string, length: number) {
  const added = addedTo(value, text)
  // Some paste the whole message that brought their code, and phones fill it in over what is there.
  const pasted = added.length !== 1 && `${added} ${text}`.match(/\d+/g)?.find(digits => digits.length === length)
  if (pasted) return pasted
  // Behind a whole code, such as a wrong one, the next one begins.
  const code = added ? (value.length === length ? '' : value) + added : text
  return code.replace(/\D/g, '').slice(0, length)
}

/** A box for each digit of a code. They are drawn over one field, since phones fill in a whole code only there. */
export function OtpTextField({
  ref,
  value,
  onValueChange,
  label,
  length = OTP_LENGTH,
  disabled = false,
  error = false,
  id = [],
}: OtpTextFieldProps) {
  const {spacing} = useVandra()
  const [isFocused, setFocused] = useState(false)
  // Whichever box is pressed, the next digit comes behind the last one.
  const [caret, setCaret] = useState({start: value.length, end: value.length})
  if (caret.end !== value.length) setCaret({start: value.length, end: value.length})
  const current = isFocused && !disabled ? Math.min(value.length, length - 1) : -1

  const border = (index: number): ColorToken => {
    if (disabled) return 'border/inactive/primary'
    if (error) return 'border/error/primary'
    return index === current || value[index] ? 'border/active/tertiary' : 'border/active/primary'
  }
  const background = error ? 'fill/error/secondary' : disabled ? 'fill/inactive/primary' : 'fill/neutral/secondary'

  return (
    <View style={[styles.row, {gap: spacing('x2')}, disabled && styles.disabled]}>
      {Array.from({length}, (_, index) => (
        <Surface
          key={index}
          {...injectGroupId(index > 0 && id[index])}
          aria-hidden={!isTestEnabled()}
          backgroundColor={background}
          borderColor={border(index)}
          borderWidth={index === current ? 2 : 1}
          borderRadius="large"
          style={styles.box}
        >
          <Text typography="title/xs">{value[index] ?? ''}</Text>
        </Surface>
      ))}
      <TextInput
        ref={ref}
        aria-label={label}
        aria-invalid={error}
        value={value}
        editable={!disabled}
        onChangeText={text => onValueChange(codeAfter(value, text, length))}
        selection={caret}
        onSelectionChange={() => setCaret({...caret})}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        inputMode="numeric"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        // Whoever presses Enter too early goes on typing.
        submitBehavior="submit"
        blurOnSubmit={false}
        caretHidden
        style={styles.input}
        {...injectViewId(id[0])}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  disabled: {opacity: 0.4},
  box: {flex: 1, maxWidth: 60, height: 56, alignItems: 'center', justifyContent: 'center'},
  // There to be pressed, filled in and pasted into, but not to be seen.
  input: {position: 'absolute', inset: 0, padding: 0, fontSize: 16, color: 'transparent', outlineWidth: 0},
})
