import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Load} from '@/core/loading/Load'
import {Button} from '@/design-system/button/Button'
import {MarkedText} from '@/design-system/text/MarkedText'
import {Text} from '@/design-system/text/Text'
import {contactMembers} from '@zv/actions/contact/contactMembers'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Banner} from '@zv/kit/display/banner/Banner'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {accountTexts} from '../texts/accountTexts'

export async function loadEnquiryPreferencesScreen() {
  await accountTexts.load()
  return EnquiryPreferencesScreen
}

const currentPage = 'EnquiryPreference'

/** Takes back the consent to hand one's details on. */
const EnquiryPreferencesScreen = observer(function EnquiryPreferencesScreen({
  navigation,
}: Pick<ScreenProps<'ENQUIRY_PREFERENCES_SCREEN'>, 'navigation'>) {
  const {t} = useLocale()
  const {enquiriesRepository} = useStore(contactMembers)
  const {enquiryPreferencesScreen: ids} = useAutomationTest()
  const {trackRevokePermissions} = useAnalytics()
  const [revoking] = useState(() => new Load(() => enquiriesRepository.revokeEnquiriesConsent()))
  const [isExplained, explain] = useState(false)
  const isRevoked = revoking.result.status === 'success'

  function revoke() {
    trackRevokePermissions({currentPage})
    void revoking.start()
  }

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {isRevoked && <Banner theme="green" title={t('enquire_revoke_action_success_message')} id={ids.statusText} />}
      {revoking.failure && (
        <Banner title={t(revoking.failure === 'offline' ? 'no_network_description' : 'revoke_failed')} id={ids.statusText} />
      )}
      <Text role="heading" aria-level={2} typography="label/l">
        {t('enquiry_preferences_title')}
      </Text>
      <MarkedText
        typography="body/s"
        color="text/active/secondary"
        onLinkPress={() => navigation.navigate(ROUTES.MY_ENQUIRIES_SCREEN, {originPage: currentPage})}
        linkProps={[injectViewId(ids.toMyEnquiriesText)]}
      >
        {t('enquiry_preferences_description')}
      </MarkedText>
      <Button disabled={isRevoked} loading={revoking.isLoading} onPress={revoke} {...injectViewId(ids.revokePermissions)}>
        <Button.Text>{t('revoke_permission')}</Button.Text>
      </Button>
      {isExplained ? (
        <Text typography="body/s" color="text/active/secondary" {...injectViewId(ids.revokeStatusText)}>
          {t('enquiry_revoke_action_message')}
        </Text>
      ) : (
        <Button type="tertiary" onPress={() => explain(true)} {...injectViewId(ids.whatHappensText)}>
          <Button.Text>{t('enquiry_revoke_action_description')}</Button.Text>
        </Button>
      )}
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {padding: 16, gap: 24},
})
