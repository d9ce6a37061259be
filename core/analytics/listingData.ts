/*
 * Turns a listing, its project and what the search said of it into the flat record that events
 * carry. Location levels are looked up by name, empty facts are left out, and two product fields
 * are worked out from the flags of the listing and the search result. One of them lists every
 * product that applies, in a way that depends on the brand; the other is a single code, or null
 * when no one code fits.
 */
import {type Brand, brandOf} from '@/core/config/BuildProfile'
import type {ListingEntity, LocationLevel} from '@/core/storage/in-memory/tables/ListingEntity'
import type {ProjectEntity} from '@/core/storage/in-memory/tables/ProjectEntity'
import {buildConfig} from '@/platform/build-config'
import {type Fields, putNonNull} from './putNonNull'

/** What the search result said of the listing. */
export interface ListingSearchInfo {
  isHeroVideoProjectListing?: boolean
  faInfoCode?: string
  isPromoted?: boolean
  promotedType?: string | null
}

export interface ListingSubject {
  listing?: ListingEntity
  project?: Pick<ProjectEntity, 'greenScore'>
  listingSearchInfo?: ListingSearchInfo
}

/** The facts of a listing as events carry them. */
export function listingDataOf({listing, project, listingSearchInfo = {}}: ListingSubject) {
  if (!listing) return undefined
  const {projectMetaDataByType: meta, locationLevels} = listing
  // The first name is preferred and the second stands in for it, so a listing with only a city
  // level reports that city as its district.
  const area = levelOf(locationLevels, 'area', 'township')
  const district = levelOf(locationLevels, 'district', 'city')
  const region = levelOf(locationLevels, 'region', 'state')
  const {greenScore} = project ?? {}
  // Only null and undefined are dropped: false and 0 are still sent. A rented room has '-1' as its
  // bedrooms, whatever number the listing holds.
  const known = putNonNull({} as Fields, {
    area: area?.id,
    areaName: area?.value,
    district: district?.id,
    districtName: district?.value,
    region: region?.id,
    regionName: region?.value,
    bathroom: listing.unitDetailsBathroomsValue,
    bedroom: listing.isRent && listing.unitDetailsRentalTypeCode === 'ROOM' ? '-1' : listing.unitDetailsBedroomsValue,
    floorArea: listing.unitDetailsFloorSizeValue,
    greenscore: greenScore?.greenScore && `${greenScore.greenScore} | ${greenScore.greenScoreDesc}`,
    intentType: listing.listingTypeCode,
    isNewProject: meta?.newProject ?? false,
    isPremiumListing: listing.offeringsIsPremium,
    isProjectListing: listing.isDeveloperProject,
    isVerified: listing.verificationIsVerified,
    listingId: listing.listingId,
    listingProduct: listingProducts[brandOf(buildConfig.BUILD_PROFILE)](listing, listingSearchInfo),
    listingTitle: listing.listingTitle,
    price: listing.propertyPrice,
    projectId: meta?.projectId,
    propertyType: meta?.property?.subType?.text,
    propertyTypeGroup: meta?.property?.type?.code,
    tenure: meta?.tenure?.code,
  })
  const {isPromoted, promotedType} = listingSearchInfo
  // These two are added after the empty fields are dropped, so they are sent even when null. A
  // promoted type without isPromoted gives a null plOffset.
  return {...known, adProduct: adProductOf(listing, listingSearchInfo), plOffset: (isPromoted && promotedType) || null}
}

/**
 * The order of the names decides, not the order of the levels: an area wins over a township that
 * stands before it.
 */
function levelOf(levels: LocationLevel[] | null | undefined, ...names: string[]) {
  return names.map(name => levels?.find(({levelName}) => levelName === name)).find(Boolean)
}

const adProducts: Partial<Record<string, string>> = {
  hero_video_project_listing: 'HVPL',
  project_listing: 'PL',
  premium_project_listing: 'PPL',
  dsl_type1: 'PDL TYPE 1',
  dsl_type3: 'PDL TYPE 3',
  'developer-premium-feature': 'PLF',
}

/** Two products at once have no code. */
function adProductOf(listing: ListingEntity, {isHeroVideoProjectListing, promotedType}: ListingSearchInfo) {
  const {offeringsIsPremium, offeringsIsPremiumProjectListing} = listing
  // Does not ask whether this is a developer's project, so an ordinary listing without extras also
  // becomes PL.
  const isPlain = !promotedType && !isHeroVideoProjectListing && !offeringsIsPremium && !offeringsIsPremiumProjectListing
  const products = present([
    isHeroVideoProjectListing && 'hero_video_project_listing',
    isPlain && 'project_listing',
    offeringsIsPremium && 'premium_project_listing',
    offeringsIsPremiumProjectListing && 'developer-premium-feature',
    promotedType === 'Type 1' && 'dsl_type1',
    promotedType === 'Type 3' && 'dsl_type3',
  ])
  // One product is its own key. Two join to a text such as "hero_video_project_listing,dsl_type1",
  // which is not in the table and gives null, as does an empty list.
  return adProducts[products?.join() ?? ''] ?? null
}

const tiers: Partial<Record<number, string>> = {3: 'Premium', 2: 'Featured', 1: 'Standard'}

/** What was paid for to have the listing seen. */
const listingProducts: Record<Brand, typeof boostsOf> = {
  zv: boostsOf,
  // A listing without a tier counts as 0, which has no name, so the field is left out.
  kvt: listing => present([tiers[listing.offeringsTier ?? 0]]),
}

function boostsOf(listing: ListingEntity, info: ListingSearchInfo): string[] | undefined {
  const {isHeroVideoProjectListing, faInfoCode, promotedType} = info
  // Ordinary listings are described by their agent's code and their boosts, developers' projects
  // by the kind of project advertisement.
  if (!listing.isDeveloperProject) {
    return present([
      listing.isFeaturedAgent && faInfoCode,
      listing.offeringsIsPromotedListing && 'Promote',
      listing.offeringsIsBoosted && 'Boost',
      listing.offeringsIsTurbo && 'Turbo',
    ])
  }
  // Unlike adProductOf, this keeps every product that applies and does not look at
  // offeringsIsPremium.
  return present([
    isHeroVideoProjectListing && 'hero_video_project_listing',
    listing.offeringsIsPremiumProjectListing && 'developer-premium-feature',
    !isHeroVideoProjectListing && !listing.offeringsIsPremiumProjectListing && !promotedType && 'project_listing',
    promotedType === 'Type 1' && 'dsl_type1',
    promotedType === 'Type 3' && 'dsl_type3',
  ])
}

/**
 * Gives undefined instead of an empty list, so that putNonNull leaves the field out.
 */
function present(candidates: (string | false | undefined)[]): string[] | undefined {
  const products = candidates.filter(candidate => typeof candidate === 'string' && candidate !== '') as string[]
  return products.length ? products : undefined
}
