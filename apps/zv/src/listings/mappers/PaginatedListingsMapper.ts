/*
 * Turns answers of the older listings service into the records that the rest of the app works
 * with. A page is mapped listing by listing, and each record is layered: shared short fields
 * first, then what can be copied, then land facts, then the values worked out here. Later layers
 * win, so their order matters. The agent is gathered from three parts of the answer.
 */
import {landOf} from '@/core/listing/kind'
import {isCorporate, isDeveloper, isVerifiedAgent} from '@/core/listing/lister'
import type {AgentRecord} from '@/core/listing/ListingFacts'
import {plainTexts} from '@/core/listing/plainTexts'
import {dearest, priceTextOf} from '@/core/listing/prices'
import {readShortListing} from '@/core/listing/readShortListing'
import {stationsOf} from '@/core/listing/stations'
import {withoutNulls} from '@/core/listing/withoutNulls'
import {SubTypeCodes} from '@/core/market-data/codes'
import {readEach} from '@/core/report/readEach'
import {unescapeHtml} from '@/core/text/masking'
import {buildConfig} from '@/platform/build-config'
import type {ListingRecord, PaginatedListings} from '../ListingRecord'
import {extractSizes} from './extractSizes'
import {extractUnitTypes} from './extractUnitTypes'
import type {V1Listing, V1SearchAnswer} from './V1Listing'
import {extractCoverImageUrl, extractProjectListingMedia} from './v1Media'

/** Turns answers of the older listings service into listing records. */
export class PaginatedListingsMapper {
  /**
   * A missing list gives an empty page, numbered 1 and with totals of zero.
   */
  map({listings = [], total = 0, totalPages = 0, page = 1}: V1SearchAnswer): PaginatedListings {
    return {totalPages, totalItems: total, items: readEach(listings, listing => this.toListing(listing)), page}
  }

  toListing(listing: V1Listing): ListingRecord {
    // Parts shaped by the service are taken out by name, even if unused, so that rest doesn't
    // carry them into the record. A new part of that kind has to be named here or below, too. The
    // helpers that get listing itself still see its nulls.
    const {price, pricePerArea, sizes, property, propertyUnit: _unit, location, lcv3Fields: _dates, _user, ...rest} = withoutNulls(listing)
    const {pointOfInterest, agency: _agency, media: _media, ...copied} = rest
    // Reads price without a check, so a listing that has none throws.
    const reference = price.pricePerArea?.reference ?? ''
    const pricesPerArea = pricePerArea?.[reference]
    // A key names its area. The list that is referred to comes first, and may be the only one.
    const lists = Object.entries({[reference]: pricesPerArea, ...pricePerArea})
    // With lists for floorArea and landArea, pricesOf(true) finds the second and pricesOf(false)
    // the first. If several keys fit, the referred one wins, as it stands in front. Keys without a
    // list are passed over.
    const pricesOf = (isLand: boolean) => lists.find(([key, list]) => list && /land/i.test(key) === isLand)?.[1]
    const unitTypes = extractUnitTypes(listing)
    const agent = extractAgent(listing)
    // A price of 0 is kept as '0', and only a missing one leaves rawPrice undefined. Sizes fall
    // back to the listing's own floorArea and landArea when the answer has no such entry under
    // sizes. A project without unit types doesn't count as a developer's project.
    return {
      ...readShortListing(listing),
      ...plainTexts({...copied, pricePerArea: dearest((pricesPerArea ?? []).map(({value, text}) => ({min: value, text})))}),
      ...landOf(listing.propertyTypeGroup, listing.propertyTypeCode, buildConfig.COUNTRY),
      unitTypes,
      isDeveloperProject: listing.subTypeCode === SubTypeCodes.Project && unitTypes.length > 0,
      isDeveloperUnitListing: isDeveloper(agent.account),
      isCorporateListing: isCorporate(agent.account),
      isNewLaunch: property?.newProject ?? false,
      isMaskedLocation: location?.maskLocation ?? false,
      isShortListed: _user?.shortlisted ?? false,
      rawPrice: price.value == null ? undefined : String(price.value),
      prettyPrice: priceTextOf(price.pretty, price.type?.pretty),
      priceType: price.type?.pretty,
      currency: price.currency,
      floorArea: sizes?.floorArea ? extractSizes(sizes.floorArea, pricesOf(false)) : listing.floorArea,
      landArea: sizes?.landArea ? extractSizes(sizes.landArea, pricesOf(true)) : listing.landArea,
      mrtStationList: stationsOf(pointOfInterest?.mrt),
      projectListingMedia: extractProjectListingMedia(listing),
      coverImageUrl: extractCoverImageUrl(listing),
      agent,
    }
  }
}

/**
 * Returns a record even if the answer has no agent, with its flags false or undetermined by data,
 * so callers can read agent.account without a check. For logos the first entry that isn't null
 * decides: if it lacks V120, later ones are not tried.
 */
function extractAgent({agent, agency, media}: V1Listing): AgentRecord {
  return {
    id: agent?.id,
    name: agent?.name && unescapeHtml(agent.name),
    mobileNumber: agent?.mobile,
    lineId: agent?.lineId,
    photoUrl: media?.agent,
    agentPhotoUrl: media?.agent,
    agencyId: agency?.id,
    agencyName: agency?.name && unescapeHtml(agency.name),
    agencyLogo: media?.agentLogo?.find(Boolean)?.V120,
    developerLogo: media?.developerLogo?.find(Boolean)?.V120,
    shouldShowAgentProfile: agent?.showProfile ?? false,
    licenseNumber: agent?.licenseNumber,
    alternativeCeaRegistrationNo: agent?.alternativeCeaRegistrationNo,
    ceaLicenseNumber: agency?.ceaLicenseNumber,
    agencyLicenseId: agency?.licenseId,
    badge: agent?.badges?.academy,
    entitlements: agent?.entitlements,
    verified: isVerifiedAgent(agent?.badges?.verification?.code),
    isVerified: agent?.isVerified ?? false,
    account: agent?.account,
  }
}
