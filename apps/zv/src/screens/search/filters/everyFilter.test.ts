/*
 * Tries the choices of the filters against a sandbox server, in three markets and five kinds of
 * search, to find those that do nothing. For each choice it compares the number of homes and the
 * analytics label with those before, then passes the search through the converters for watched and
 * saved searches. Whatever falls short is gathered as a line of JSON, so one failure lists all
 * findings of a search. The country and fetch are global and are replaced for each test, so these
 * tests can't run side by side.
 */
import {runInAction} from 'mobx'
import type {LocaleCode} from '@/core/config/markets'
import type {Market} from '@/core/market-data/types'
import {buildConfig} from '@/platform/build-config'
// Filters are words between the app and the service that searches.
// oxlint-disable-next-line no-restricted-imports
import {createSandbox} from '@/sandbox/server'
// oxlint-disable-next-line no-restricted-imports
import {searchOfWatched} from '@/sandbox/services/agentNotifications'
// oxlint-disable-next-line no-restricted-imports
import {searchParams as takenBySavedSearches} from '@/sandbox/services/savedSearch'
import {searchLabel} from '@zv/analytics/events/segment/searchLabel'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {FILTER_CONFIG} from '@zv/criteria/config/filterConfig'
import {FILTER_REFERENCE} from '@zv/criteria/config/filterReference'
import type {FilterRow} from '@zv/criteria/config/filterRows'
import type {FilterId} from '@zv/criteria/filterFields'
import {FilterDataService} from '@zv/criteria/filters/FilterDataService'
import {type CriteriaRecord, SearchCriteria} from '@zv/criteria/SearchCriteria'
import {criteriaOfSaved, savedSearchOf, searchKeyOf} from '../saved/savedSearch'
import {watchedParamsOf} from '../saved/watch-lists/watchList'
import {searchMembers} from '../searchMembers'
import {leavesOf} from './fields/tickedCodes'
import {FilterViewModel} from './FilterViewModel'

/**
 * Kept before a sandbox takes its place, and put back at the end.
 */
const {fetch} = globalThis
afterAll(() => {
  globalThis.fetch = fetch
  buildConfig.COUNTRY = 'sg'
})

async function openMarket(country: Market, locale: LocaleCode) {
  buildConfig.COUNTRY = country
  const sandbox = await createSandbox({inMemory: true, homes: 5200})
  globalThis.fetch = async (input, init) => sandbox.fetch(new Request(input, init))
  const store = searchMembers.newStore()
  runInAction(() => (store.appState.data.locale = locale))
  return store
}

describe.each([
  ['sg', 'en-SG'],
  ['my', 'en-MY'],
  ['th', 'th-TH'],
] as const)('in %s', (country, locale) => {
  test.each<[string, CriteriaRecord]>([
    ['homes to buy', {}],
    ['homes to rent', {listing_type: 'rent'}],
    ['commercial property to buy', {market: 'commercial'}],
    ['commercial property to rent', {market: 'commercial', listing_type: 'rent'}],
    ['new launches', SearchCriteria.forNewLaunches()],
  ])('every filter of %s leaves some out, is told of, kept and watched', async (_, search) => {
    const store = await openMarket(country, locale)
    const idle = []
    // Searches to rent run twice, without and with the new room variant, as it may change which
    // rows there are. Others run once.
    for (const isNewRoomRentalVariant of search.listing_type === 'rent' ? [false, true] : [true]) {
      const viewModel = filtersWith({...store.appState.data, ...allSwitchedOn, locale, isNewRoomRentalVariant}, store)
      // The search comes last, so it may override both the defaults and the property type.
      const start = new SearchCriteria({...SearchCriteria.newResidential(), property_type: '-1', ...search})
      viewModel.loadSearchCriteria(start)
      // The list is built once, before idleChoices starts to change the view model. Child filters
      // follow their parent as rows of their own, and the first row is left out.
      for (const row of viewModel.filterComponentList.flatMap(parent => [parent, ...(parent.childFilters ?? [])]).slice(1)) {
        idle.push(...(await idleChoices(row, viewModel, start, store)))
      }
    }
    expect(idle).toEqual([])
  })
})

/**
 * Laid over the store's state, so that no row is missed because its feature is off.
 */
const allSwitchedOn = {
  isVerifiedListingEnabled: true,
  isVerifiedAgentFilterEnabled: true,
  isDiversityFriendlyEnabled: true,
  isAuctionFilterEnabled: true,
  isCarParkFilterEnabled: true,
  isPropertyUnitTypeFilterEnabled: true,
}

type Store = ReturnType<typeof searchMembers.newStore>

function filtersWith(appState: ConstructorParameters<typeof FilterDataService>[0]['appState'], store: Store) {
  const {listingsRepository, referenceDataService} = store
  return new FilterViewModel({
    filterDataService: new FilterDataService({
      filterConfigSource: FILTER_CONFIG,
      filterReferenceSource: FILTER_REFERENCE,
      appState,
      referenceDataService,
    }),
    appState,
    listingsRepository,
    listingHideRepository: {hiddenIds: new Set(), ready: async () => {}},
  })
}

/** Another way to be searched, for filters that show only then. */
function waysTo({id, conditionKey}: FilterRow, viewModel: FilterViewModel): Partial<Record<FilterId, unknown>>[] {
  const byGroup = viewModel.getValueSet({id: 'property_type'}).map(({code}) => ({property_type: code}))
  if (conditionKey === 'room') return [{beds: ['-1']}, {rentalType: 'room'}]
  if (conditionKey === 'point') return [{autoSuggestion: AutoSuggestionItem.fromLocation('Here', 1.3, 103.8)}]
  // An empty way means the search as it stands. With two groups, property_type_code is tried three
  // ways: without a group and under each.
  return conditionKey === 'land' ? byGroup : id.includes('property_type_code') ? [{}, ...byGroup] : [{}]
}

/**
 * The same for every search, so two labels can differ only by the search itself.
 */
const event = {intent: 'Sale', resultCount: 0, searchId: ''} as const
/** The event of a search has no word for some of their choices. */
const UNTOLD: FilterId[] = ['lease_term', 'listingFeatures', 'listing_posted', 'onlyOnZorvani', 'property_type_code']

/** What stands for no choice. */
const ANYTHING = ['-1', 'all']

/**
 * Returns one text for each finding, and an empty list when every choice does its part.
 */
async function idleChoices(row: FilterRow, viewModel: FilterViewModel, start: SearchCriteria, store: Store) {
  const count = async () => {
    const answer = await store.listingsRepository.fetchListingsCount(viewModel.searchCriteriaParam)
    // Without this, a failed count would be undefined before and after, and look like a choice
    // that changes nothing.
    if (!answer.isSuccessful) throw new Error(`${row.id[0]}: ${JSON.stringify(answer.data)}`)
    return answer.data.listings_count
  }
  const set = (from: SearchCriteria, filters: Partial<Record<FilterId, unknown>>) => {
    // Starts from a fresh copy each time, so a choice is measured alone and not on top of the last
    // one.
    viewModel.searchCriteria = new SearchCriteria(from)
    for (const [id, value] of Object.entries(filters)) viewModel.updateValue(value, id as FilterId)
    return viewModel.searchCriteria
  }
  const choicesOf = (id: FilterId) =>
    row.type === 'switch' || row.type === 'input' ? ['garden'] : leavesOf(viewModel.getValueSet({id})).map(({code}) => code)

  const told = () => JSON.stringify(searchLabel({param: viewModel.searchCriteriaParam, searchCriteria: viewModel.searchCriteria, ...event}))
  const idle: string[] = []
  for (const way of waysTo(row, viewModel)) {
    const shown = set(start, way)
    // A way that doesn't bring the row up is passed over without a finding.
    if (!viewModel.isVisible(row)) continue
    const before = await count()
    const toldBefore = told()
    // Filters that the way itself has set are skipped, since changing them would undo it.
    for (const id of row.id.filter(filter => !(filter in way))) {
      const unchanged = []
      const untold = []
      // Some depend on what was chosen before.
      set(shown, {})
      // For beds '-1' stays in, because it is used there when a room is sought.
      const choices = choicesOf(id).filter(code => id === 'beds' || !ANYTHING.includes(code))
      // Types come with their group.
      if (!choices.length && id !== 'property_type_code') idle.push(JSON.stringify({id, choices, way}))
      for (const code of choices) {
        set(shown, {[id]: code})
        // The label is looked at only when the number has changed.
        if ((await count()) === before) unchanged.push(code)
        else if (told() === toldBefore) untold.push(code)
        const {searchCriteria} = viewModel
        // The results here and of takenBySavedSearches are dropped: these calls can fail the test
        // only by throwing.
        searchOfWatched(buildConfig.COUNTRY, watchedParamsOf(searchCriteria))
        // Through JSON and back, as if sent, which loses undefined fields.
        const sent = JSON.parse(JSON.stringify(savedSearchOf(searchCriteria)))
        takenBySavedSearches({...sent.searchParams, locale: 'en'}, 'searchParams')
        const kept = criteriaOfSaved(sent)
        // What is read back must have the same key as the search that was saved.
        if (searchKeyOf(kept) !== searchKeyOf(searchCriteria)) idle.push(JSON.stringify({id, lostWhenSaved: code}))
      }
      // The ends of a range lie beyond all homes, a group may have homes of one type only, and a handful of homes something in common.
      const mayHaveSome = row.type === 'range' || row.type === 'slider' || id === 'property_type_code'
      // A range with three of four choices unchanged passes, while in a checkbox row one unchanged
      // choice is enough for a finding.
      const isIdle = mayHaveSome ? unchanged.length === choices.length : unchanged.length > 0
      if (untold.length && !UNTOLD.includes(id)) idle.push(JSON.stringify({id, untold}))
      // Five homes or fewer are too few to judge by. A single choice counts only for a switch, so
      // an input that changes nothing isn't reported.
      if (isIdle && before > 5 && (choices.length > 1 || row.type === 'switch')) {
        idle.push(JSON.stringify({id, unchanged, before, way}))
      }
    }
  }
  return idle
}
