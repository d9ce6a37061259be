/*
 * Checks what the tracker sends for each kind of report by calling it through sent, which spies on
 * segmentClient.track and returns the single event as plain JSON. One tracker, built once over a
 * fake store, serves all the tests; its ad server and lead log are mocks whose calls are counted.
 * The first groups cover searches, goods and leads in detail, and the table at the end checks one
 * report per row. Call counts are cleared before each test, while the mocks themselves stay.
 */
import type {AppState} from '@/core/older/AppState'
import type {AppStore} from '@zv/base/store/AppStore'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {segmentClient} from '../client/segmentClient'
import type {Analytics} from '../useAnalytics'
import {trackerOf} from './trackerOf'

// Jest lifts this call above the imports, so the client is loaded with an Outbox whose add does
// nothing.
jest.mock('@/core/analytics/Outbox', () => ({
  Outbox: class {
    add() {}
  },
}))

// The build says that it has no second service.
jest.spyOn(console, 'info').mockImplementation()

/**
 * The listing shared by most tests. Its raw price is text and its ids are numbers, so that the
 * tests can see both converted: '1200000' becomes 1200000, and 17 becomes '17' as a product id.
 */
const listing: ListingRecord = {
  id: 17,
  isSale: true,
  typeCode: 'SALE',
  propertyTypeGroup: 'N',
  propertyTypeText: 'Condominium',
  propertyName: 'River Place',
  rawPrice: '1200000',
  isPromoted: true,
  promotedTypes: ['Type 1'],
  isVerified: true,
  agent: {id: 5, isVerified: true},
  analyticsInfo: {page: 2, rankingInPage: 3, limit: 20},
}

/**
 * What the gallery reports and the advertisement form have in common; each row adds its own media
 * or lead type.
 */
const gallery = {currentPage: 'ListingDetail', originPage: 'ListingSearch', listing, position: 0, limit: 8} as const

/**
 * The flags have to be set before trackerOf runs, because the search functions read
 * isExplainerLabelAvailable only once.
 */
const appState = {country: 'th', isExplainerLabelAvailable: true, isNewEnquiryFlowEnabled: true} as AppState
/**
 * Takes the place of the real ad analytics, with just the three methods that the reports call
 * here.
 */
const pixels = {trackLead: jest.fn(), trackListingImpression: jest.fn(), trackProductClicked: jest.fn()}
const leadLog = {trackLead: jest.fn()}
/**
 * Built once for the whole file, so the plugins are added to the shared client a single time.
 */
const tracker = trackerOf({appState, kevelAnalytics: pixels as object, bffAnalytics: leadLog} as unknown as AppStore)

/** What one call sends, as it travels. */
function sent(report: (analytics: Analytics) => void) {
  // Spying again on the same method returns the existing spy, so the reset is what drops the calls
  // of an earlier sent within one test.
  const track = jest.spyOn(segmentClient, 'track').mockReset()
  report(tracker)
  // The round trip through JSON removes keys whose value is undefined, as sending would, but keeps
  // null. The fallback to an empty object is needed because undefined cannot be parsed back from
  // JSON.
  const events = track.mock.calls.map(([name, properties]) => ({event: name, ...JSON.parse(JSON.stringify(properties ?? {}))}))
  // No report may send two events; with none sent, the result is undefined.
  expect(events.length).toBeLessThan(2)
  return events[0]
}

// Clears the recorded calls but keeps the implementations, so console.info stays silent and the
// counts of pixels and leadLog start from zero.
beforeEach(() => jest.clearAllMocks())

describe('a search', () => {
  // Made once for the group. Both tests only read it, and a test that changed it would affect the
  // other.
  const criteria = SearchCriteria.newResidential()
  criteria.setBeds(['2', '5'])
  criteria.setDistanceToMrt(0.5)
  criteria.setMinLandSize(900)
  criteria.setAutoSuggestionItem({objectType: 'DISTRICT', objectId: 'D09', displayText: 'Orchard'})
  criteria.setTenancyConditions(['ownerStays', 'allowPets'])
  criteria.setUnitFeatures(['AIRC', 'BALC'])
  const search = {
    origin: 'ListingSearch' as const,
    searchId: 's1',
    resultCount: 40,
    searchCriteria: criteria,
    param: criteria.toSearchCriteriaParam({locale: 'en-SG'}),
  }

  // The label is compared with toEqual, which fails on any extra key; this is how filters that
  // were never set are shown to stay out.
  test('tells what was asked for, and nothing that was not', () => {
    const {event, category, label, eventData} = sent(({trackSearch}) => trackSearch(search))
    expect({event, category, payload: eventData.eventPayload}).toEqual({
      event: 'Search',
      category: 'SaleCore',
      payload: {searchType: 'SuggestedDistrict'},
    })
    // Several values change on the way: five beds become '5+', a distance of 0.5 becomes '0.5_km',
    // and ownerStays is reported as noOwnerStays. The chosen suggestion fills both displayText and
    // the district in location.
    expect(label).toEqual({
      intent: 'Sale',
      resultCount: 40,
      searchId: 's1',
      bed: ['2', '5+'],
      minLand: 900,
      distanceToMRT: ['0.5_km'],
      displayText: 'Orchard',
      tenancyConditions: ['noOwnerStays', 'allowPets'],
      unitFeatures: ['AIRC', 'BALC'],
      location: {district: ['D09']},
    })
  })

  test('of a cluster on the map names no place', () => {
    // Sends the same search twice with only loc changed, so the difference in location can come
    // from nothing else. Cluster gives an empty object, Marker still gives district D09.
    const at = (loc: 'Cluster' | 'Marker') => sent(({trackSearch}) => trackSearch({...search, loc})).label.location
    expect([at('Cluster'), at('Marker')]).toEqual([{}, {district: ['D09']}])
  })
})

describe('listings as goods', () => {
  // Positions count from one over the whole list: with startPosition 20, the three listings get
  // 21, 22 and 23. They are sent as text.
  test('count on over the pages', () => {
    const page = {currentPage: 'ListingSearch' as const, param: {listingType: 'sale'}, listings: [listing, listing, listing]}
    const {products, list_id, eventData} = sent(({trackProductImpression}) => trackProductImpression({...page, startPosition: 20}))
    expect(products.map(({position}: {position: string}) => position)).toEqual(['21', '22', '23'])
    // The rank within the page comes from the listing's own analyticsInfo, so it is 3 here
    // although this is the first product.
    expect(products[0]).toMatchObject({product_id: '17', price: 1200000, brand: {PL_offset: ['Type 1'], rankInPage: 3, page: 2}})
    expect([list_id, eventData]).toEqual(['Listing Search', undefined])
    // An empty page still sends an event, but without the products key.
    expect(sent(({trackProductImpression}) => trackProductImpression({...page, listings: []}))).not.toHaveProperty('products')
  })

  // The same listing, with the same absolute position, is opened from two pages. From the search,
  // position 43 and rank 3 are sent; from the home page both are left out, even though the listing
  // still carries them.
  test.each([
    ['ListingSearch', 43, 3],
    ['HomePage', undefined, undefined],
  ] as const)('opened from %s, their rank is %s', (originPage, position, rankInPage) => {
    const product = {currentPage: 'ListingDetail' as const, originPage, listing, absolutePosition: 43, hasRentalProfile: false}
    const event = sent(({trackProductViewed}) => trackProductViewed(product))
    expect([event.position, event.brand.rankInPage, event.eventData.eventPayload.hasRentalProfile]).toEqual([position, rankInPage, 'False'])
  })

  // An impression sends no event to the client, whereas a click sends Product Clicked as well.
  // Each reaches the ad server once.
  test('a card seen and a press reach the ad server', () => {
    expect(sent(({trackListingImpression}) => trackListingImpression({origin: 'ListingSearch', listing}))).toBeUndefined()
    expect(sent(({trackProductClicked}) => trackProductClicked({currentPage: 'ListingSearch', listing})).event).toBe('Product Clicked')
    expect([pixels.trackListingImpression, pixels.trackProductClicked].map(({mock}) => mock.calls.length)).toEqual([1, 1])
  })
})

describe('a lead', () => {
  // The base for the lead tests; each one overrides only the field that it is about.
  const lead = {currentPage: 'ListingDetail', originPage: 'ListingSearch', listing, searchId: 's1', leadType: 'WhatsApp'} as const

  test('tells who was asked about what, from where', () => {
    // A renter profile with an empty budget and zero occupants counts as no profile, hence
    // hasRentalProfile 'False' below. The price type is sent in capitals.
    const event = sent(({trackLead}) => trackLead({...lead, renterProfile: {budgetMin: '', occupantAdults: 0}, priceType: 'psf'}))
    expect(event).toMatchObject({event: 'Lead', action: 'Lead', category: 'SaleConversion', label: 'Type=WhatsApp'})
    expect(event.eventData).toEqual({
      platform: 'MOBILE',
      eventPayload: {
        PL_offset: ['Type 1'],
        originPageType: 'Listing Search',
        searchId: 's1',
        verified: 'yes',
        everyoneWelcome: 'no',
        page: 2,
        rankInPage: 3,
        limit: 20,
        enquiry2: 'True',
        isAgentVerified: true,
        hasRentalProfile: 'False',
        priceType: 'PSF',
      },
    })
    // Agent and listing ids leave as text, though the record holds them as numbers.
    expect(event.metaData).toMatchObject({pageType: 'Listing Detail', agentId: '5', listingId: '17', listingProducts: ['Promote']})
  })

  // The listing still has rankInPage 3; the Shortlist origin alone keeps it out of the payload.
  test('from a list that the user keeps has no rank', () => {
    const {eventPayload} = sent(({trackLead}) => trackLead({...lead, originPage: 'Shortlist'})).eventData
    expect(eventPayload).not.toHaveProperty('rankInPage')
  })

  // Without a listing, verified is 'no' while isAgentVerified follows the agent. PL_offset is null
  // and not undefined, so it survives the JSON round trip. The lead intent BUY is reported as
  // Sale.
  test('on an agent’s page goes without a listing', () => {
    const agent = {agentId: 9, isVerified: true}
    const event = sent(({trackLead}) => trackLead({currentPage: 'AgentDirectoryDetail', agent, leadType: 'Call', leadIntent: 'BUY'}))
    expect(event).toMatchObject({
      category: 'Agent-Conversion',
      eventData: {eventPayload: {PL_offset: null, verified: 'no', isAgentVerified: true}},
    })
    // An exact comparison, so a listing id appearing here would fail the test.
    expect(event.metaData).toEqual({pageType: 'AgentDirectoryDetail', agentId: '9', intentType: 'Sale'})
  })

  // Each row gives a lead type, the event expected from trackLead, and the one expected from
  // trackLeadVerified. SaveContact sends neither, WhatsApp only the first, contact_form both.
  test.each([
    ['SaveContact', undefined, undefined],
    ['WhatsApp', 'Lead', undefined],
    ['contact_form', 'Lead', 'Lead_Verified'],
  ] as const)('by %s is reported as %s, verified as %s, and always logged', (leadType, name, verifiedName) => {
    expect(sent(({trackLead}) => trackLead({...lead, leadType}))?.event).toBe(name)
    expect(sent(({trackLeadVerified}) => trackLeadVerified({...lead, leadType}))?.event).toBe(verifiedName)
    // The log gets both calls in every row, even where no event was sent: false from trackLead,
    // then true from trackLeadVerified.
    expect(leadLog.trackLead.mock.calls.map(([, isVerified]) => isVerified)).toEqual([false, true])
    // The two reports together make a single call to the ad server.
    expect(pixels.trackLead).toHaveBeenCalledTimes(1)
  })
})

test.each<[string, (analytics: Analytics) => void, object]>([
  [
    'a screen without a category',
    ({trackViewScreen}) => trackViewScreen({currentPage: 'More', originPage: 'HomePage', shareRentalProfile: true}),
    {
      event: 'View Screen',
      category: 'OtherEngagement',
      metaData: {pageType: 'More'},
      eventData: {eventPayload: {originPageType: 'Homepage', hasRentalProfile: 'False', shareRentalProfile: 'True'}},
    },
  ],
  [
    'a card of the results, by its place in the whole list',
    ({trackViewSrpListingCard}) =>
      trackViewSrpListingCard({currentPage: 'ListingSearch', param: {}, searchId: 's1', screenLoadId: 'l1', listing, itemIndex: 45}),
    {event: 'View SRP Listing Card', category: 'RentEngagement', label: {rank: '46', screenload_id: 'l1'}},
  ],
  [
    'a listing taken off the shortlist',
    ({trackShortlist}) => trackShortlist({currentPage: 'Shortlist', listing, isShortlistAction: false}),
    {event: 'UnShortlist', action: 'UnShortlist', category: 'CondoSaleEngagement'},
  ],
  [
    'a gallery at its start',
    ({trackGalleryView}) => trackGalleryView({...gallery, mediaType: 'image'}),
    {event: 'GalleryView', eventData: {eventPayload: {mediaType: 'Photo', originPageType: 'Listing Search', limit: 8}}},
  ],
  [
    'a video that was watched',
    ({trackGalleryPlay}) => trackGalleryPlay({...gallery, mediaType: 'video', durationPlayed: '3.50', subPage: 'ImmersiveGallery'}),
    {
      event: 'GalleryPlay',
      eventData: {eventPayload: {mediaType: 'Video', originPageType: 'Listing Search', limit: 8, durationPlayed: '3.50'}},
      metaData: {pageTypeDynamic: 'ImmersiveGallery'},
    },
  ],
  [
    'a text that was opened',
    ({trackReadMore}) => trackReadMore({currentPage: 'ListingDetail', listing: {...listing, bathsCount: 0}}),
    {
      metaData: {listingType: 'sale', bathroom: 0, listingId: 17, origin: 'ListingDetail'},
      eventData: {link: 'ReadMore', more: 'undefined'},
    },
  ],
  [
    'the page after an advertisement’s form',
    ({trackClickNativeAdSuccessScreen}) => trackClickNativeAdSuccessScreen({...gallery, searchId: 's1', leadType: 'NativeAd_email'}),
    {
      event: 'Click-NativeAdLeadGenSuccessScreen',
      category: 'SaleEngagement',
      label: 'NativeAd_email',
      eventData: {eventPayload: {originPageType: 'Listing Search', searchId: 's1'}},
      metaData: {pageType: 'Listing Detail', intentType: 'Sale'},
    },
  ],
  [
    'rents that were compared without a filter',
    ({trackPriceWidget}) => trackPriceWidget({currentPage: 'PriceInsights', currentTab: 'rent'}),
    {event: 'Price Widget', action: 'PriceWidget', eventData: {eventPayload: {filter: {}, tab: 'Renting'}}},
  ],
  [
    'what somebody can spend',
    ({trackFinanceAddDetail}) =>
      trackFinanceAddDetail({
        currentPage: 'FinancialDetails',
        action: 'FinanceAddDetailApply',
        listing,
        financialDetailsData: {downpayment: 0},
      }),
    {event: 'Finance_Add_Detail', eventData: {eventPayload: {downpayment: 0}}, metaData: {pageType: 'FinancialDetails', listingId: '17'}},
  ],
  [
    'a city that nobody could name',
    ({trackCityFetchFailure}) => trackCityFetchFailure({error: {status: 503, data: {message: 'Down'}}}),
    {event: 'City Fetch Failed', category: 'AppSystem', label: {status_code: 503, response_message: 'Down'}},
  ],
  [
    'a sign-in',
    ({trackLogin}) => trackLogin({eventAction: 'LoginSuccessful', productSource: 'Shortlist'}),
    {event: 'Login', action: 'LoginSuccessful', eventData: {eventPayload: {loc: 'Header TopBar', productSource: 'Shortlist'}}},
  ],
  [
    'the start, in seconds',
    ({trackAppLoad}) => trackAppLoad({metrics: {featuresLoaded: 1235, navigationLoaded: 1234}}),
    {event: 'App Load', label: {features_loaded: 1.24, navigation_loaded: 1.23}},
  ],
  [
    'a link that could not be followed',
    ({trackDeeplink}) => trackDeeplink({url: 'https://a.example', error: new Error('Down')}),
    {
      action: 'ErrorReceivedDeeplink',
      eventData: {deeplinkUrl: 'https://a.example', responsePayload: {listingDetails: {}, listingResults: {}, payloadStatus: {}}},
    },
  ],
  [
    'insights for any number of rooms',
    ({trackPriceInsights}) => trackPriceInsights({currentPage: 'ProjectInsights', bed: 0, intentType: 'sale'}),
    {event: 'Price Insights', eventData: {eventPayload: {bed: 'All', intentType: 'Sale'}}},
  ],
])('%s', (_, report, expected) => expect(sent(report)).toMatchObject(expected))
