/*
 * Shows the first few of an agent's highlighted listings, with a button towards all the active
 * ones. The parent supplies the listings and decides what the button does; a press on a card goes
 * through useOpenListing.
 */
import {useAtomValue} from 'jotai'
import {View} from 'react-native'
import {ListingCardRow} from '@/core/listing-card/ListingCardRow'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import {Icon} from '@/design-system/icon/Icon'
import {SparkleStarsOutline} from '@/design-system/icons/SparkleStarsOutline'
import {useVandra} from '@/design-system/theme/useVandra'
import {buildProfileAtom} from '../../state/profileResults'
import {agentText} from '../../texts/agentText'
import {PageSection} from '../../ui/PageSection'
import {useOpenListing} from './useOpenListing'

/**
 * Limits the cards drawn and is also the base for the number on the button.
 */
const MOST = 5

interface HighlightedListingsDetailsProps {
  data: readonly ListingFacts[]
  onViewAllListingPress: () => void
}

/** The homes that the agent puts forward. */
export function HighlightedListingsDetails({data, onViewAllListingPress}: HighlightedListingsDetailsProps) {
  const {spacing} = useVandra()
  const buildProfile = useAtomValue(buildProfileAtom)
  const open = useOpenListing('Agent Profile V2 - Highlighted Listings List View', 'click_highlighted_listing')
  // Highlighted listings left undrawn: 8 give 3, shown as "(3)". With 5 or fewer this is zero or
  // negative, and the button has no number.
  const more = data.length - MOST
  // Comes after the hooks, whose order must not depend on the data.
  if (!data.length) return null
  return (
    <PageSection
      variant="primary"
      title={agentText('highlighted_listings')}
      accessoryLeft={<Icon icon={SparkleStarsOutline} width={22} height={22} />}
      secondaryButton={{label: `${agentText('view_all_active_listings')}${more > 0 ? ` (${more})` : ''}`, onPress: onViewAllListingPress}}
    >
      <View testID="listing-card-list" style={{marginHorizontal: -spacing('x4')}}>
        <ListingCardRow listings={data.slice(0, MOST)} buildProfile={buildProfile} t={agentText} onPress={open} />
      </View>
    </PageSection>
  )
}
