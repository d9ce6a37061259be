/**
 * Reshapes the service's answers about a project into data that screens can use without checking
 * for gaps. Missing counts become 0 and missing lists become empty, while optional details of a
 * single home or station may stay undefined.
 */
interface PricedHome {
  price: number
  psf?: number
  bedrooms?: number
  sqft?: number
}

interface PriceInsightsAnswer {
  isSuccess?: boolean
  bedrooms?: number
  listingPrice?: {listingCount: number; medianListings: PricedHome[]}
  transactions?: {
    count?: number
    data?: {transactedPrice: number; psf?: number; areaSqft?: number; bedrooms?: number; contractDate?: string | null}[]
  }
}

interface LocationAnswer {
  isSuccess?: boolean
  data?: {
    mrt?: {id: string; name: string; nearestPoi?: {walkingDistanceInKm: number; walkingDuration?: number}}[]
  }
}

export interface ProjectAnswer {
  data: {priceInsights?: PriceInsightsAnswer; location?: LocationAnswer}
}

export interface ProjectInsightsData {
  priceInsights: ReturnType<typeof mapPriceInsightsResponse>
  location: ReturnType<typeof mapLocationResponse>
}

export function mapPriceInsightsResponse({isSuccess = false, bedrooms = 0, listingPrice, transactions}: PriceInsightsAnswer = {}) {
  // Only the names of a sale change: transactedPrice, areaSqft and contractDate become price, sqft
  // and date, and psf and bedrooms pass through. A null date stays null, so readers must still
  // check it.
  return {
    isSuccess,
    bedroom: bedrooms,
    listingPrice: listingPrice ?? {listingCount: 0, medianListings: []},
    transactions: {
      count: transactions?.count ?? 0,
      data: (transactions?.data ?? []).map(({transactedPrice: price, areaSqft: sqft, contractDate: date, ...sale}) => ({
        ...sale,
        price,
        sqft,
        date,
      })),
    },
  }
}

/** Stations that people can walk to, the nearest first. */
export function mapLocationResponse({isSuccess, data}: LocationAnswer = {}) {
  // An unsuccessful answer counts as no stations, even if it carries some. A station without
  // nearestPoi is dropped, as it has no distance to sort by. Kilometres become metres: 0.8 and
  // 0.45 turn into 800 and 450, and the 450 comes first.
  const train = ((isSuccess && data?.mrt) || [])
    .flatMap(({id, name, nearestPoi}) =>
      nearestPoi ? {id, name, walkingDistance: nearestPoi.walkingDistanceInKm * 1000, walkingTime: nearestPoi.walkingDuration} : [],
    )
    .sort((a, b) => a.walkingDistance - b.walkingDistance)
  return {train}
}
