/*
 * Renders a small centred text whose link calls onPrivacyPolicyPress. A listing marked as a
 * developer's project gets the developer wording; any other listing, or none at all, gets the
 * general one.
 */
import {StyleSheet, View} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {MarkedText} from '@/design-system/text/MarkedText'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {ListingRecord} from '@zv/listings/ListingRecord'

interface LeadConsentProps {
  ids: {privacyPolicyText: string; privacyPolicyButton: string}
  /**
   * One flag is enough to choose the wording, so a caller needs no whole listing record here.
   */
  listing?: Pick<ListingRecord, 'isDeveloperProject'>
  onPrivacyPolicyPress: () => void
}

/** Who gets in touch tells the other side who they are. */
export function LeadConsent({ids, listing, onPrivacyPolicyPress}: LeadConsentProps) {
  const {t} = useLocale()
  return (
    <View {...injectGroupId(ids.privacyPolicyText)}>
      <MarkedText
        typography="caption/xs"
        color="text/active/secondary"
        style={styles.text}
        onLinkPress={onPrivacyPolicyPress}
        linkProps={[injectViewId(ids.privacyPolicyButton)]}
      >
        {t(listing?.isDeveloperProject ? 'lead_consent_developer' : 'lead_consent')}
      </MarkedText>
    </View>
  )
}

const styles = StyleSheet.create({text: {textAlign: 'center'}})
