/** Automation ids of a card's facts. Each screen with cards has a table of them. */
export type FactTestIds = Partial<
  Record<
    | 'listingRoomType'
    | 'listingMaxTenants'
    | 'listingSqftSize'
    | 'listingBedroomCount'
    | 'listingBathroomCount'
    | 'listingParkingSpaceCount'
    | 'listingPriceText',
    string
  >
>
