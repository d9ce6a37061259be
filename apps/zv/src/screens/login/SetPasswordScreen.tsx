/*
 * Lets a newly signed-up user choose a password or skip it. One table of rules drives both the
 * list of marks and the save button. Saving sends the password with the access token and then goes
 * back, while skipping goes back straight away. Either way the beforeRemove listener runs, tracks
 * a skip if nothing was saved, and calls the caller's onSuccessLogin.
 */
import {observer} from 'mobx-react-lite'
import {useEffect, useLayoutEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Form} from '@/core/form/Form'
import {focusOnArrival} from '@/core/navigation/focusOnArrival'
import {captureException} from '@/core/report/captureException'
import {isAlphaNumeric, isContainsCapitalCharacter, isContainsSpecialCharacter} from '@/core/text/validation'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {Icon} from '@zv/kit/icons/font/Icon'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {useTheme} from '@zv/kit/styles/theme'
import type {LoginParams} from '@zv/navigation/RouteParams'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {LoginPage} from './LoginPage'
import {PasswordField} from './PasswordField'
import {useLoginEvents} from './useLoginEvents'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    SET_PASSWORD_SCREEN: LoginParams & {email: string}
  }
}

/**
 * The keys double as text keys, and their order is the order of the list on screen. A new rule
 * therefore needs a text of the same name, and it blocks saving until it holds.
 */
const rules = {
  // 'abcdefg' has 7 characters and fails, 'abcdefgh' has 8 and passes. The length counts UTF-16
  // units, so most emoji count as two or more.
  password_rule_character_length: (password: string) => password.length >= 8,
  password_rule_alpha_numeric: isAlphaNumeric,
  password_rule_capital: isContainsCapitalCharacter,
  password_rule_special_character: isContainsSpecialCharacter,
} as const
/**
 * Object.keys is typed as plain strings; the cast gives back the literal keys that t and the table
 * need.
 */
const ruleNames = Object.keys(rules) as (keyof typeof rules)[]

/** New users are signed in when they come here, and stay so however they leave. The login holds no other screen any more. */
export const SetPasswordScreen = observer(function SetPasswordScreen({route: {params}, navigation}: ScreenProps<'SET_PASSWORD_SCREEN'>) {
  const {email, handlers} = params
  const {t} = useLocale()
  const {colors} = useTheme()
  const {authModel, userManagementRepository} = useStore()
  const {loginScreen} = useAutomationTest()
  const track = useLoginEvents(params)
  // A ref and not state, because the listener reads it right after send writes it, with no render
  // in between.
  const isSaved = useRef(false)

  // addListener returns its own unsubscribe function, which the effect passes on as its cleanup.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        if (!isSaved.current) track('ClickRegistrationSkipPassword')
        // Once the login has closed.
        queueMicrotask(() => handlers?.onSuccessLogin?.())
      }),
    // oxlint-disable-next-line react/exhaustive-deps
    [navigation],
  )

  const [form] = useState(
    () =>
      new Form({
        values: {password: ''},
        check: () => ({}),
        async send({password}) {
          track('ClickRegistrationSavePassword')
          // The token is read when the form is sent, not when it is created, so one renewed
          // meanwhile is used.
          const answer = await userManagementRepository.updatePassword({email, password, accessToken: authModel.accessToken})
          // Read after the answer has come, so it tells whether the user left during the request.
          const hasLeft = !navigation.isFocused()
          if (!answer.isSuccessful) {
            captureException(answer)
            // Whoever has left the page reads nothing there.
            if (hasLeft && authModel.isLoggedIn) Toast.show({type: 'alert', props: {color: 'red', title: t('error_update_password')}})
            return answer
          }
          // Has to be set before goBack, which triggers the listener that would otherwise track a
          // skip.
          isSaved.current = true
          Toast.show({props: {message: t('change_password_success_message')}})
          // For somebody who has left already, going back would close the page they are on now.
          if (!hasLeft) navigation.goBack()
        },
      }),
  )
  useLayoutEffect(() => focusOnArrival({current: form}), [form])
  const {password} = form.values

  return (
    <LoginPage
      instruction={t('set_password_description')}
      failure={form.failure}
      isSending={form.isSending}
      failedText="error_update_password"
    >
      <PasswordField isNew {...form.text('password')} onChangeText={text => form.set('password', text.trim())} />
      <View style={styles.rules}>
        {ruleNames.map(rule => {
          // The field stores trimmed text, so spaces at either end count towards no rule: 'abcdefg
          // ' is judged as 7 characters.
          const isKept = rules[rule](password)
          return (
            <View key={rule} accessible role="checkbox" aria-checked={isKept} aria-readonly style={styles.rule}>
              <IconConsumer
                name={isKept ? Icon.OkCircled : Icon.OkCircledOutlined}
                style={[styles.mark, {color: isKept ? colors.zv_green_dark : colors.zv_grey_medium}]}
              />
              <Text typography="body/xs">{t(rule)}</Text>
            </View>
          )
        })}
      </View>
      <Button
        disabled={!ruleNames.every(rule => rules[rule](password))}
        loading={form.isSending}
        onPress={form.submit}
        {...injectViewId(loginScreen.saveMyPasswordBtn)}
      >
        <Button.Text>{t('save_password')}</Button.Text>
      </Button>
      <Button type="tertiary" onPress={() => navigation.goBack()}>
        <Button.Text>{t('skip_for_now')}</Button.Text>
      </Button>
    </LoginPage>
  )
})

const styles = StyleSheet.create({
  rules: {gap: 8},
  rule: {flexDirection: 'row', alignItems: 'center', gap: 8},
  mark: {fontSize: 20},
})
