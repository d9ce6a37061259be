/*
 * Holds the GraphQL fragments that listings are asked for with. A fragment names in `uses` those
 * that it spreads, as GraphQL needs the definition of each in the same document. A field that
 * isn't named doesn't come back: of a great deal only the tag is asked for here, not its dates or
 * types.
 */
import type {Fragment} from '@kvt/base/graphql'

/**
 * Spread for covers, photos, floor plans, logos and listers' portraits, so a field added here is
 * asked for in all of those.
 */
export const mediaFields: Fragment = {text: 'fragment mediaFields on Media { url urlTemplate thumbnailUrl }'}

/** All that a card shows, and what its events tell: a `Listing`. */
export const searchResultsListingFields: Fragment = {
  uses: [mediaFields],
  text: `fragment searchResultsListingFields on Listing {
  id channels kind locationTitle title formattedTitle { actual preview } subtitle shareLink tier isPremiumPlus updatedAt
  propertyType featureDescription
  prices { type currency label symbol min max }
  cover { ...mediaFields } medias { ...mediaFields } youtubeIds floorPlanImages { ...mediaFields }
  address { formattedAddress lat lng hideMarker locality }
  attributes {
    floors furnishing bedroom bathroom carPark landArea builtUp unitType sizeUnit minimumPricePerSizeUnit maximumPricePerSizeUnit
    totalUnits completionDate pricePSF pricePerSizeUnitBuiltUp pricePerSizeUnitLandArea sizeUnitLandArea image360 image360s { roomType url }
    threeDUrl auctionDate minimumStay tenure facingDirection projectStage
  }
  organisations { id name logo { ...mediaFields } color displayName }
  listers { id type name license image { ...mediaFields } contact { phones { number label via } } }
  rates { builtUp landArea layout sizeUnit price { min max type } }
  transacted multilanguagePlace { enGB { level1 level2 level3 } } logo { ...mediaFields } greatDeal { dealTag } isLiveTourAvailable
  lcv3Fields { rentalType roomType maxTenants tenantGender }
}`,
}
