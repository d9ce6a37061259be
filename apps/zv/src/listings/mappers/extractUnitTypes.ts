/*
 * Flattens the unit types of a listing into records for display: those that `isOnOffer` refuses go
 * first, then codes, texts and prices are lifted out of their nested objects, and `plainTexts`
 * treats the finished records last. Null or missing `unitTypes` gives an empty list.
 */
import type {UnitTypeRecord} from '@/core/listing/ListingFacts'
import {plainTexts} from '@/core/listing/plainTexts'
import {firstText, isOnOffer, withCode} from '@/core/listing/unitTypes'
import type {V1Listing} from './V1Listing'

/** The types of home on offer in a developer's project. */
export function extractUnitTypes({unitTypes}: Pick<V1Listing, 'unitTypes'>): UnitTypeRecord[] {
  const types = (unitTypes ?? []).filter(isOnOffer).map(unit => ({
    id: unit.id,
    unitTypeId: unit.unitTypeId,
    localizedHeadline: unit.localizedHeadline,
    name: unit.name,
    priceType: unit.priceType?.code,
    priceTypeText: unit.priceType?.description,
    minPrice: unit.minPrice?.text,
    minRawPrice: unit.minPrice?.value,
    maxPrice: unit.maxPrice?.text,
    bedroom: unit.bedroom,
    bathroom: unit.bathroom,
    minFloorArea: firstText(unit.minFloorArea),
    maxFloorArea: firstText(unit.maxFloorArea),
    minPricePerArea: firstText(unit.minPricePerArea),
    maxPricePerArea: firstText(unit.maxPricePerArea),
    amenities: withCode(unit.amenities),
    propertyTypeCode: unit.propertyType?.code,
    propertyTypeText: unit.propertyType?.description,
  }))
  // The arrow passes the record alone; given to `map` directly, `plainTexts` would also receive
  // the index and the list.
  return types.map(type => plainTexts(type))
}
