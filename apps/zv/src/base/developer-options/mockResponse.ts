import type {SearchAnswer} from '@/core/listing/ListingAnswer'
import type {Answer} from '@/core/older/network/sendRequest'

const size = (formatted: string, uom: string, value: number) => ({formatted, uom, value})

/** One home as the services send it, with all that a card can say. */
export const V5listingSuccessResponse = {
  id: 41000005,
  statusCode: 'ACT',
  listingType: {code: 'SALE', text: 'For Sale'},
  lease: {text: 'Freehold'},
  lister: {
    type: 'agent',
    metaByType: {
      agent: {
        id: 520004,
        name: 'Lee Siew Ling',
        showProfile: true,
        license: 'REN 30412',
        account: {code: 'NORMAL', subTypeCode: ''},
        contacts: [
          {type: 'mobile', value: '+60110010534', pretty: '+60 11 001 0534'},
          {type: 'lineId', value: 'lee.siew.ling'},
        ],
        isPremiumAccount: false,
        isVerified: true,
      },
      agency: null,
      developer: null,
    },
  },
  project: {type: 'unverified', metaByType: {}},
  headlines: [{text: 'Corner unit with light from two sides', locale: 'en', brand: 'zv'}],
  title: {en: 'Sample Residences'},
  descriptions: [{text: 'This home comes with the app. It is there when no service is.', locale: 'en', brand: 'zv'}],
  price: {
    min: 655000,
    formatted: 'RM 655,000',
    type: {},
    currency: 'MYR',
    perArea: {land: [], floor: [{uom: 'sqft', min: 845.16, max: 845.16, text: 'RM 845 psf'}]},
    maintenanceFee: 280,
  },
  dates: {
    firstPosted: {date: '2026-03-02 09:30:00', timestamp: 1772415000},
    lastPosted: {date: '2026-04-01 09:30:00', timestamp: 1775007000},
  },
  urls: {
    listing: {
      mobile: 'https://m.zorvani.example/my/listing/sample-residences-41000005',
      desktop: 'https://www.zorvani.example/my/listing/sample-residences-41000005',
    },
  },
  organization: {id: 201, name: 'Rimbun Realty', licenseId: '201'},
  unitDetails: {
    titleType: {code: 'I'},
    configuration: {bedrooms: {value: 2, text: '2 Bedrooms'}, bathrooms: {value: 2, text: '2 Bathrooms'}},
    dimensions: {
      floor: {
        width: {formatted: '25 ft', value: '25', uom: 'ft'},
        length: {formatted: '31 ft', value: '31', uom: 'ft'},
        size: [size('775 sqft', 'sqft', 775), size('72 sqm', 'sqm', 72)],
      },
      land: {width: null, length: null, size: []},
    },
  },
  location: {
    address: {formatted: '46 Persiaran Residen, Desa ParkCity, Kuala Lumpur', maskLocation: false, floor: '14'},
    point: {lat: 3.1843, lon: 101.62706},
    levels: [
      {levelName: 'country', level: '100', value: 'Malaysia'},
      {levelName: 'state', level: '300', id: 'MY14', value: 'Kuala Lumpur'},
      {levelName: 'city', level: '600', id: '1401', value: 'Kuala Lumpur'},
      {levelName: 'township', level: '700', id: '140107', value: 'Desa ParkCity'},
    ],
    hdbEstate: {code: ''},
    street: 'Persiaran Residen',
  },
  offerings: {isPropertySpecialistListing: false},
  verification: {isVerified: true},
}

export const V5listingsSuccessResponse = {total: 1, page: 1, totalPages: 1, listings: [V5listingSuccessResponse]} satisfies SearchAnswer

const canned = (data: unknown): Answer => ({data, status: 200, headers: new Headers()})

/** Answers by method and path. Add what you want answered without the service. */
export const mockResponse: Partial<Record<string, Answer>> = {
  'POST /v5/search': canned(V5listingsSuccessResponse),
  'GET /v2/listings/count': canned({listings_count: 1}),
  [`GET /v5/listings/${V5listingSuccessResponse.id}`]: canned(V5listingSuccessResponse),
}
