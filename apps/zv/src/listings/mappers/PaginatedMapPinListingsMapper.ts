/*
 * Makes the short records behind map pins, from answers of either service. Each has its own pair
 * of methods, one for the page and one for a listing, and both pairs give the same kind of page.
 * The fields are picked one by one, so whatever isn't named here is missing from a pin's record.
 */
import {entryOf, type ListingAnswer, type SearchAnswer} from '@/core/listing/ListingAnswer'
import {priceTextOf} from '@/core/listing/prices'
import {unitTypesOf} from '@/core/listing/unitTypes'
import {withoutNulls} from '@/core/listing/withoutNulls'
import {SubTypeCodes} from '@/core/market-data/codes'
import {readEach} from '@/core/report/readEach'
import {appLanguage} from '@/platform/app-language'
import type {ListingRecord, PaginatedListings} from '../ListingRecord'
import {extractUnitTypes} from './extractUnitTypes'
import type {V1Listing, V1SearchAnswer} from './V1Listing'
import {checkWhole} from './v5ToListing'

/** Turns listings into the little that a pin on the map shows. */
export class PaginatedMapPinListingsMapper {
  map({listings = [], total = 0, totalPages = 0, page = 1}: V1SearchAnswer): PaginatedListings {
    return {totalPages, totalItems: total, items: readEach(listings, listing => this.toListing(listing)), page}
  }

  /**
   * Nulls are taken out before mapping, so whoever calls v5ToListing directly has to do that
   * first.
   */
  v5Map({listings = [], total = 0, totalPages = 0, page = 1}: SearchAnswer): PaginatedListings {
    return {totalPages, totalItems: total, items: readEach(listings, listing => this.v5ToListing(withoutNulls(listing))), page}
  }

  /**
   * A missing amount gives an empty rawPrice here, where the mapper for lists leaves it undefined.
   * The price object itself has to be there.
   */
  toListing(listing: V1Listing): ListingRecord {
    const {id, price, property, location, _user, subTypeCode} = listing
    const unitTypes = extractUnitTypes(listing)
    return {
      id,
      unitTypes,
      isDeveloperProject: subTypeCode === SubTypeCodes.Project && unitTypes.length > 0,
      isShortListed: _user?.shortlisted ?? false,
      rawPrice: String(price.value ?? ''),
      prettyPrice: priceTextOf(price.pretty, price.type?.pretty),
      isNewLaunch: property?.newProject ?? false,
      isMaskedLocation: location?.maskLocation ?? false,
    }
  }

  v5ToListing(listing: ListingAnswer): ListingRecord {
    // Its result is not used, so it can hold back a listing only by throwing. It therefore runs
    // before any field is read.
    checkWhole(listing)
    const {id, price, project, location, listingType, unitTypes} = listing
    // Unit types are worded in the language of this moment, so a later change of language needs a
    // new mapping. isShortListed is not set.
    return {
      id,
      unitTypes: unitTypesOf(unitTypes, appLanguage.current),
      // On the map a project without types of home is one, too.
      isDeveloperProject: listingType?.subTypeCode === SubTypeCodes.Project,
      rawPrice: String(price?.min ?? ''),
      prettyPrice: priceTextOf(price?.formatted, price?.type?.text),
      isNewLaunch: entryOf(project)?.newProject ?? false,
      isMaskedLocation: location?.address?.maskLocation,
    }
  }
}
