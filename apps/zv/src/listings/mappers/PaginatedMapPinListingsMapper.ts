import {SubTypeCodes} from '@/core/market-data/codes'
import type {ListingRecord, PaginatedListings} from '../ListingRecord'
import {extractPrettyPrice} from './listingFacts'
import {extractUnitTypes, isDeveloperProject, v5ExtractUnitTypes} from './unitTypes'
import type {V1Listing, V1SearchAnswer} from './V1Listing'
import type {V5Listing, V5SearchAnswer} from './V5Listing'

/** Turns listings into the little that a pin on the map shows. */
export class PaginatedMapPinListingsMapper {
  map({listings = [], total = 0, totalPages = 0, page = 1}: V1SearchAnswer): PaginatedListings {
    return {totalPages, totalItems: total, items: listings.map(listing => this.toListing(listing)), page}
  }

  v5Map({listings = [], total = 0, totalPages = 0, page = 1}: V5SearchAnswer): PaginatedListings {
    return {totalPages, totalItems: total, items: listings.map(listing => this.v5ToListing(listing)), page}
  }

  toListing(listing: V1Listing): ListingRecord {
    const {id, price, property, location, _user} = listing
    const unitTypes = extractUnitTypes(listing)
    return {
      id,
      unitTypes,
      isDeveloperProject: isDeveloperProject(listing.subTypeCode, unitTypes),
      isShortListed: _user?.shortlisted ?? false,
      rawPrice: String(price.value ?? ''),
      prettyPrice: extractPrettyPrice(price.pretty, price.type?.pretty),
      isNewLaunch: property?.newProject ?? false,
      isMaskedLocation: location?.maskLocation ?? false,
    }
  }

  v5ToListing(listing: V5Listing): ListingRecord {
    const {id, price, project, location, listingType} = listing
    return {
      id,
      unitTypes: v5ExtractUnitTypes(listing),
      isDeveloperProject: listingType.subTypeCode === SubTypeCodes.Project,
      rawPrice: String(price.min ?? ''),
      prettyPrice: extractPrettyPrice(price.formatted, price.type?.text),
      isNewLaunch: project.metaByType[project.type]?.newProject ?? false,
      isMaskedLocation: location.address.maskLocation,
    }
  }
}
