/*
 * Flattens the unit types of older and newer answers into one record shape, so that later code
 * needn't know which service answered. Both extractors drop inactive units first and leave the
 * order of the rest as it was; an absent list gives an empty one. isDeveloperProject builds on
 * such a result, since it counts what is left.
 */
import {StatusCode, SubTypeCodes} from '@/core/market-data/codes'
import {buildConfig} from '@/platform/build-config'
import type {CodedEntry, UnitTypeRecord} from '../ListingRecord'
import type {V1Listing} from './V1Listing'
import type {V5Listing} from './V5Listing'

// A developer's project is sold by types of unit. Only those on offer are kept.

export function extractUnitTypes({unitTypes}: Pick<V1Listing, 'unitTypes'>): UnitTypeRecord[] {
  return (unitTypes ?? []).filter(isActive).map(unit => ({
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
}

export function v5ExtractUnitTypes({unitTypes}: Pick<V5Listing, 'unitTypes'>): UnitTypeRecord[] {
  return (unitTypes ?? []).filter(isActive).map(unit => {
    // Both floor areas come from the same first entry that isn't null, so they belong together.
    const area = unit.dimensions?.floor?.find(Boolean)
    // The property type falls back from subtype to type, for code and text separately.
    return {
      id: unit.id,
      unitTypeId: unit.unitTypeId,
      localizedHeadline: unit.headlines[buildConfig.LOCALE],
      name: unit.name,
      priceType: unit.priceType?.code,
      priceTypeText: unit.priceType?.text,
      minPrice: unit.minPrice?.text,
      minRawPrice: unit.minPrice?.value,
      maxPrice: unit.maxPrice?.text,
      bedroom: unit.configuration?.bedrooms?.value,
      bathroom: unit.configuration?.bathrooms?.value,
      minFloorArea: area?.min?.formatted,
      maxFloorArea: area?.max?.formatted,
      minPricePerArea: firstText(unit.minPricePerArea),
      maxPricePerArea: firstText(unit.maxPricePerArea),
      amenities: withCode(unit.features),
      propertyTypeCode: unit.property?.subType?.code ?? unit.property?.type?.code,
      propertyTypeText: unit.property?.subType?.text ?? unit.property?.type?.text,
    }
  })
}

/**
 * A project whose units have all been dropped as inactive has an empty list here and doesn't count
 * as one.
 */
export function isDeveloperProject(subTypeCode: string | null | undefined, unitTypes: UnitTypeRecord[]) {
  return subTypeCode === SubTypeCodes.Project && unitTypes.length > 0
}

/** The entries of a list of amenities or facilities that can be named. */
export function withCode(list?: {code?: string; description?: string}[] | null): CodedEntry[] {
  // An empty code is dropped like a missing one; a missing description is no hindrance.
  return (list ?? []).filter((entry): entry is CodedEntry => Boolean(entry.code))
}

function isActive({statusCode}: {statusCode?: string}) {
  // A unit without a status is not active.
  return statusCode === StatusCode.Act
}

function firstText(list?: ({text?: string} | null)[]) {
  // Looks only at the first entry that isn't null: if that one has no text, later ones aren't
  // tried.
  return list?.find(Boolean)?.text
}
