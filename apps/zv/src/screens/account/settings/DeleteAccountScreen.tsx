import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Load} from '@/core/loading/Load'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useAlertDialog} from '@zv/base/hooks/useAlertDialog'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {TextField} from '@zv/kit/controls/text/TextField'
import {Banner} from '@zv/kit/display/banner/Banner'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {navigateBackTo} from '@zv/navigation/navigateBackTo'
import {accountTexts} from '../texts/accountTexts'

export async function loadDeleteAccountScreen() {
  await accountTexts.load()
  return DeleteAccountScreen
}

const DeleteAccountScreen = observer(function DeleteAccountScreen() {
  const {t} = useLocale()
  const navigation = useNavigation()
  const {authModel} = useStore()
  const alert = useAlertDialog()
  const {loginScreen: ids} = useAutomationTest()
  const {trackDisidentify} = useAnalytics()
  const [deleting] = useState(
    () =>
      new Load(
        () => authModel.deleteAccount(),
        () => void leave(),
      ),
  )

  async function leave() {
    await authModel.logout()
    trackDisidentify({country: authModel.country, memberType: 'Guest'})
    Toast.show({props: {message: t('delete_account_success')}})
    navigateBackTo('HOME')
  }

  async function remove() {
    await deleting.start()
    // Whoever has left the page reads nothing there.
    if (deleting.failure && !navigation.isFocused()) Toast.show({type: 'alert', props: {color: 'red', title: t('delete_account_failed')}})
  }

  const ask = () =>
    alert.show({
      message: t('delete_account_confirmation'),
      buttonList: [
        {title: t('cancel'), onPress: alert.dismiss},
        {
          title: t('delete'),
          onPress() {
            alert.dismiss()
            void remove()
          },
        },
      ],
    })

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {deleting.failure && <Banner title={t(deleting.failure === 'offline' ? 'no_network_description' : 'delete_account_failed')} />}
      <Text typography="body/m">{t('delete_account_disclaimer')}</Text>
      <Text typography="body/m">{t('delete_account_keeps')}</Text>
      <TextField editable={false} label={t('email_address')} value={authModel.user?.email ?? ''} id={ids.emailTextBox} />
      <Button disabled={!authModel.user?.email} loading={deleting.isLoading} onPress={ask} {...injectViewId(ids.confirmBtn)}>
        <Button.Text>{t('delete_account')}</Button.Text>
      </Button>
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {padding: 16, gap: 24},
})
