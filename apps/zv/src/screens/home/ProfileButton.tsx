/*
 * Draws a profile icon whose look, label and action depend on whether somebody is logged in. A
 * guest is taken to the login; a user is first asked in a dialog, and only the confirming button
 * there logs out. As an observer it changes over by itself when the account model does.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import type {StyleProp, ViewStyle} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useAlertDialog} from '@zv/base/hooks/useAlertDialog'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {Icon} from '@zv/kit/icons/font/Icon'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'
import {useTheme} from '@zv/kit/styles/theme'

/** The way into the login, and out again. */
export const ProfileButton = observer(function ProfileButton({style}: {style?: StyleProp<ViewStyle>}) {
  const {t} = useLocale()
  const {colors} = useTheme()
  const {authModel} = useStore()
  const {trackDisidentify} = useAnalytics()
  const {show, dismiss} = useAlertDialog()
  const {logoutPopup, logoutBtn, logoutCancelBtn} = useAutomationTest().loginScreen
  const navigation = useNavigation()
  const {isLoggedIn, name, country} = authModel

  // The order matters: the dialog closes and the guest is reported only once the logout has gone
  // through. If it fails, the dialog stays open and analytics keeps the user's identity. The
  // country is the one read at render, before the logout.
  async function logout() {
    await authModel.logout()
    dismiss()
    trackDisidentify({country, memberType: 'Guest'})
  }

  // An empty name becomes undefined, so the dialog goes without a title instead of getting a blank
  // one. Cancelling only closes it and leaves the account as it is.
  const askToLogout = () =>
    show({
      title: name || undefined,
      message: t('logout_confirmation_message'),
      buttonList: [
        {title: t('cancel'), onPress: dismiss, id: logoutCancelBtn},
        {title: t('logout'), onPress: logout, id: logoutBtn},
      ],
      id: {containerId: logoutPopup},
    })

  return (
    <Touchable
      role="button"
      aria-label={t(isLoggedIn ? 'account' : 'login')}
      hitSlop={8}
      style={style}
      onPress={isLoggedIn ? askToLogout : () => navigation.navigate(ROUTES.LOGIN_STACK_NAVIGATOR)}
    >
      <IconConsumer name={isLoggedIn ? Icon.PeopleCircleFilledV2 : Icon.PeopleCircleV2} style={{fontSize: 32, color: colors.zv_black}} />
    </Touchable>
  )
})
