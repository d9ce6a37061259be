import {View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {Divider} from '@/design-system/divider/Divider'
import {getListingProducts} from '@zv/analytics/mapping/getListingProducts'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {ContactInfo, type ContactInfoProps} from './ContactInfo'
import {ListerInfo, type ListerInfoProps} from './ListerInfo'

type ListerTestIds = Partial<Record<'agentProfilePhoto' | 'agentProfileCta' | 'listingHeadline' | 'agentName', string>>

export interface ListedByProps
  extends Omit<ContactInfoProps, 'listingTestIds'>, Omit<ListerInfoProps, 'id' | 'listing' | 'withProfileImage' | 'onPress'> {
  id?: string
  listingTestIds?: ListerTestIds & ContactInfoProps['listingTestIds']
  /** A listing that somebody pays for may show its lister's picture and how to reach them. */
  showAdContent?: boolean
  /** Opens the lister's profile. Without it the name is plain text. */
  onAgentPress?: (listing: ListingRecord) => void
}

/** Says at the foot of a card who offers the home, and how to reach them. */
export function ListedBy({
  id,
  listingTestIds,
  listing,
  showAdContent,
  onAgentPress,
  withCrown,
  isHighLoadPriority,
  toggleVerifiedAgentModal,
  showVerifiedAgentIntroductionWidget,
  updateVAIntroductionWidgetVisibility,
  ...contact
}: ListedByProps) {
  const hasAdContent = Boolean(showAdContent && getListingProducts(listing))
  return (
    <View {...injectGroupId(id)}>
      <Divider />
      <ListerInfo
        id={{
          profileImageId: listingTestIds?.agentProfilePhoto,
          profileCta: listingTestIds?.agentProfileCta,
          listingHeadlineId: listingTestIds?.listingHeadline,
          agentNameId: listingTestIds?.agentName,
        }}
        listing={listing}
        withProfileImage={hasAdContent}
        withCrown={withCrown}
        isHighLoadPriority={isHighLoadPriority}
        onPress={onAgentPress}
        toggleVerifiedAgentModal={toggleVerifiedAgentModal}
        showVerifiedAgentIntroductionWidget={showVerifiedAgentIntroductionWidget}
        updateVAIntroductionWidgetVisibility={updateVAIntroductionWidgetVisibility}
      />
      {hasAdContent && !listing.isDeveloperProject ? <ContactInfo {...contact} listing={listing} listingTestIds={listingTestIds} /> : null}
    </View>
  )
}
