/*
 * Email and password inputs for the sign-in forms, with the rule for new passwords. Each input is
 * tied to a Form by a field name: form.text supplies its text props, and observer renders it again
 * when the form's state changes. The form keeps the values; only the visibility of a password
 * lives here.
 */
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import type {Form} from '@/core/form/Form'
import {EyeOpenOutline} from '@/design-system/icons/EyeOpenOutline'
import {HideEyeCrossedOutline} from '@/design-system/icons/HideEyeCrossedOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {InputField} from '@/design-system/text-field/InputField'
import {TextField} from '@/design-system/text-field/TextField'
import {emptyError, isPassword} from '@kvt/base/validation'
import {t} from './texts'

/** What is wrong with a new password. */
export const passwordError = (password: string) => emptyError(password) ?? (isPassword(password) ? undefined : t('invalid_password'))

interface EmailFieldProps {
  /**
   * With any, the compiler doesn't check that the form has a field called email; the caller has to
   * see to it.
   */
  form: Form<any>
  readOnly?: boolean
  /** In place of sending the form at once. */
  onSubmitEditing?: () => void
}

/**
 * onSubmit holds the props left over and is spread last, so a given onSubmitEditing replaces the
 * one from form.text. Left out, it adds nothing and the form's own stays.
 */
export const EmailField = observer(({form, readOnly, ...onSubmit}: EmailFieldProps) => (
  <InputField
    readOnly={readOnly}
    label={t('email_address')}
    inputMode="email"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="email"
    textContentType="emailAddress"
    {...form.text('email')}
    {...onSubmit}
  />
))

interface PasswordFieldProps {
  form: Form<any>
  /**
   * Key of the value in the form; a second field in one form needs its own, as "again" does for a
   * repeated password.
   */
  name?: string
  label?: string
  /**
   * Changes only the autofill hints, so that a password manager offers a new password rather than
   * the saved one. It checks nothing.
   */
  isNew?: boolean
}

/** Hides what is typed until somebody wants to see it. */
export const PasswordField = observer(function PasswordField({
  form,
  name = 'password',
  label = t('password'),
  isNew = false,
}: PasswordFieldProps) {
  // Kept per field, so showing one password leaves its repetition hidden.
  const [isVisible, setVisible] = useState(false)
  return (
    <InputField
      label={label}
      secureTextEntry={!isVisible}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete={isNew ? 'new-password' : 'current-password'}
      textContentType={isNew ? 'newPassword' : 'password'}
      {...form.text(name)}
    >
      <Surface.Pressable
        role="button"
        aria-label={t(isVisible ? 'hide_password' : 'show_password')}
        foregroundColor={DefaultSurfaceForeground}
        borderRadius="medium"
        style={styles.eye}
        onPress={() => setVisible(!isVisible)}
      >
        <TextField.InputLayout.Icon>{isVisible ? <HideEyeCrossedOutline /> : <EyeOpenOutline />}</TextField.InputLayout.Icon>
      </Surface.Pressable>
    </InputField>
  )
})

// As wide as a finger, up to the edge of the field.
const styles = StyleSheet.create({eye: {paddingHorizontal: 12, marginEnd: -12}})
