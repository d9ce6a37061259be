/*
 * Shows the picture of the lister beside a sentence that names them and, when there is a listing,
 * the home as well.
 */
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ListerImage} from '@zv/listing-card/lister/ListerImage'
import type {Agent} from '@zv/listings/agents/Agent'
import type {ListingRecord} from '@zv/listings/ListingRecord'

const AGENT_IMAGE_SIZE = 48

/** Whom the form goes to, and about which home. */
export function Recipient({listing, agent}: {listing?: ListingRecord; agent?: Agent}) {
  const {t} = useLocale()
  const {coverImage, listingTitle} = useAutomationTest().sendEnquiryScreen
  // Either one is enough to go on; with neither there is nobody to name and the row is left out.
  if (!listing && !agent) return null
  // An empty name counts as none here, which ?? would not do, so the agent's own name can still
  // step in.
  const name = listing?.agent?.name || agent?.agentName || ''
  // A listing decides this alone, and the agent's flag counts only without one. Wide pictures are
  // 4:3, the others square.
  const isWide = listing ? listing.isCorporateListing || listing.isDeveloperProject : agent?.isCorporateAgent
  return (
    <View style={styles.row}>
      <ListerImage
        listing={listing}
        agent={listing ? undefined : agent}
        id={{cta: coverImage}}
        size={AGENT_IMAGE_SIZE}
        aspectRatio={isWide ? 4 / 3 : 1}
        withAgentAccountRule
        withShadow={false}
      />
      <Text typography="body/s" style={styles.text} {...injectViewId(listingTitle)}>
        {listing
          ? t('enquiry_section_description', {name, property: listing.localizedTitle ?? ''})
          : t('enquiry_section_agent_description_without_intent', {name})}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  text: {flex: 1},
})
