import {type Answers, type Call, Refusal} from '../http/answers.ts'
import {anything, list, members, oneOf, optional, plainFlag, plainList, plainNumber, record, text} from '../http/checks.ts'
import type {Row} from '../state/UserRecords.ts'

const query = {userId: text, status: list(oneOf('ACT', 'INACT', 'DEL'))}

const shown = ({id, owner: _owner, market: _market, ...search}: Row<'savedSearch'>) => ({saveSearchId: String(id), ...search})

/** One account serves every country, whose places and money mean nothing in another. */
function kept(call: Call) {
  const {status} = call.query(query)
  const {market} = call
  return call.world.users
    .all('savedSearch', call.owner)
    .filter(search => search.market === market && (status as string[]).includes(search.status))
}

/** The same search, whatever order its parameters came in. */
const signature = (params: unknown) =>
  JSON.stringify(
    Object.entries((params ?? {}) as object)
      .filter(([name, value]) => value !== undefined && value !== null && value !== '' && name !== 'alertName')
      .toSorted(([a], [b]) => a.localeCompare(b)),
  )

/** The service is strict: where a search looks is told in texts, what it costs in numbers. */
export const searchParams = record({
  locale: oneOf('en', 'th'),
  listing_type: optional(oneOf('sale', 'rent')),
  market: optional(oneOf('residential', 'commercial', 'all')),
  ...members(
    'alertName region_code keyword property_type newProject auctionProperties unitFeatures projectFeatures propertyUnitType',
    text,
  ),
  ...members('distance center_lat center_long freetext mrt_stations tracker STREET', text),
  ...members('area_code district_code hdb_estate zone_ids sub_zone_ids', plainList(text)),
  ...members('property_type_code floor_level furnishing tenure availability roomType tenantGender tenancyConditions', plainList(text)),
  ...members('beds baths carPark maxTenants', plainList(plainNumber)),
  ...members('minprice maxprice minPricePerArea maxPricePerArea minsize maxsize minsize_land maxsize_land mintop maxtop', plainNumber),
  ...members('listing_posted distanceToMRT with_stream isLiveTourAvailable with_floorplans', plainNumber),
  ...members('isVerifiedListing isDiversityFriendly', plainFlag),
  cookingType: optional(plainList(text)),
  lease_term: optional(list(text)),
  // Buildings and agents go by numbers, also as texts.
  property_id: anything,
  agent: anything,
})

const newSearch = record({
  email: optional(text),
  userId: text,
  alertName: text,
  source: text,
  application: oneOf('IOS', 'ANDRD'),
  personId: plainNumber,
  searchParams,
  status: oneOf('ACT'),
  mobileParams: record({locationLabel: text, locationType: optional(text)}),
  additionalParams: optional(record({SCHOOL: plainNumber})),
})

export const savedSearch: Answers = {
  'GET /v2/save-search/count': call => ({data: {count: kept(call).length}}),

  'GET /v2/save-search': call => ({status: 200, data: kept(call).toReversed().map(shown)}),

  'POST /v2/save-search/isSavedSearch': call => {
    const asked = signature(call.body(searchParams))
    const same = kept(call).filter(search => signature(search.searchParams) === asked)
    return {data: {isSavedSearch: same.length > 0, savedSearch: same.map(shown)}}
  },

  'POST /v2/save-search': call => {
    call.query({})
    const search = {...call.body(newSearch), createdOn: new Date().toISOString()}
    const id = call.world.users.add('savedSearch', call.owner, {...search, market: call.market})
    return {data: {saveSearchId: String(id), ...search}}
  },

  'PATCH /v2/save-search': call => {
    call.query({})
    const {
      saveSearchId,
      isPatch: _isPatch,
      ...changes
    } = call.body(
      record({saveSearchId: text, isPatch: plainFlag, status: optional(oneOf('ACT', 'INACT', 'DEL')), alertName: optional(text)}),
    )
    const search = call.world.users.all('savedSearch', call.owner).find(({id}) => String(id) === saveSearchId)
    if (!search) throw new Refusal(404, 'No saved search has this id')
    return {data: shown(call.world.users.change(search, JSON.parse(JSON.stringify(changes))))}
  },
}
