import {makeObservable, observableRef} from 'mobx'

export type ListingId = number | string

/**
 * The filters of a search. Every field is absent until it is set, and lists are replaced, never changed in place.
 * Toggles are true or absent: false would count as a filter that is set.
 */
export class CriteriaFields {
  /** A group of the market's property types, "-1" for any, or one of the two all-types groups. */
  property_type?: string = undefined
  /** Types within the group; "-1" stands for any. */
  property_type_code?: string[] = undefined
  market?: string = undefined
  listing_type?: string = undefined
  newProject?: true = undefined
  auctionProperties?: true = undefined
  carPark?: string[] = undefined
  isVerifiedListing?: true = undefined
  isVerifiedAgent?: true = undefined
  isDiversityFriendly?: true = undefined
  mIsMoreOptions?: boolean = undefined
  region_code?: string = undefined
  district_code?: string[] = undefined
  area_code?: string[] = undefined
  include_featured?: boolean = undefined
  check_spotlight?: boolean = undefined
  check_premium?: boolean = undefined
  _includePhotos?: boolean = undefined
  order?: 'asc' | 'desc' = undefined
  /** A sort field, "_" and a direction in words, such as "price_low_to_high". */
  sort?: string = undefined
  furnishing?: string[] = undefined
  minsize?: number = undefined
  maxsize?: number = undefined
  /** An entry may hold several counts joined by ",". */
  baths?: string[] = undefined
  /** Written as baths are; "0" is a studio and "-1" a room. */
  beds?: string[] = undefined
  minBeds?: number = undefined
  maxBeds?: number = undefined
  minBaths?: number = undefined
  tenure?: string[] = undefined
  freetext?: string = undefined
  freetext_placeholder?: string = undefined
  keyword?: string = undefined
  floorLevel?: string[] = undefined
  lease_term?: string[] | string = undefined
  minsize_land?: number = undefined
  maxsize_land?: number = undefined
  minprice?: number = undefined
  maxprice?: number = undefined
  mintop?: number = undefined
  maxtop?: number = undefined
  minPricePerArea?: number = undefined
  maxPricePerArea?: number = undefined
  /** Kilometres around the point of the chosen suggestion. */
  distance?: number | string = undefined
  similar_listing_id?: ListingId = undefined
  property_id?: number | string = undefined
  zone_ids?: string[] = undefined
  sub_zone_ids?: string[] = undefined
  isNewLaunchSearch?: boolean = undefined
  street?: string = undefined
  listingFeatures?: string[] = undefined
  onlyOnZorvani?: string[] = undefined
  listing_posted?: number = undefined
  propertyUnitType?: string = undefined
  agent_id?: number | string = undefined
  listing_id?: ListingId | string[] = undefined
  availability?: string[] = undefined
  distanceToMRT?: number = undefined
  unitFeatures?: string[] = undefined
  projectFeatures?: string[] = undefined
  /** Years, or "completed". */
  completionYear?: string[] = undefined
  filterOrigin?: string = undefined
  roomType?: string[] = undefined
  rentalType?: string = undefined
  maxTenants?: number[] = undefined
  tenantGender?: string[] = undefined
  tenancyConditions?: string[] = undefined
  cookingType?: string[] = undefined

  constructor(source?: Partial<CriteriaFields>) {
    const names = Object.keys(this) as (keyof CriteriaFields)[]
    if (source) for (const name of names) Object.assign(this, {[name]: source[name]})
    const observed = Object.fromEntries(names.map(name => [name, observableRef])) as Record<keyof CriteriaFields, typeof observableRef>
    makeObservable<CriteriaFields>(this, observed)
  }
}
