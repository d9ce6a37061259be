import type {GreatDeal} from './greatDeal'

/** What the service has no word of is null. */
export type Told<Facts> = {[Name in keyof Facts]?: Facts[Name] | null}

export type PriceType = 'sale' | 'rent' | 'new'

export interface Media {
  url: string
  /** With a slot for the word of a size. */
  urlTemplate: string
  thumbnailUrl: string
}

export type Price = Told<{
  type: PriceType
  currency: string
  /** Stands after the amount. */
  label: string
  /** Stands before the amount. */
  symbol: string
  /** No amount is null or 0. */
  min: number
  max: number
}>

export type Phone = Told<{number: string; label: string; via: string}>

export type Lister = {id: string} & Told<{
  type: string
  name: string
  license: string
  image: Media
  contact: Told<{phones: Phone[]}>
}>

export type Organisation = {id: string} & Told<{name: string; displayName: string; logo: Media; color: string}>

export type Rate = Told<{layout: string; builtUp: string; landArea: string; sizeUnit: string; price: Price}>

export type PlaceNames = Told<{level1: string; level2: string; level3: string}>

export type ListingAttributes = Told<{
  bedroom: string
  extraroom: number
  /** The service tells some numbers as such. */
  bathroom: string | number
  carPark: string | number
  floors: string
  furnishing: string
  builtUp: string
  landArea: string
  unitType: string
  sizeUnit: string
  sizeUnitLandArea: string
  minimumPricePerSizeUnit: string
  maximumPricePerSizeUnit: string
  pricePSF: string
  pricePerSizeUnitBuiltUp: string
  pricePerSizeUnitLandArea: string
  totalUnits: number
  completionDate: string
  projectStage: string
  image360: string
  image360s: {roomType: string; url: string}[]
  threeDUrl: string
  auctionDate: string
  minimumStay: string
  tenure: string
  facingDirection: string
  /** Asked for on pages only, as the next ones. */
  hideBuildingName: boolean
  /** The developer's brochure. */
  downloadUrl: string
  /** Of a single room. */
  roomType: string
  maxTenants: string
  tenantGender: string
}>

/** A home, or a developer's project, as every list of the app holds it. */
export type Listing = {id: string} & Told<{
  channels: PriceType[]
  kind: string
  locationTitle: string
  title: string
  formattedTitle: {actual: string; preview: string}
  subtitle: string
  shareLink: string
  tier: number
  isPremiumPlus: boolean
  updatedAt: string
  propertyType: string
  featureDescription: string
  prices: Price[]
  cover: Media
  medias: Media[]
  youtubeIds: string[]
  floorPlanImages: Media[]
  address: Told<{formattedAddress: string; lat: number; lng: number; hideMarker: boolean; locality: string}>
  attributes: ListingAttributes
  organisations: Organisation[]
  listers: Lister[]
  rates: Rate[]
  /** Sold or rented out. */
  transacted: boolean
  multilanguagePlace: {enGB: PlaceNames}
  logo: Media
  greatDeal: GreatDeal
  isLiveTourAvailable: boolean
  lcv3Fields: Told<{rentalType: string; roomType: string; maxTenants: number; tenantGender: string}>
}>
