/*
 * Turns the service's answer about a project into the shapes that the screens use, with one mapper
 * each for the overview, the prices and the location. The overview and the location become
 * undefined when the service reports no success or sends no data, while the prices are an object
 * in any case, with isSuccess and empty defaults. The mappers build new objects and leave the
 * answer as it was. Several exported types are derived from what the mappers return, so a change
 * to a mapper reaches the screens through them.
 */
import type {TrainLine} from '@/core/listing/ListingFacts'
import type {Poi} from '@/core/places/Poi'
import {unescapeHtml} from '@/core/text/masking'
import {projectUrl} from './projectUrl'

/** A home on offer or one that was sold or let. */
export interface PricedHome {
  price?: number | null
  psf?: number | null
  bedrooms?: number | null
  sqft?: number | null
  floorLevel?: string | number | null
}

/**
 * A null median, a missing one and one without a medianPsf all mean that there is no figure.
 */
type Median = {medianPsf?: number | null} | null

/** The project beside its district, in the last year and two years before. The changes are in per cent. */
export interface Trends {
  recentYearProject?: Median
  recentYearDistrict?: Median
  thirdYearProject?: Median
  thirdYearDistrict?: Median
  projectPsfChange?: number | null
  districtPsfChange?: number | null
  percentageGainPsf?: number | null
}

export interface PriceInsightsAnswer {
  isSuccess?: boolean
  bedrooms?: number
  listingPrice?: {listingCount: number; medianListings?: PricedHome[]; highestListing?: PricedHome; lowestListing?: PricedHome} | null
  transactions?: {
    count?: number
    data?: {
      transactedPrice: number
      psf?: number | null
      areaSqft?: number | null
      bedrooms?: number | null
      floorLevel?: string | null
      contractDate?: string | null
    }[]
  } | null
  trends?: Trends | null
}

interface OverviewAnswer {
  name?: string
  picture?: string
  address?: string
  point?: {lat: number; lon: number} | null
  rating?: {overall?: number; totalReviews?: number} | null
  district?: {code: string; name: string} | null
  tenure?: {code: string; name: string} | null
  completionYear?: number | null
  propertyTypeCode?: string
  propertyTypeGroup?: string
  type?: string
  price?: {min?: number; max?: number} | null
  blocks?: number | null
  floors?: number | null
  units?: number | null
  facilities?: {code: string; name: string}[]
  developer?: string
}

interface Walk {
  /**
   * In kilometres here, but in metres once placeOf has mapped it.
   */
  walkingDistanceInKm: number
  walkingDuration?: number
  category?: string
  subcategory?: string
}

interface LocationAnswer {
  isSuccess?: boolean
  data?: {
    mrt?: {
      id: string
      name: string
      lines?: {poiCode: string; routeColor: string}[]
      /**
       * A station without this has no position or distance and is left out of the result.
       */
      nearestPoi?: (Walk & {latitude: number; longitude: number}) | null
    }[]
    school?: (Walk & {id: string; name: string; latitude: number; longitude: number; buildingBlocks?: BuildingBlocks | null})[]
  }
}

/** The project's blocks by how far they are from a school; "all" stands for every one. */
export interface BuildingBlocks {
  within1km?: string[]
  /** Further than one kilometre. */
  within2km?: string[]
}

export interface School extends Poi {
  buildingBlocks?: BuildingBlocks | null
}

export interface ProjectAnswer {
  data: {
    projectId?: number | string
    intent?: string
    overview?: {isSuccess?: boolean; data?: OverviewAnswer} | null
    priceInsights?: PriceInsightsAnswer | null
    location?: LocationAnswer | null
  }
}

export type PriceInsights = ReturnType<typeof mapPriceInsightsResponse>
export type ProjectOverview = NonNullable<ReturnType<typeof mapProjectOverviewResponse>>
export type ProjectInsightsData = ReturnType<typeof mapProjectInsights>

export const mapProjectInsights = (answer: ProjectAnswer, baseProjectUrl: string) => ({
  overview: mapProjectOverviewResponse(answer, baseProjectUrl),
  priceInsights: mapPriceInsightsResponse(answer.data.priceInsights),
  location: mapLocationResponse(answer.data.location),
})

export function mapProjectOverviewResponse({data: {projectId, overview}}: ProjectAnswer, baseProjectUrl: string) {
  // A missing isSuccess counts as a failure, even when data is there.
  if (!overview?.isSuccess || !overview.data) return undefined
  // Pulls out the texts that need their HTML escapes undone; the rest passes through as it came.
  // The name stays among the facts but is overwritten below, because the spread comes first.
  const {address, district, developer, ...facts} = overview.data
  // Unescaped before the result is built, since the same text is shown and goes into the project's
  // URL. A missing name becomes an empty one.
  const name = unescapeHtml(facts.name ?? '')
  return {
    ...facts,
    name,
    address: address && unescapeHtml(address),
    district: district && {...district, name: district.name && unescapeHtml(district.name)},
    developer: developer && unescapeHtml(developer),
    url: projectUrl(baseProjectUrl, {projectId, projectName: name}),
  }
}

export function mapPriceInsightsResponse(answer?: PriceInsightsAnswer | null) {
  // These defaults replace undefined but not null, which is why listingPrice, transactions and
  // trends are still checked below.
  const {isSuccess = false, bedrooms = 0, listingPrice, transactions, trends} = answer ?? {}
  // Sales are renamed to the fields of PricedHome, so that they can be handled like listings.
  // Floor "07" becomes 7 and then "7"; "B1" is not a number and "00" is 0, so both give undefined.
  // Trends are dropped as a whole without a recent median for the project, as there would be
  // nothing to compare.
  return {
    isSuccess,
    bedroom: bedrooms,
    listingPrice: {...(listingPrice ?? {listingCount: 0}), medianListings: listingPrice?.medianListings ?? []},
    transactions: {
      count: transactions?.count ?? 0,
      data: (transactions?.data ?? []).map(({transactedPrice: price, areaSqft: sqft, contractDate: date, floorLevel, ...sale}) => ({
        ...sale,
        price,
        sqft,
        date,
        // "07" is the seventh, and "B1" none that can be compared.
        floorLevel: Number(floorLevel) ? String(Number(floorLevel)) : undefined,
      })),
    },
    trends: trends?.recentYearProject?.medianPsf ? trends : undefined,
  }
}

export interface ProjectLocation {
  train: Poi[]
  school: School[]
}

/** Stations that people can walk to, the nearest first, and the schools around. Nothing when the service doesn't know. */
export function mapLocationResponse(answer?: LocationAnswer | null): ProjectLocation | undefined {
  if (!answer?.isSuccess || !answer.data) return undefined
  const {mrt = [], school = []} = answer.data
  // flatMap makes a new array, so sorting it in place doesn't reorder the answer. The distances
  // compared are already in metres.
  const train = mrt
    .flatMap(({id, name, lines = [], nearestPoi}) =>
      nearestPoi
        ? {
            ...placeOf(id, name, nearestPoi),
            badges: lines.map(({poiCode, routeColor}): TrainLine => ({name: poiCode, color: routeColor})),
          }
        : [],
    )
    .sort((a, b) => a.walkingDistance - b.walkingDistance)
  // Schools keep the order of the service, unlike the stations. The blocks are taken out and added
  // again because placeOf returns only the fields of a place.
  return {train, school: school.map(({buildingBlocks, ...one}) => ({...placeOf(one.id, one.name, one), buildingBlocks}))}
}

/**
 * Makes stations and schools alike, so that the same map and list can show both. A distance of 1.2
 * km becomes 1200 metres, without rounding, while the duration is passed on unchanged. The
 * subcategory becomes a list of one type or none, and that list is what isPrimarySchool looks
 * into.
 */
const placeOf = (id: string, name: string, {latitude, longitude, ...walk}: Walk & {latitude: number; longitude: number}) => ({
  id,
  placeId: id,
  name,
  latitude,
  longitude,
  walkingDistance: walk.walkingDistanceInKm * 1000,
  walkingTime: walk.walkingDuration,
  category: walk.category ?? '',
  poiTypes: walk.subcategory ? [walk.subcategory] : [],
})
