/*
 * Loads listings by name from the sandbox, for use in stories. It first fetches the names and ids
 * for the build's country, then searches for those ids among sales and rentals, and finally joins
 * the results back to their names.
 */
import type {SearchAnswer} from '@/core/listing/ListingAnswer'
import {buildConfig} from '@/platform/build-config'
import {serviceOrigin} from '@/platform/service-origin'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {V5PaginatedListingsMapper} from '@zv/listings/mappers/V5PaginatedListingsMapper'

type SampleListings = Record<string, ListingRecord>

/**
 * Keeps the promise, not its result: callers that arrive during loading share one request, and
 * `use` in a story gets the same promise on each render.
 */
let loading: Promise<SampleListings> | undefined

/** Samples for stories: the sandbox's homes that show something special, by name. */
export const sampleListings = () => (loading ??= load())

async function load(): Promise<SampleListings> {
  const names: Record<string, Record<string, number>> = await (await fetch(`${serviceOrigin}/sandbox/homes`)).json()
  const ids = Object.values(names[buildConfig.COUNTRY])
  // Both searches get the full list of ids, because the listing type of an id is not known here.
  const found = await Promise.all(['sale', 'rent'].map(listingType => search(listingType, ids)))
  const homes = new Map(found.flat().map(listing => [listing.id, listing]))
  return Object.fromEntries(
    Object.entries(names[buildConfig.COUNTRY]).flatMap(([name, id]) => {
      // A name whose home was not found is left out, so looking it up gives undefined although the
      // type does not say so.
      const listing = homes.get(id)
      return listing ? [[name, listing]] : []
    }),
  )
}

/**
 * The limit equals the number of ids, so that one page has room for them all.
 */
async function search(listingType: string, listingId: number[]) {
  const {COUNTRY: region, LOCALE: locale} = buildConfig
  const answer = await fetch(`${serviceOrigin}/v5/search`, {
    method: 'POST',
    headers: {'content-type': 'application/json'},
    body: JSON.stringify({
      searchParams: {page: 1, limit: listingId.length, statusCode: 'ACT', region, locale, listingType, listingId},
      products: [],
      user: {umstid: '', zvutId: 'stories'},
      newSRPCards: true,
    }),
  })
  return new V5PaginatedListingsMapper().v5Map((await answer.json()) as SearchAnswer).items
}
