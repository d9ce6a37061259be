/*
 * Gives a text field the label, keyboard and autofill hints of an e-mail address, and spreads the
 * caller's props last, so that they win over these.
 */
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {useLocale} from '@zv/base/hooks/useLocale'
import {TextField, type TextFieldProps} from '@zv/kit/controls/text/TextField'

export function EmailField(props: TextFieldProps) {
  const {t} = useLocale()
  return (
    <TextField
      label={t('email_address')}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="email"
      keyboardType="email-address"
      id={useAutomationTest().loginScreen.emailTextBox}
      {...props}
    />
  )
}
