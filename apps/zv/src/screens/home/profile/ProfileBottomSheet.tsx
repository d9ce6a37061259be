/*
 * Lists the account menu for a user or a guest, with a button below it to log out or log in. As an
 * observer it changes from one to the other when the login state does, even while it is open. Menu
 * entries and the login button leave through the same function, whereas logging out first asks in
 * a dialog and leaves the sheet as it is.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Button} from '@/design-system/button/Button'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useAlertDialog} from '@zv/base/hooks/useAlertDialog'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Menu} from '@zv/kit/layouts/menu/Menu'
import {VandraBottomModalWrapper} from '@zv/kit/overlays/bottom-sheet/VandraBottomModalWrapper'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {getAnonymousProfileOptions, getProfileNavigationOptions} from './profileOptions'

/** What the user can do about their account, and the way into the login and out again. */
export const ProfileBottomSheet = observer(function ProfileBottomSheet({isVisible, onClose}: {isVisible: boolean; onClose: () => void}) {
  const {t} = useLocale()
  const {authModel} = useStore()
  const {isLoggedIn, name, country} = authModel
  const {trackClickEvent, trackDisidentify} = useAnalytics()
  const alert = useAlertDialog()
  const {loginScreen, homeScreen} = useAutomationTest()
  const ids = homeScreen.profileOptions
  const navigation = useNavigation<AppNavigation>()

  // The route's key doubles as the entry's code, so a press can be turned into a route without
  // another lookup table. Titles are translated on each render and follow the language.
  const items = (isLoggedIn ? getProfileNavigationOptions() : getAnonymousProfileOptions()).map(
    ({titleStrId, svgIcon, navigationRoute, id}) => ({code: navigationRoute, description: t(titleStrId), svgIcon, id: ids[id]}),
  )

  // The login route is added to the type because it belongs to the button and is not among the
  // menu's entries.
  function open(route: (typeof items)[number]['code'] | 'LOGIN_STACK_NAVIGATOR') {
    if (route === 'HOME_VALUE_TOOL_SCREEN') trackClickEvent({currentPage: 'Profile', label: 'HomeOwner'})
    // Closes first, so that the sheet does not stay open over the screen it leads to.
    onClose()
    navigation.navigate(ROUTES[route])
  }

  // The dialog stays until the logout is done; if that rejects, neither the dismissal nor the
  // tracking runs. The country is the one read when this function was rendered, so it does not
  // depend on what the model holds after the logout.
  async function logout() {
    await authModel.logout()
    alert.dismiss()
    trackDisidentify({country, memberType: 'Guest'})
  }

  const askToLogout = () =>
    alert.show({
      message: t('logout_confirmation_message'),
      buttonList: [
        {title: t('cancel'), onPress: alert.dismiss, id: loginScreen.logoutCancelBtn},
        {title: t('logout'), onPress: logout, id: loginScreen.logoutBtn},
      ],
      id: {containerId: loginScreen.logoutPopup},
    })

  // An empty name falls back to the general account title, which is also what guests see.
  return (
    <VandraBottomModalWrapper isVisible={isVisible} title={name || t('account')} onClosePress={onClose}>
      <View style={{marginTop: -8, marginBottom: 16, marginHorizontal: -16}}>
        <Menu items={items} onPress={({code}) => open(code)} />
      </View>
      {isLoggedIn ? (
        <Button type="secondary" onPress={askToLogout} {...injectViewId(ids.logout)}>
          <Button.Text>{t('logout')}</Button.Text>
        </Button>
      ) : (
        <Button onPress={() => open('LOGIN_STACK_NAVIGATOR')} {...injectViewId(ids.login)}>
          <Button.Text>{t('login')}</Button.Text>
        </Button>
      )}
    </VandraBottomModalWrapper>
  )
})
