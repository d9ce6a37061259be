import type {Hono} from 'hono'
import {createSandbox} from '../server'

const price = 'type currency label symbol min max'
const media = 'fragment mediaFields on Media { url urlTemplate thumbnailUrl }'
const pictures = 'cover { ...mediaFields } medias { ...mediaFields } floorPlanImages { ...mediaFields }'

const card = `fragment searchResultsListingFields on Listing {
  id channels kind locationTitle title formattedTitle { actual preview } subtitle shareLink tier isPremiumPlus updatedAt propertyType
  featureDescription prices { ${price} } ${pictures} youtubeIds address { formattedAddress lat lng hideMarker locality }
  attributes {
    floors furnishing bedroom bathroom carPark landArea builtUp unitType sizeUnit minimumPricePerSizeUnit maximumPricePerSizeUnit totalUnits
    completionDate pricePSF pricePerSizeUnitBuiltUp pricePerSizeUnitLandArea sizeUnitLandArea image360 image360s { roomType url } threeDUrl
    auctionDate minimumStay tenure facingDirection projectStage
  }
  organisations { id name logo { ...mediaFields } color displayName }
  listers { id type name license image { ...mediaFields } contact { phones { number label via } } }
  rates { builtUp landArea layout sizeUnit price { min max type } } transacted multilanguagePlace { enGB { level1 level2 level3 } }
  logo { ...mediaFields } greatDeal { dealTag } isLiveTourAvailable lcv3Fields { rentalType roomType maxTenants tenantGender }
} ${media}`

const row = `fragment bookmarkListingFields on Listing {
  id channels kind locationTitle title formattedTitle { actual preview } tier propertyType prices { ${price} } ${pictures} youtubeIds
  address { formattedAddress lat lng hideMarker locality }
  attributes {
    bedroom bathroom carPark landArea builtUp unitType sizeUnit minimumPricePerSizeUnit maximumPricePerSizeUnit totalUnits completionDate
    auctionDate projectStage
  }
  organisations { name logo { ...mediaFields } color }
  listers { name license image { ...mediaFields } contact { phones { number label } } } multilanguagePlace { enGB { level1 level2 level3 } }
} ${media}`

const unit = `bedroom bathroom landArea builtUp carPark furnishing floorZone buildingAge maintenanceFee layout landTitleType tenure availableDate
  aircond pricePSF pricePerSizeUnit minimumPricePerSizeUnit maximumPricePerSizeUnit facingDirection unitType occupancy titleType promotion
  highlight sizeUnit completionDate completionStatus projectStage bumiDiscount totalUnits availableUnits downloadUrl threeDUrl image360
  projectLicense projectLicenseValidity projectAdvertisingPermit projectAdvertisingPermitValidity projectBuildingReferenceNo
  projectApprovalAuthorityBuildingPlan projectLandEncumbrance electricity certificate propertyCondition phoneLine maidRooms maidBathroom`

const report = 'agentId createdOn listingId review { reviewEnum reviewText } type updatedOn userId'
const levels = 'level1 level2 level3 level10 level20 level30 level40 level50'

const search = `query SEARCH_QUERY_BY_ASC(
  $channels: [String!], $customTexts: [String], $placeIds: [String], $nanoIds: [String], $globalIds: [String], $developerId: String
  $organisationId: String, $poiIds: [String], $distance: Int, $sortBy: String, $filters: ListingFilter, $pageToken: String, $pageSize: Int
) {
  ascListings(
    channels: $channels, customTexts: $customTexts, placeIds: $placeIds, nanoIds: $nanoIds, globalIds: $globalIds, developerId: $developerId
    organisationId: $organisationId, poiIds: $poiIds, distance: $distance, sortBy: $sortBy, filters: $filters, pageToken: $pageToken
    pageSize: $pageSize
  ) {
    items { ...searchResultsListingFields } totalCount nextPageToken searchToken multilanguagePlaces { placeId enGB { ${levels} } }
    poiSuggestions {
      id type additionalInfo { ... on SuggestionAdditionalStationInfo { stops { routeId subType } name { enGB } } }
    }
    developerSuggestion { id name }
  }
} ${card}`

const home = `query ascListing($id: String!, $shouldUseV5: Boolean) {
  listing: ascListing(id: $id, shouldUseV5: $shouldUseV5) {
    channels id agencyPropertyNumber isSaleableAreaVerified shareLink locationTitle title formattedTitle { actual } subtitle tier
    categoryTypeCode propertyType prices { ${price} minPricePerSizeUnitByBuiltUp maxPricePerSizeUnitByBuiltUp unifiedType } ${pictures}
    youtubeIds description updatedAt publishedAt address { locality formattedAddress lat lng hideMarker }
    unitFeatures { code description { enGB } } buildingFacilities { code description { enGB } } featureDescription referenceCode transacted
    multilanguagePlace { enGB { level1 level2 level3 } }
    attributes {
      auctionDate bathroom bedroom extraroom landArea carPark builtUp furnishing floorZone buildingAge maintenanceFee layout landTitleType
      tenure availableDate aircond pricePSF pricePerSizeUnit minimumPricePerSizeUnit maximumPricePerSizeUnit facingDirection unitType
      occupancy titleType promotion highlight sizeUnit sizeUnitLandArea bumiDiscount threeDUrl image360 image360s { roomType url }
      propertyCondition maidRooms maidBathroom floors electricity certificate phoneLine hideBuildingName unexpiredLeaseYear
      landAreaDimension builtUpDimension pricePerSizeUnitBuiltUp pricePerSizeUnitLandArea storeys unit block buildingId township isBumiLot
      unifiedElectricity { phase supply } lift { cargo totalPassenger capacity } maxTenants tenantGender ownerStays cookingType petFriendly
      wifiIncluded utilitiesIncluded visitorsAllowed roomType
    }
    listers {
      id type name license image { ...mediaFields } website contact { phones { label number via } } createdAt
    }
    organisations {
      id type name email license website description color logo { ...mediaFields } address { formattedAddress }
      contact { phones { number label } emails }
    }
    isLiveTourAvailable
  }
} ${media}`

const project = `query getListingDetails($id: String!, $category: String!) {
  listing(id: $id) {
    id channels shareLink title subtitle tier propertyType color prices { ${price} }
    greatDeal { dealStartDate dealEndDate dealTypes { valueCode description displayOrder } title remarks status } ${pictures} youtubeIds
    image360s logo { ...mediaFields } description updatedAt address { formattedAddress lat lng hideMarker } featureDescription
    referenceCode multilanguagePlace { enGB { level1 level2 level3 } }
    review { title snippet url cover { ...mediaFields } listing { id } }
    attributes { ${unit} maintenanceFeeByPsf image360s { roomType url } hideBuildingName }
    organisations {
      id type name email license website description logo { ...mediaFields } color contact { phones { number label } emails }
      image { ...mediaFields } root { id name } children { id name }
    }
    listers { id type name jobTitle license website description image { ...mediaFields } }
    banner { title imageUrl link } features { title description media { ...mediaFields } }
    properties {
      unitTypeCategory channels id shareLink title subtitle propertyType color prices { ${price} } ${pictures} description
      address { formattedAddress lat lng hideMarker } attributes { ${unit} youtubeId internet }
    }
  }
  articles(category: $category, projectId: $id) { items { title cover { url } snippet url id thumbnail { url } } }
} ${media}`

const agent = `query ascLister($id: String!) {
  ascLister(id: $id) {
    id type name license description jobTitle contact { phones { number label } emails bbms } image { ...mediaFields }
    socialMedias { label link } website shareLink startWorkDate specialistLocations { level1 level2 } specialistPropertyTypes
    organisation {
      id license address { formattedAddress } name logo { url urlTemplate } image { url urlTemplate } color
    }
  }
} ${media}`

const developer = `query organisation($id: String!, $pageSize: Int, $pageToken: String) {
  organisation(id: $id) {
    id type name license website logo { ...mediaFields } address { formattedAddress } description
    image { type url thumbnailUrl urlTemplate } root { id } contact { phones { number label } emails } shareLink
    properties(pageSize: $pageSize, pageToken: $pageToken) { items { ...searchResultsListingFields } totalCount nextPageToken }
  }
} ${card}`

const deals = `query ($placeIds: [String], $pageToken: String) {
  ascListings(
    channels: ["new"], placeIds: $placeIds, filters: {hasGreatDeal: true}, isIncludeListingSummary: true, pageSize: 20, pageToken: $pageToken
  ) {
    items {
      ...searchResultsListingFields
      greatDeal { title dealTypes { valueCode description displayOrder } dealStartDate dealEndDate dealTag }
    }
    listingSummary { new { locations { id type resolution title } } } multilanguagePlaces { placeId enGB { level1 level2 level3 } }
    totalCount nextPageToken
  }
} ${card}`

const suggestions = `query SUGGESTION_QUERY(
  $query: String!, $channel: Channel, $maxSuggestions: Int, $types: [String], $administrativeArea: String
) {
  ascSuggestions(
    query: $query, channel: $channel, administrativeArea: $administrativeArea, maxSuggestions: $maxSuggestions, types: $types
  ) {
    items {
      id parentNanoId nanoId type title subtitle label organisationId multilanguagePlace { placeId nanoId enGB { ${levels} } }
    }
  }
}`

const areas = `query ascLocationSuggestions($level1: String) {
  ascLocationSuggestions(level1: $level1) {
    items { id type title subtitle label multilanguagePlace { enGB { level1 level2 level3 } } }
  }
}`

const trains = `query queryTrainSuggestion {
  ascTrainSuggestions { routes { ...train } stations { ...train } }
}`.replaceAll(
  '...train',
  `id type label title subtitle additionalInfo {
    ... on SuggestionAdditionalRouteInfo { subType name { enGB } routeCode routeColorCode routeDisplaySequence }
    ... on SuggestionAdditionalStationInfo {
      name { enGB }
      stops {
        subType isExternalStop routeId routeCode routeName { enGB } routeColorCode stopDisplaySequence stopIsUnderConstruction
        routeDisplaySequence
      }
    }
  }`,
)

const account = `{
  user: viewer {
    id comId displayName avatarFullPath email firstLoginDate isCustomer firstName { enGB } lastName { enGB }
    contact { phone: consumerPrimaryPhone { isVerified number code: phoneCode { value: description } } }
  }
}`

const kept = `query ($pageToken: Int = 1) {
  results: viewerBookmarks(input: {limit: 300, page: $pageToken}) {
    items { listing { ...bookmarkListingFields } } pagination { page limit total nextPageToken }
  }
} ${row}`

const title = 'displayName { enGB }'
const titles = `${title} slugifiedName { enGB } newLaunchName { enGB }`
const around = (name: string) => `associateLocations { id locationType associationType name { ${name} } }`
const figures = 'lower median n upper yoy'

const pastSales = (row: string) => `query queryTransactionSearch(
  $locationId: String!, $propertyConfig: PropertyConfig!, $sortBy: String, $page: Int, $pageSize: Int
) {
  transactionSearch(locationId: $locationId, propertyConfig: $propertyConfig, sortBy: $sortBy, page: $page, pageSize: $pageSize) {
    items { ...row } transactionWindow { from to } meta { totalCount totalTransaction pageSize }
  }
} fragment row on ${row}`

const soldByProject = pastSales(`RollUpTransactionItem {
  agricultureTypes buildingTypes medianPrice medianPricePerSqft tenures transactionCount
  location { id locationType name { ${titles} } ${around(titles)} }
}`)

const soldOneByOne = pastSales(`TransactionSearchDetail {
  location { id locationType ${around(title)} } saleDate area landAreaSqft lotSizeSqft price pricePerSqft bedrooms buildingType
  buildingSubType builtUpSqft floors street tenure propertyCategoryType agricultureType
}`)

const snapshot = `query transactionSnapshot($locationId: String!, $propertyConfig: PropertyConfig!) {
  transactionSnapshot(locationId: $locationId, propertyConfig: $propertyConfig) {
    totalTransaction price { ${figures} } pricePerSqft { ${figures} } transactionWindow { from to }
    trendingMedianPricePerSqft { medianPrice month n values }
  }
}`

const soldPlaces = `query ($keyword: String!, $pageSize: Int, $sort: String, $category: String, $locationTypes: [String]) {
  ascLocationSearch(
    keyword: $keyword, pageSize: $pageSize, sort: $sort, transactionPropertyCategoryType: $category, locationTypes: $locationTypes
  ) {
    items {
      id nanoId locationType administrativeLevel name { ${title} } ${around(title)}
      property { propertyType { name { ${title} } } tenure { name { ${title} } } }
    }
  }
}`

const recommended = `query ($userId: String!, $transactionConfig: TransactionConfigInput!) {
  locationRecommendations(userId: $userId, count: 6) {
    channel type
    recommendations {
      locationType
      items {
        id globalId type title label locationType locationLevel multilanguageTitle { enGB }
        associateLocations { id legacyId locationType legacyPlaceId locationLevel name { ${title} } }
      }
    }
    transactions(transactionConfig: $transactionConfig) @include(if: true) {
      items { price { ${figures} } pricePerSqft { ${figures} } transactionWindow { from to } }
    }
  }
}`

const soldAlike = `query transactedData(
  $location1: String, $location2: String, $location3: String, $lang: AcceptLanguage, $buildingId: Int, $propertyType: String
  $propertyCategory: String, $landedType: String, $pageSize: Int
) {
  transactedData(
    location1: $location1, location2: $location2, location3: $location3, lang: $lang, buildingId: $buildingId, propertyType: $propertyType
    propertyCategory: $propertyCategory, landedType: $landedType, pageSize: $pageSize
  ) {
    items { address amount bedroom builtUp date floor landArea propertyType tenure psfNet psfGross }
    meta { title additionalInfo { psfGrowth rentalYield lastTransactedDate } }
  }
}`

const articles = `query articles($category: String!, $pageSize: Int, $pageToken: Int) {
  articles(category: $category, pageSize: $pageSize, pageToken: $pageToken) {
    items { id title url category snippet thumbnail { url } } totalCount nextPageToken
  }
}`

const enquiry = (field: string, more: Record<string, string>, answer = '') => {
  const sent = Object.entries({id: 'String!', appId: 'String!', input: 'EnquireInput', ...more})
  return `mutation ${field}(${sent.map(([name, type]) => `$${name}: ${type}`).join()}) {
    ${field}(${sent.map(([name]) => `${name}: $${name}`).join()}) { code message statusCode ${answer} }
  }`
}
const toListing = enquiry('enquireListing', {sectionType: 'Int', intents: '[String]', leadManagement: 'LeadManagement'}, 'userExists')

const country = {locationId: 'ctr_23684', propertyConfig: {propertyCategoryType: 'RESIDENTIAL', tenure: null, minPrice: 100_000}}
const lead = {listerRole: 'agent', leadSourceAction: 'call', leadSourcePage: 'LDP', leadIntent: 'BUY', platform: 'android'}

const changeOfPhone = 'mutation ($input: UpdateViewerInput!) { updateProfile(input: $input) { id } }'
const phone = (phoneCode: string) => () => ({
  input: {lastName: {enGB: 'Lee'}, contact: {consumerPrimaryPhone: {number: '123456789', phoneCode, isVerified: true}}},
})

let sandbox: Hono
let headers: Record<string, string>
let known: Record<'home' | 'project' | 'agent' | 'developer' | 'user' | 'building', string>

async function ask(query: string, variables?: object, others: Record<string, string> = {}) {
  const body = JSON.stringify({query, variables})
  const answer = await sandbox.request('/v1/graphql', {method: 'POST', headers: {...headers, ...others}, body})
  return answer.json() as Promise<any>
}

beforeAll(async () => {
  sandbox = await createSandbox({inMemory: true})
  headers = {'content-type': 'application/json', market: 'MY', 'x-market': 'vedidazev'}
  const login = JSON.stringify({email: 'demo@zorvani.example', password: 'welcome-home'})
  const tokens = await (await sandbox.request('/authenticator/emailLogin', {method: 'POST', headers, body: login})).json()
  headers.cookie = `auth_at=${tokens.accessToken};auth_rt=${tokens.refreshToken};auth_idt=${tokens.idToken}`
  const {data} = await ask(`{
    viewer { id }
    sale: ascListings(channels: ["sale"]) { items { id listers { id } } }
    new: ascListings(channels: ["new"]) { items { id organisations { id } } }
    sold: transactionSearch(locationId: "ctr_23684", propertyConfig: {}) { items { ... on RollUpTransactionItem { location { id } } } }
  }`)
  const listed = data.sale.items.find(({listers}: {listers: unknown[]}) => listers.length > 0)
  const [launch] = data.new.items
  const [{location: building}] = data.sold.items
  known = {
    home: listed.id,
    agent: listed.listers[0].id,
    project: launch.id,
    developer: launch.organisations[0].id,
    user: data.viewer.id,
    building: building.id,
  }
})

type Variables = () => object
const none = () => ({})
const byId = (name: keyof typeof known) => () => ({id: known[name]})

test.each<[string, string, Variables]>([
  ['a search', search, () => ({channels: ['sale', 'new'], customTexts: ['condo'], filters: {propertyTypes: ['AR'], tenure: 'F'}})],
  ['a search without newer places', search.replaceAll(/\$?nanoIds: (\[String\]|\$nanoIds),/g, ''), () => ({channels: ['rent']})],
  ['land', search, () => ({channels: ['sale'], filters: {propertyTypes: ['G'], priceRange: {min: null, max: 9e9}}})],
  ['a home', home, () => ({id: known.home, shouldUseV5: true})],
  ['a project', project, () => ({id: known.project, category: 'primary-pdp'})],
  ['an agent', agent, byId('agent')],
  ['a developer, from the first page on', developer, () => ({id: known.developer, pageToken: 1})],
  ['deals', deals, () => ({placeIds: [], pageToken: null})],
  ['suggestions', suggestions, () => ({query: 'bukit ', channel: 'SALE', maxSuggestions: 30, types: ['location', 'property']})],
  ['states', areas, () => ({level1: ''})],
  ['trains', trains, none],
  ['the account', account, none],
  ['kept homes', kept, none],
  ['another phone', changeOfPhone, phone('PHONE_CODE_MY')],
  [
    'a report',
    `mutation ($input: ListingFeedbackInput) { sendListingFeedback(input: $input) { ${report} } }`,
    () => ({
      input: {agentId: known.agent, listingId: known.home, review: {reviewEnum: ['fake-listing'], reviewText: ''}, userId: known.user},
    }),
  ],
  [
    'whether a home was reported',
    `query ($listingId: String!, $userId: String!) { listingFeedback(listingId: $listingId, userId: $userId) { ${report} } }`,
    () => ({listingId: known.home, userId: known.user}),
  ],
  ['what was sold, by project', soldByProject, () => ({...country, sortBy: 'median-psf-asc', page: 2, pageSize: 20})],
  [
    'what was sold in a building',
    soldOneByOne,
    () => ({locationId: known.building, propertyConfig: {}, sortBy: '', page: 1, pageSize: 10}),
  ],
  ['what homes cost in the country', snapshot, () => country],
  ['where something was sold', soldPlaces, () => ({keyword: 'bukit', sort: 'suggestionSort', category: 'LAND', locationTypes: ['CITY']})],
  ['recommended places', recommended, () => ({userId: '', transactionConfig: {propertyCategoryType: 'COMMERCIAL'}})],
  [
    'homes sold nearby',
    soldAlike,
    () => ({location1: 'Selangor', location2: 'Petaling', lang: 'enGB', landedType: 'Landed', pageSize: 10}),
  ],
  ['articles', articles, () => ({category: 'lifestyle'})],
  ['a call to an agent about a home', toListing, () => ({id: known.home, appId: '', input: {email: 'a@b.example'}, leadManagement: lead})],
  ['a letter to a developer', toListing, () => ({id: known.project, appId: '', sectionType: 2, intents: ['floor_plans', 'brochures']})],
  ['a letter to an agent', enquiry('enquireLister', {leadManagement: 'LeadManagement'}), () => ({id: known.agent, appId: ''})],
  ['a letter to a company', enquiry('enquireOrganisation', {}), () => ({id: known.developer, appId: ''})],
])('answers every question that the service has: %s', async (_, question, variables) => {
  const {data, errors} = await ask(question, variables())
  expect(errors).toBeUndefined()
  expect(Object.values(data)).not.toContain(null)
})

test.each<[string, string, Variables, string]>([
  ['a type by a name of their own', `{ ascListings { items { prices { ...p } } } } fragment p on Price { min }`, none, 'Unknown type'],
  ['a project for a listing', `{ listing(id: "1") { ...row } } fragment row on Listing { id }`, none, 'cannot be spread here'],
  ['more of a phone than it tells', agent.replace('number label', 'number label via'), byId('agent'), 'Cannot query field "via"'],
  ['an id that may be missing', home.replace('String!', 'String'), byId('home'), 'expecting type "String!"'],
  [
    'the building of a past sale for a place',
    soldOneByOne.replace('saleDate', 'location { name { enGB } }'),
    () => country,
    'query field "name"',
  ],
  ['a place’s id among homes for its id among sales', snapshot, () => ({...country, locationId: '1001'}), 'not found'],
  ['a phone’s country as people write it', changeOfPhone, phone('+60'), '"phoneCode" is "+60"'],
  ['articles about anything', articles.replace('String!', 'String'), () => ({category: 'news'}), 'expecting type "String!"'],
  ['an order that it doesn’t know', search, () => ({sortBy: 'newest'}), '"sortBy" is "newest"'],
  ['a variable from nowhere', search, () => ({chanels: ['sale']}), '"$chanels" is neither'],
  ['somebody else’s reports', '{ listingFeedback(listingId: "1", userId: "0") { createdOn } }', none, '"userId" is "0"'],
])('refuses clients that take %s', async (_, question, variables, reason) => {
  const {errors} = await ask(question, variables())
  expect(errors[0].message).toContain(reason)
})

test('refuses clients of another market', async () => {
  expect(await ask(trains, {}, {'x-market': 'sg'})).toEqual({error: expect.stringContaining('x-market')})
})
