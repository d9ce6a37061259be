/*
 * Wraps the kit's TextField for passwords, with a suffix icon that flips between hidden and
 * readable text. The caller's props are spread last, so they win over the defaults here, even the
 * label and secureTextEntry.
 */
import {useState} from 'react'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {useLocale} from '@zv/base/hooks/useLocale'
import {TextField, type TextFieldProps} from '@zv/kit/controls/text/TextField'
import {Icon} from '@zv/kit/icons/font/Icon'

/** Hides what is typed until somebody wants to see it. */
export function PasswordField({isNew, ...props}: TextFieldProps & {isNew?: boolean}) {
  const {t} = useLocale()
  // Local to the field, so each mount starts hidden.
  const [isVisible, setVisible] = useState(false)
  return (
    <TextField
      label={t('password')}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete={isNew ? 'new-password' : 'current-password'}
      secureTextEntry={!isVisible}
      suffixIcon={isVisible ? Icon.Hide : Icon.Show}
      suffixIconLabel={t(isVisible ? 'hide_password' : 'show_password')}
      onSuffixIconPress={() => setVisible(!isVisible)}
      id={useAutomationTest().loginScreen.passwordTextBox}
      {...props}
    />
  )
}
