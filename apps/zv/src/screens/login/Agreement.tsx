import {useNavigation} from '@react-navigation/native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import type {TextKey} from '@/core/i18n/older/TextKey'
import {MarkedText} from '@/design-system/text/MarkedText'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'

/** What people agree to by going on. The first link of the text leads to the terms, the second one to the privacy policy. */
export function Agreement({text = 'agreement_description'}: {text?: TextKey}) {
  const {t} = useLocale()
  const navigation = useNavigation()
  const {termsOfServiceLink, privacyPolicyLink} = useAutomationTest().loginScreen
  return (
    <MarkedText
      typography="body/xs"
      color="text/active/secondary"
      style={{marginTop: 'auto', textAlign: 'center'}}
      onLinkPress={index => navigation.navigate(index ? ROUTES.PRIVACY_POLICY_LOGIN : ROUTES.TERMS_OF_SERVICE_LOGIN)}
      linkProps={[injectViewId(termsOfServiceLink), injectViewId(privacyPolicyLink)]}
    >
      {t(text)}
    </MarkedText>
  )
}
