/*
 * Turns raw values of an answer into what a listing's row stores: prices into numbers, coded
 * features into sorted and evenly written lists, and an offer into a yes or no on affordability.
 */
import type {BuildProfile} from '@/core/config/BuildProfile'
import type {AnswerCode} from '@/core/listing/ListingAnswer'
import type {ListingFeature} from '@/core/storage/in-memory/tables/ListingEntity'
import {pageParts} from '../state/pageParts'

/** 0 for a listing without a price. */
export const getPriceFromListing = (value: unknown): number => Number(value) || 0

interface Offer {
  priceMin?: number | string | null
  isRent?: boolean
  isAuction?: boolean
  isCommercial?: boolean
}

export function getAffordabilityIsAvailable({priceMin, isRent, isAuction, isCommercial}: Offer, buildProfile: BuildProfile): boolean {
  if (!pageParts[buildProfile].hasAffordability) return false
  // A price of '0', null or 'on request' comes out as 0 and rules the offer out. A flag that is
  // undefined counts as no.
  return getPriceFromListing(priceMin) !== 0 && !isRent && !isAuction && !isCommercial
}

/**
 * Sorting works on the new array that map makes, so the answer's own list keeps its order.
 */
const featureList = (list: AnswerCode[]): ListingFeature[] =>
  list
    .map(({code = '', description = ''}) => ({code, description: description.charAt(0).toUpperCase() + description.slice(1).toLowerCase()}))
    .sort((a, b) => a.description.localeCompare(b.description))

/** Features of the unit; the units of a developer's project differ. */
export function mapAmenities(features: AnswerCode[] | undefined, isDeveloperProject: boolean): ListingFeature[] {
  return isDeveloperProject ? [] : featureList((features ?? []).filter(({code}) => code))
}

/**
 * Unlike mapAmenities, this keeps entries without a code and gives them an empty one.
 */
export const mapProjectFacilities = (facilities: AnswerCode[] = []): ListingFeature[] => featureList(facilities)
