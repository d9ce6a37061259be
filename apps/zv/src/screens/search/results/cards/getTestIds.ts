import type {ResultCardProps} from './ResultCardProps'

/** Automation ids of a card's parts. */
export const getTestIds = (listingTestIds: ResultCardProps['listingTestIds'], imageId?: string) => ({
  listingBannerTestIds: {
    profileImageId: listingTestIds?.agentProfilePhoto,
    profileCta: listingTestIds?.agentProfileCta,
    agentNameId: listingTestIds?.agentName,
  },
  listingImageTestIds: {image: imageId, videoOverlay: listingTestIds?.videoOverlay},
})
