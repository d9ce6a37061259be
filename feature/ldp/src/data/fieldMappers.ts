import {BuildProfile} from '@/core/config/BuildProfile'
import type {AreaRecord, ListingFeature} from '@/core/storage/app/tables/ListingEntity'
import type {AnswerCode, AnswerPricePerArea, AnswerSize, ListingAnswer} from './ListingAnswer'

/** 0 for a listing without a price. */
export const getPriceFromListing = (value: unknown): number => Number(value) || 0

interface Offer {
  priceMin?: number | string | null
  isRent?: boolean
  isAuction?: boolean
  isCommercial?: boolean
}

export function getAffordabilityIsAvailable({priceMin, isRent, isAuction, isCommercial}: Offer, buildProfile: BuildProfile): boolean {
  if (buildProfile === BuildProfile.Thailand || buildProfile === BuildProfile.Kelmora) return false
  return getPriceFromListing(priceMin) !== 0 && !isRent && !isAuction && !isCommercial
}

/** In seconds; only homes for rent have one. */
export function getAvailabilityTimestamp({listingType, dates}: ListingAnswer): number | undefined {
  return listingType?.code === 'RENT' ? dates?.available?.timestamp : undefined
}

const featureList = (list: AnswerCode[]): ListingFeature[] =>
  list
    .map(({code = '', description = ''}) => ({code, description: description.charAt(0).toUpperCase() + description.slice(1).toLowerCase()}))
    .sort((a, b) => a.description.localeCompare(b.description))

/** Features of the unit; the units of a developer's project differ. */
export function mapAmenities(features: AnswerCode[] | undefined, isDeveloperProject: boolean): ListingFeature[] {
  return isDeveloperProject ? [] : featureList((features ?? []).filter(({code}) => code))
}

export const mapProjectFacilities = (facilities: AnswerCode[] = []): ListingFeature[] => featureList(facilities)

/** Sizes by unit of measure, each with its price per unit. */
export function mapAreaDimension(sizes?: AnswerSize[], pricesPerArea?: AnswerPricePerArea[]): Record<string, AreaRecord> | undefined {
  if (!sizes || !pricesPerArea) return undefined
  const areas = sizes.flatMap(({uom, value, formatted}) => {
    if (!uom) return []
    const price = pricesPerArea.find(entry => entry.uom === uom)
    const area = typeof value === 'object' ? value.value : value
    return [[uom, {area, prettyArea: formatted, pricePerArea: price?.min, prettyPricePerArea: price?.text} as AreaRecord] as const]
  })
  return areas.length ? Object.fromEntries(areas) : undefined
}

type Level = 'region' | 'district' | 'area'

const malaysianLevels = {'300': 'region', '600': 'district', '700': 'area'} as const

/** What each market's location codes stand for. */
const levelNames: Record<BuildProfile, Partial<Record<string, Level>>> = {
  sg: {'200': 'region', '500': 'district'},
  my: malaysianLevels,
  kvt: malaysianLevels,
  th: {'300': 'region', '500': 'district', '600': 'area'},
}

type Levels = NonNullable<ListingAnswer['location']>['levels']

export function mapLocationLevels(levels: Levels = [], buildProfile: BuildProfile) {
  const named = levels.flatMap(({level, id, value}) => {
    const levelName = levelNames[buildProfile][level]
    return levelName ? {levelName, id, value} : []
  })
  const at = (name: Level) => named.find(({levelName}) => levelName === name)
  const [region, district, area] = [at('region'), at('district'), at('area')]
  return {
    locationLevels: named,
    regionCode: region?.id,
    regionText: region?.value,
    districtCode: district?.id,
    districtText: district?.value,
    areaCode: area?.id,
    areaText: area?.value,
  }
}

const bedroomCodes = {bedroomsCountRoomRental: -1, bedroomsCountStudio: -1} as const
const malaysianBedroomCodes = {bedroomsCountRoomRental: null, bedroomsCountStudio: -1} as const

const insightBedrooms = {
  sg: bedroomCodes,
  th: {...bedroomCodes, bedroomsCountStudio: 0},
  my: malaysianBedroomCodes,
  kvt: malaysianBedroomCodes,
} satisfies Record<BuildProfile, object>

/** Bedroom counts by which price insights and past transactions know a room for rent and a studio. Listings have counts of their own. */
export const getBedroomsConfig = (buildProfile: BuildProfile) => insightBedrooms[buildProfile]
