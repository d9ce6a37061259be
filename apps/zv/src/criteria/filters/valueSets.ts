/*
 * Works out the choices that a filter offers for a given search. A table maps a filter's id either
 * to the name of a list in the app's own reference or to a function that builds the list from the
 * search and the sources; valueSetOf looks up the entry and resolves it. Some functions prefer the
 * lists of the listing service and fall back to the app's own through fromService. Nothing is
 * cached here, so the result follows the search, locale and switches passed in.
 */
import {DateService} from '@/core/dates/DateService'
import {t} from '@/core/i18n/older/t'
import {LISTING_TYPE_GROUP_HDB, ListingIntent, SearchMarket} from '@/core/market-data/codes'
import type {AppState} from '@/core/older/AppState'
import type {ListingReferenceData} from '@/core/reference-data/types'
import {COMPLETION_YEAR_RANGE} from '../config/filterCodes'
import type {FilterChoice, FilterReference} from '../config/filterReference'
import type {FilterId} from '../filterFields'
import {
  addDefaultSelection,
  getFilterReferenceDataChildrenFor,
  mergeMultiSelectionList,
  processNewLaunchPropertyList,
  removeExcessDescription,
} from './choices'

export interface Search {
  market?: string
  listingType?: string
  propertyType?: string
  isNewLaunch?: boolean
  isVerifiedAgent?: boolean
}

export interface Sources {
  /** The app's own lists. */
  reference: FilterReference
  /** Those of the listing service go first, once they are there. */
  listingReference: ListingReferenceData
  appState: Pick<AppState, 'isNewRoomRentalVariant' | 'isVerifiedAgentFilterEnabled'>
}

/**
 * A plain name serves where the list is the same for every search; a function serves where it
 * depends on the search, the switches or the listing service.
 */
type ValueSet = keyof FilterReference | ((search: Search, sources: Sources) => FilterChoice[])

const BATHROOM_DATA_LENGTH = 4

/** "RESIDENTIAL" or "COMMERCIAL", as the lists that differ between the two are filed. */
const kindOf = ({market}: Search) => (market === SearchMarket.Commercial ? 'COMMERCIAL' : 'RESIDENTIAL')

/**
 * The first code names the tree in the service's data and the others lead down into it:
 * ['furnishing', 'residential'] gives the children of the residential entry. The adapt step runs
 * on the service's list alone, so a fallback must already be in its final form.
 */
function fromService(
  [tree, ...path]: string[],
  {listingReference}: Sources,
  fallback: FilterChoice[],
  adapt: (list: FilterChoice[]) => FilterChoice[] = list => list,
) {
  const list = getFilterReferenceDataChildrenFor(listingReference[tree], path)
  // An empty list counts as missing, so the filter is not left without choices while the app has
  // its own.
  return list?.length ? adapt(list) : fallback
}

const prices: ValueSet = ({listingType}, {reference}) => (listingType === ListingIntent.Rent ? reference.RENT_PRICE : reference.SALE_PRICE)
const pricesPerArea: ValueSet = ({listingType}, {reference}) => (listingType === ListingIntent.Rent ? reference.RENT_PSF : reference.PSF)
const floorSizes: ValueSet = (search, {reference}) => reference.FLOOR_SIZE[kindOf(search)]

const valueSets: Partial<Record<FilterId, ValueSet>> = {
  minprice: prices,
  maxprice: prices,
  minPricePerArea: pricesPerArea,
  maxPricePerArea: pricesPerArea,
  minsize: floorSizes,
  maxsize: floorSizes,
  minsize_land: 'LAND_SIZE',
  maxsize_land: 'LAND_SIZE',
  mintop: 'BUILT_YEAR',
  maxtop: 'BUILT_YEAR',
  keyword: 'KEYWORD',
  distance: 'DISTANCE',
  sort: 'SORT',
  listing_posted: 'LISTED_ON',
  listingFeatures: 'LISTING_FEATURES',
  availability: 'AVAILABILITY',
  distanceToMRT: 'DISTANCE_TO_MRT',
  unitFeatures: 'UNIT_FEATURES',
  projectFeatures: 'FACILITIES',
  roomType: 'ROOM_TYPE',
  rentalType: 'RENTAL_TYPE',
  maxTenants: 'MAX_TENANTS',
  tenantGender: 'TENANTS_GENDER',
  tenancyConditions: 'TENANCY_CONDITIONS',
  cookingType: 'COOKING_RULES',
  carPark: 'CARPARK',
  propertyUnitType: 'PROPERTY_UNIT_TYPE',

  property_type({market, isNewLaunch}, {reference}) {
    // Without a market there are no groups, and the default "Any" is all that remains.
    const list = (market && getFilterReferenceDataChildrenFor(reference.PROPERTY_TYPE, [market])) || []
    return addDefaultSelection({list: isNewLaunch ? processNewLaunchPropertyList({list}) : list, text: t('filter_any')})
  },
  property_type_code({market = '', propertyType = '', isNewLaunch}, {reference}) {
    // Flats are chosen by rooms, and below each count by their types.
    const isFlat = propertyType !== LISTING_TYPE_GROUP_HDB
    // For flats the nodes come back with their children and are the reference's own objects, so
    // they must not be changed in place. Other groups get copies without children. An unknown
    // path, such as the group '-1', gives an empty list.
    const types = getFilterReferenceDataChildrenFor(reference.PROPERTY_TYPE, [market, propertyType], isFlat) ?? []
    const list = isNewLaunch ? processNewLaunchPropertyList({list: types}) : types
    // "All" is added only beside at least one visible choice; an empty or wholly hidden list stays
    // as it is.
    return list.some(({isHidden}) => !isHidden) ? addDefaultSelection({list}) : list
  },
  beds({listingType}, sources) {
    const {reference, appState} = sources
    // Decided before the service is asked, so its bedrooms never replace the rental list, which
    // offers rooms and entire units.
    if (listingType === ListingIntent.Rent && !appState.isNewRoomRentalVariant) return reference.RENTAL_BEDRROM
    // Counts from 0 to 6 come out as 0, 1, 2, 3, 4 and 5+.
    return fromService(['bedrooms'], sources, reference.BEDROOM, list =>
      mergeMultiSelectionList({list: removeExcessDescription({list}), isBed: false}),
    )
  },
  // Zero is dropped before the list is measured. With it, the counts 0 to 4 would be five choices,
  // over the limit of four, and 4 would be merged away.
  baths: (_, sources) =>
    fromService(['bathrooms'], sources, sources.reference.BATHROOM, list =>
      mergeMultiSelectionList({
        list: removeExcessDescription({list: list.filter(({code}) => code !== '0')}),
        isBed: false,
        length: BATHROOM_DATA_LENGTH,
      }),
    ),
  tenure(search, sources) {
    const kind = kindOf(search)
    return fromService([kind === 'COMMERCIAL' ? 'tenureCommercial' : 'tenureResidential'], sources, sources.reference.TENURE[kind])
  },
  lease_term(search, sources) {
    const {COMMERCIAL, RESIDENTIAL} = sources.reference.LEASE_TERM
    // Commercial terms come from the app's list alone; just the residential ones are looked up in
    // the service.
    return kindOf(search) === 'COMMERCIAL' ? COMMERCIAL : fromService(['leaseTerms', SearchMarket.Residential], sources, RESIDENTIAL)
  },
  furnishing: ({market = ''}, sources) => fromService(['furnishing', market], sources, sources.reference.FURNISHING),
  floor_level: (_, sources) => fromService(['floorLevels'], sources, sources.reference.FLOOR_LEVEL),
  completionYear(_, {reference}) {
    const thisYear = DateService.thisYear()
    // Begins with the current year itself: in 2030 a range of 3 would give 2030, 2031 and 2032,
    // placed after the fixed choices of the reference.
    const years = Array.from({length: COMPLETION_YEAR_RANGE}, (_year, index) => String(thisYear + index))
    return [...reference.COMPLETION_YEAR, ...years.map(year => ({code: year, description: year}))]
  },
  // A search without market or intent is treated as a residential sale. The verified agent choice
  // stays while its switch is off if the opened search has it set, so that it can be taken back.
  onlyOnZorvani: ({market = SearchMarket.Residential, listingType = ListingIntent.Sale, isVerifiedAgent}, {reference, appState}) =>
    reference.ONLY_ON_ZORVANI.filter(
      choice =>
        choice.market.includes(market) &&
        choice.intent.includes(listingType) &&
        (choice.code !== 'isVerifiedAgent' || appState.isVerifiedAgentFilterEnabled || isVerifiedAgent),
    ),
}

/** What a filter offers to choose from; nothing for toggles and typed texts. */
export function valueSetOf(id: FilterId, search: Search, sources: Sources): FilterChoice[] | undefined {
  const set = valueSets[id]
  // A list found by name is returned uncopied, so callers must not change it. The cast hides the
  // list's shape from the compiler: only flat lists may be entered by name, while those split by
  // kind, like FLOOR_SIZE, need a function.
  return typeof set === 'string' ? (sources.reference[set] as FilterChoice[]) : set?.(search, sources)
}
