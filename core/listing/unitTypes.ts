import {StatusCode} from '@/core/market-data/codes'
import type {AnswerCode, AnswerUnitType} from './ListingAnswer'
import type {CodedEntry, UnitTypeRecord} from './ListingFacts'
import {plainTexts} from './plainTexts'

/** A developer's project is sold by types of home. Only those on offer are kept. */
export function unitTypesOf(unitTypes: AnswerUnitType[] | null | undefined, language: string): UnitTypeRecord[] {
  return (unitTypes ?? []).filter(isOnOffer).map(unit => {
    const {configuration, priceType, minPrice, maxPrice, property} = unit
    const area = unit.dimensions?.floor?.find(Boolean)
    const type = property?.subType ?? property?.type
    return plainTexts({
      id: unit.id!,
      unitTypeId: unit.unitTypeId!,
      localizedHeadline: unit.headlines?.[language],
      name: unit.name,
      priceType: priceType?.code,
      priceTypeText: priceType?.text,
      minPrice: minPrice?.text,
      minRawPrice: minPrice?.value,
      maxPrice: maxPrice?.text,
      bedroom: configuration?.bedrooms?.value,
      bathroom: configuration?.bathrooms?.value,
      minFloorArea: area?.min?.formatted,
      maxFloorArea: area?.max?.formatted,
      minPricePerArea: firstText(unit.minPricePerArea),
      maxPricePerArea: firstText(unit.maxPricePerArea),
      amenities: withCode(unit.features),
      propertyTypeCode: type?.code,
      propertyTypeText: type?.text,
    })
  })
}

export const isOnOffer = ({statusCode}: {statusCode?: string}) => statusCode === StatusCode.Act

export const firstText = (list?: ({text?: string} | null)[]) => list?.find(Boolean)?.text

/** The entries of a list of features or facilities that can be named. */
export const withCode = (list?: AnswerCode[] | null) => (list ?? []).filter((entry): entry is CodedEntry => Boolean(entry.code))
