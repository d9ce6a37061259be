import {useState, type ComponentRef, type Ref} from 'react'
import {StyleSheet, TextInput, View} from 'react-native'
import {OTP_LENGTH} from '@/core/constants/account'
import {injectViewId} from '@/core/automation/injectViewId'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken} from '@/design-system/theme/VandraTheme'

interface OtpTextFieldProps {
  ref?: Ref<ComponentRef<typeof TextInput>>
  /** The digits so far. */
  value: string
  onValueChange: (code: string) => void
  label: string
  length?: number
  disabled?: boolean
  error?: boolean
  /** Ids of the boxes. */
  id?: readonly string[]
}

/** Some paste the whole message that brought their code. */
const codeIn = (text: string, length: number) =>
  text.match(/\d+/g)?.find(digits => digits.length === length) ?? text.replace(/\D/g, '').slice(0, length)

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
  const current = isFocused && !disabled ? Math.min(value.length, length - 1) : -1

  function change(text: string) {
    // Behind a whole code the next one begins.
    const isNext = value.length === length && text.length > length && text.startsWith(value)
    onValueChange(codeIn(isNext ? text.slice(length) : text, length))
  }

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
          {...injectViewId(id[index])}
          aria-hidden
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
        onChangeText={change}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        inputMode="numeric"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        caretHidden
        style={styles.input}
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
