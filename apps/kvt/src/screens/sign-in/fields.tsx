import {observer} from 'mobx-react-lite'
import type {Form} from '@/core/form/Form'
import {InputField} from '@/design-system/text-field/InputField'
import {isEmail, isPassword} from '@kvt/base/validation'
import {t} from './texts'

export function emailError(email: string): string | undefined {
  if (!email.trim()) return t('empty_field_error')
  return isEmail(email.trim()) ? undefined : t('email_invalid')
}

/** What is wrong with a new password. */
export function passwordError(password: string): string | undefined {
  if (!password.trim()) return t('empty_field_error')
  return isPassword(password) ? undefined : t('invalid_password')
}

export const EmailField = observer(({form, readOnly}: {form: Form<any>; readOnly?: boolean}) => (
  <InputField
    readOnly={readOnly}
    label={t('email_address')}
    inputMode="email"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="email"
    textContentType="emailAddress"
    {...form.text('email')}
  />
))

interface PasswordFieldProps {
  form: Form<any>
  name?: string
  label?: string
  isNew?: boolean
}

export const PasswordField = observer(({form, name = 'password', label = t('password'), isNew = false}: PasswordFieldProps) => (
  <InputField
    label={label}
    secureTextEntry
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete={isNew ? 'new-password' : 'current-password'}
    textContentType={isNew ? 'newPassword' : 'password'}
    {...form.text(name)}
  />
))
