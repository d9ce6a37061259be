/*
 * Runs the app's own searches against a sandbox server and compares the ids they find with those
 * that a plain filter over the generated listings gives. openMarket sets the country, puts a new
 * sandbox behind the global fetch and returns a new store, a find that pages to the end and a
 * homesWhere that computes the expected ids. Both give sorted ids, so the order of results is not
 * compared. Country and fetch are globals that a test changes and that are put back only after the
 * last one, so the tests here must run one after another.
 */
import {runInAction} from 'mobx'
import {ensureInstallationId} from '@/core/config/installationId'
import type {LocaleCode} from '@/core/config/markets'
import type {Market} from '@/core/market-data/types'
import {buildConfig} from '@/platform/build-config'
// The search and what serves it are held against each other here and for each filter, and only there.
// oxlint-disable no-restricted-imports
import {makeListings} from '@/sandbox/data/listings'
import {stationsNear} from '@/sandbox/data/places'
import type {Listing} from '@/sandbox/data/types'
import {createSandbox} from '@/sandbox/server'
import {AutoSuggestionItem, createAutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
// oxlint-enable no-restricted-imports
import {FILTER_REFERENCE, type FilterChoice} from '@zv/criteria/config/filterReference'
import {filterFields} from '@zv/criteria/filterFields'
import {type CriteriaRecord, SearchCriteria} from '@zv/criteria/SearchCriteria'
import {leavesOf} from './filters/fields/tickedCodes'
import {pickerMembers} from './pickers/pickerMembers'

/**
 * Taken while the file loads, before openMarket replaces the global, so that afterAll has the real
 * one to put back.
 */
const {fetch} = globalThis
// Searches name the phone that they come from.
beforeAll(ensureInstallationId)
afterAll(() => {
  globalThis.fetch = fetch
  buildConfig.COUNTRY = 'sg'
})

async function openMarket(country: Market, locale: LocaleCode) {
  // Set before the sandbox and the store are made, so that whatever they read of it while being
  // built belongs to this market.
  buildConfig.COUNTRY = country
  const sandbox = await createSandbox({inMemory: true})
  // Callers may pass an address with options or a request; the sandbox takes a single Request, so
  // both forms are turned into one.
  globalThis.fetch = async (input, init) => sandbox.fetch(new Request(input, init))
  const store = pickerMembers.newStore()
  runInAction(() => (store.appState.data.locale = locale))

  /** Pages through a search to its end. */
  const find = async (filters: CriteriaRecord) => {
    const results = store.createSearchResultsViewModel()
    // The filters are spread last and win over the residential defaults. This holds for a key
    // whose value is undefined too.
    results.loadSearchCriteria(new SearchCriteria({...SearchCriteria.newResidential(), ...filters}))
    await results.loadFirst()
    // An error must end the loop as well: after a failed page the end might never be reached, and
    // the loop would go on asking.
    while (!results.hasReachedEnd && !results.error) await results.loadMore()
    // The view model keeps an error instead of throwing it. Without this line a failed search
    // would look like one that found too few homes.
    if (results.error) throw new Error(`${JSON.stringify(filters)}: ${JSON.stringify(results.error)}`)
    return results.data.map(({id}) => id).sort()
  }

  // The expectation for a search without filters, so it has to say the same as the defaults of
  // SearchCriteria.newResidential().
  const homes = makeListings(country).listings.filter(({intent, project}) => intent === 'SALE' && !project.commercial)
  const homesWhere = (fits: (home: Listing) => boolean) =>
    homes
      .filter(fits)
      .map(({id}) => id)
      .sort()
  return {find, homes, homesWhere, store, suggestions: store.searchOptionsRepository}
}

/** A project has homes of several sizes. */
const bedroomsOf = ({bedrooms, unitTypes}: Listing) => unitTypes?.filter(({active}) => active).map(unit => unit.bedrooms) ?? [bedrooms]

describe.each([
  ['sg', 'en-SG'],
  ['my', 'en-MY'],
  ['th', 'th-TH'],
] as const)('in %s', (country, locale) => {
  test('a search finds exactly the homes that fit', async () => {
    const {find, homes, homesWhere, suggestions} = await openMarket(country, locale)
    // The listings of each market must have a home for sale in group N, or taking its project
    // throws here.
    const {project} = homes.find(home => home.project.group === 'N')!
    // The middle price, so that the limit splits the homes: of 5 different prices index 2 is
    // taken, and 3 homes cost no more. The comparison is needed because sort would otherwise order
    // numbers as text, with 1000000 before 900000.
    const price = homes.map(home => home.price).sort((a, b) => a - b)[Math.floor(homes.length / 2)]

    expect(await find({})).toEqual(homesWhere(() => true))
    // Filters narrow each other, while the two bedroom counts are alternatives: a project with
    // active units of 1 and 3 bedrooms fits through the 3.
    expect(await find({property_type: 'N', beds: ['2', '3'], maxprice: price})).toEqual(
      homesWhere(home => home.project.group === 'N' && bedroomsOf(home).some(count => count === 2 || count === 3) && home.price <= price),
    )
    const suggested = await suggestions.fetchSearchSuggestions({text: project.name.en, requestType: 'RESIDENTIAL'})
    // False when the request failed and undefined when no property was suggested. The search below
    // then goes without a suggestion.
    const row = suggested.isSuccessful && suggested.data.find(({objectType}) => objectType === 'PROPERTY')
    expect(await find({_autoSuggestionItem: row ? createAutoSuggestionItem(row) : undefined})).toEqual(
      homesWhere(home => home.project === project),
    )
    // Free text may match other projects too, so the project's homes need only be among the
    // results.
    expect(await find({freetext: project.name.en})).toEqual(expect.arrayContaining(homesWhere(home => home.project === project)))
  })

  test('the service knows every choice of every filter', async () => {
    const {find} = await openMarket(country, locale)
    const reference = FILTER_REFERENCE[locale]
    // The keys are those of filterFields, where field and kind are looked up below. As the record
    // is partial, the compiler doesn't ask for a filter that is missing, so a new one has to be
    // added by hand.
    const choices: Partial<Record<keyof typeof filterFields, FilterChoice[]>> = {
      sort: reference.SORT,
      beds: leavesOf(reference.RENTAL_BEDRROM),
      baths: reference.BATHROOM,
      carPark: reference.CARPARK,
      tenure: reference.TENURE.RESIDENTIAL,
      furnishing: reference.FURNISHING,
      floor_level: reference.FLOOR_LEVEL,
      lease_term: reference.LEASE_TERM.RESIDENTIAL,
      availability: reference.AVAILABILITY,
      unitFeatures: reference.UNIT_FEATURES,
      projectFeatures: reference.FACILITIES,
      listingFeatures: reference.LISTING_FEATURES,
      propertyUnitType: reference.PROPERTY_UNIT_TYPE,
      roomType: reference.ROOM_TYPE,
      tenantGender: reference.TENANTS_GENDER,
      tenancyConditions: reference.TENANCY_CONDITIONS,
      cookingType: reference.COOKING_RULES,
    }
    const searches = Object.entries(choices).flatMap(([id, list]) => {
      const {field, kind} = filterFields[id as keyof typeof filterFields]
      // One search for each choice. A field of kind texts takes a list, so a code 'A' goes in as
      // ['A'], and for other kinds as 'A'.
      return list.map(({code}) => ({[field]: kind === 'texts' ? [code] : code}))
    })
    // Types may be nested one level deeper. A type with children gives those and one without gives
    // itself, so X with X1 and X2 beside Y becomes X1, X2, Y.
    const types = reference.PROPERTY_TYPE.flatMap(market =>
      market.children!.map(group => ({
        market: market.code,
        property_type: group.code,
        property_type_code: group.children!.flatMap(type => type.children ?? type).map(({code}) => code),
      })),
    )
    // That find doesn't throw is the whole check, and a search without results passes. The
    // searches can run at once because find makes a results model for each.
    await Promise.all([...searches, ...types].map(find))
  })
})

/**
 * A fixed wait of 20 ms for what a picker loads after open, which the tests call without awaiting
 * it.
 */
const loaded = () => new Promise(resolve => setTimeout(resolve, 20))

test('in Singapore, homes are found in the districts, areas and estates that were ticked, and at the stations', async () => {
  const {find, homes, homesWhere, store} = await openMarket('sg', 'en-SG')
  await store.referenceDataService.loadReferenceData()
  const {searchByDistrictViewModel, searchByAreaViewModel, searchByHDBEstatesViewModel, searchByMRTViewModel} = store
  const criteria = SearchCriteria.newResidential()
  // The second home has an estate, so the estate picker gets at least one code, and lies in
  // another district, so the district picker gets two.
  const [one, other] = [homes[0], homes.find(({project}) => project.estate && project.district !== homes[0].project.district)!]
  for (const [picker, kind, placeOf] of [
    [searchByDistrictViewModel, 'district', AutoSuggestionItem.fromDistricts],
    [searchByAreaViewModel, 'area', AutoSuggestionItem.fromZones],
    [searchByHDBEstatesViewModel, 'estate', AutoSuggestionItem.fromHDBEstates],
  ] as const) {
    picker.open(criteria)
    await loaded()
    // A project without an area or estate adds no code, so there may be one instead of two.
    const codes = [one, other].flatMap(({project}) => project[kind] ?? [])
    for (const code of codes) picker.toggleSelection(code)
    expect(await find({_autoSuggestionItem: placeOf(picker.selectedItems)})).toEqual(
      homesWhere(({project}) => codes.includes(project[kind]!)),
    )
    // The earlier ticks are removed first, so that the next search is for '-1' alone. For that one
    // it only matters that something is found.
    picker.clearSelectedCodes()
    picker.toggleSelection('-1')
    expect((await find({_autoSuggestionItem: placeOf(picker.selectedItems)})).length).toBeGreaterThan(0)
  }

  for (const id of ['NS22/TE14', 'EW2/DT32']) searchByMRTViewModel.selectCode(id)
  const stations = AutoSuggestionItem.fromMRT(searchByMRTViewModel.selectedCodes)
  // The expectation is worked out from distance and not from a field of the project. The pattern
  // is anchored at both ends, so Tampines East doesn't count as Tampines.
  expect(await find({_autoSuggestionItem: stations})).toEqual(
    homesWhere(({project}) => stationsNear('sg', project, 1.2).some(({station}) => /^(Orchard|Tampines)$/.test(station.name.en))),
  )
})

test.each([
  ['my', 'en-MY'],
  ['th', 'th-TH'],
] as const)('in %s, homes are found in the state, the district and the areas that were chosen', async (country, locale) => {
  const {find, homes, homesWhere, store} = await openMarket(country, locale)
  await store.referenceDataService.loadReferenceData()
  const {searchByStateViewModel, selectDistrictsViewModel: picker} = store
  searchByStateViewModel.open()
  await loaded()
  // States are tried in turn, and the first with a suitable district is tested and ends the test.
  // If there is none, the throw after the loop keeps the test from passing with nothing checked.
  for (const state of searchByStateViewModel.regions) {
    picker.open(state.code)
    await loaded()
    // It takes two areas or more, because one is unticked below and another must remain, and a
    // home, so that the search for the district has something to find.
    const district = picker.all.find(({code, areas = []}) => areas.length > 1 && homes.some(({project}) => project.district === code))
    if (!district) continue
    const codes = picker.all.map(({code}) => code)
    // Nothing is ticked yet, and the place is then expected to be the whole state, with all its
    // districts.
    expect(await find({_autoSuggestionItem: picker.placeIn(state)})).toEqual(homesWhere(({project}) => codes.includes(project.district)))
    picker.toggleDistrictSelection(district)
    expect(await find({_autoSuggestionItem: picker.placeIn(state)})).toEqual(homesWhere(({project}) => project.district === district.code))
    // Ticking the district is expected to have ticked its areas, so toggling the first takes it
    // away: of areas 1, 2 and 3 the homes in 2 and 3 remain.
    const [left, ...areas] = district.areas!
    picker.toggleAreaSelection(left)
    expect(await find({_autoSuggestionItem: picker.placeIn(state)})).toEqual(
      homesWhere(({project}) => areas.some(({code}) => code === project.area)),
    )
    return
  }
  throw new Error('No state has a district with areas')
})
