import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {MarkedText} from '@/design-system/text/MarkedText'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {ListingRecord} from '@zv/listings/ListingRecord'

interface LeadConsentProps {
  listing?: Pick<ListingRecord, 'isDeveloperProject'>
  onPrivacyPolicyPress: () => void
}

/** Who gets in touch tells the other side who they are. */
export function LeadConsent({listing, onPrivacyPolicyPress}: LeadConsentProps) {
  const {t} = useLocale()
  const {privacyPolicyText} = useAutomationTest().contactAgentActionSheetScreen
  return (
    <View {...injectViewId(privacyPolicyText)}>
      <MarkedText typography="caption/xs" color="text/active/secondary" style={styles.text} onLinkPress={onPrivacyPolicyPress}>
        {t(listing?.isDeveloperProject ? 'lead_consent_developer' : 'lead_consent')}
      </MarkedText>
    </View>
  )
}

const styles = StyleSheet.create({text: {textAlign: 'center'}})
