import {type Atom, atom} from 'jotai'
import {atomWithDefault, selectAtom} from 'jotai/utils'
import {BehaviorSubject, type Observable, switchMap} from 'rxjs'
import type {PastTransactionsQuery} from '@/core/api/mobile-bff/PastTransactionsApi'
import {type AppliedFilters, filtersLike, hasBedroomFilter, type Intent, noFilters} from '@/core/insights/filters/filters'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import {ListingIntent} from '@/core/market-data/codes'
import {Loading, type Result} from '@/core/network/Result'
import type {PastTransactionsEntity} from '@/core/storage/in-memory/tables/PastTransactionsEntity'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {listingFactsAtom} from '../state/listingUi'
import {ownPartsAtom} from '../state/ownParts'
import {sameContent} from '../state/sameContent'
import {LoadPastTransactionsUseCase} from './LoadPastTransactionsUseCase'
import {pastTransactionsUiAtom} from './pastTransactionsUiAtom'

const marketAtom = atom(get => get(pastTransactionsUiAtom).market)

/** What the home itself is offered for. Land is only ever sold here. */
const ownTabAtom = atom((get): Intent => {
  const {isRent, isLandOnly} = get(listingFactsAtom)
  return isRent && !isLandOnly ? ListingIntent.Rent : ListingIntent.Sale
})

/** Until somebody chooses another one. */
export const selectedTabIdAtom = atomWithDefault(get => get(ownTabAtom))

export const withBedroomFilterAtom = atom(get => hasBedroomFilter(get(listingFactsAtom), get(marketAtom), get(selectedTabIdAtom)))

/** Until somebody chooses others, they look for homes like this one, or for all where a press leads to the app's own page of all. */
const chosenFiltersAtom = atomWithDefault(get =>
  get(ownPartsAtom) ? noFilters : filtersLike(get(listingFactsAtom), get(marketAtom), get(selectedTabIdAtom)),
)

export const appliedFiltersAtom = atom(
  (get): AppliedFilters => {
    const filters = get(chosenFiltersAtom)
    // What the tab doesn't offer doesn't count there, either.
    return get(withBedroomFilterAtom) ? filters : {...filters, bedroom: undefined}
  },
  (_get, set, filters: AppliedFilters) => set(chosenFiltersAtom, filters),
)

const queryOf = (listing: ListingFacts, transactionType: Intent, filters: AppliedFilters): PastTransactionsQuery => ({
  legacyId: listing.propertyId,
  propertyTypeGroup: listing.propertyTypeGroup,
  propertyType: listing.propertyTypeCode,
  name: listing.propertyName,
  streetName: listing.streetName1,
  hdbEstateName: listing.hdbEstateText,
  districtCode: listing.districtCode,
  city: listing.districtText,
  stateName: listing.regionText,
  areaName: listing.areaText,
  transactionFilter: {transactionType, ...filters},
})

const reloads = new BehaviorSubject(undefined)

/** Runs a request, and once more whenever somebody asks again. */
export const withReloads = <Value>(request: () => Observable<Value>): Observable<Value> => reloads.pipe(switchMap(request))

/** Asks again for whatever could not be had, on all open pages. */
export const reloadActionAtom = atom(null, () => reloads.next(undefined))

/** An equal query, read anew from a listing that was refreshed, asks nobody again. */
const resultOf = (query: Atom<PastTransactionsQuery>) => {
  const settled = selectAtom(query, asked => asked, sameContent)
  return atomWithResult<Result<PastTransactionsEntity>, typeof Loading>(
    (run, read) => {
      const asked = read(settled)
      return withReloads(() => run(LoadPastTransactionsUseCase, asked))
    },
    {initialValue: Loading},
  )
}

export const pastTransactionsResultAtom = resultOf(
  atom(get => queryOf(get(listingFactsAtom), get(selectedTabIdAtom), get(appliedFiltersAtom))),
)

/** The transactions that the home's own price is measured by, whatever somebody looks at meanwhile. */
export const ownTransactionsResultAtom = resultOf(
  atom(get => {
    const listing = get(listingFactsAtom)
    const tab = get(ownTabAtom)
    return queryOf(listing, tab, filtersLike(listing, get(marketAtom), tab))
  }),
)
