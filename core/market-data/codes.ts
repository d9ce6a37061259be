/** Codes that the app and the services behind it write and read alike. Spelled here and nowhere else. */

export const ListingIntent = {Sale: 'sale', Rent: 'rent'} as const

/** The kind of property a search is about. `All` is used by saved searches and alerts only. */
export const SearchMarket = {Residential: 'residential', Commercial: 'commercial', All: 'all'} as const

export const StatusCode = {Act: 'ACT'} as const

export const SubTypeCodes = {Project: 'PROJ', Auction: 'AUC'} as const

/** Type code of a listing, as the answers carry it. */
export const ListingTypeCode = {Sale: 'SALE', Rent: 'RENT'} as const

/**
 * Stands for the size word ("V550", "V800", "V150", "V120", "V120B") in the picture templates of newer answers.
 * Older answers carry whole URLs with the size word in the third path segment: https://host/media/listing/V550/17.jpg
 */
export const MediaViewTypeSlug = '${viewType}'

export const MediaType = {
  Image: 'image',
  FloorPlan: 'floor_plan',
  Video: 'video',
  VirtualTour: 'virtual_tour',
  MapView: 'map_view',
  Pdf: 'pdf',
} as const
export type MediaType = (typeof MediaType)[keyof typeof MediaType]

/** How the price of a project's unit type is meant: a span, a starting price, or on request. */
export const PriceType = {Range: 'RANGE', Start: 'START', Ask: 'ASK'} as const
export type PriceType = (typeof PriceType)[keyof typeof PriceType]

/** Any group, any type, or the select-all row of a list. */
export const ANY_CODE = '-1'

/** These are no groups of their own: a search with one of them sends its market and no group. Upper case, as readers compare them so. */
export const PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL = 'ALL_R'
export const PROPERTY_TYPE_GROUP_ALL_COMMERCIAL = 'ALL_C'

/** Property-type groups with a meaning of their own; every group and its types are in `propertyTypes/`. */
export const LISTING_TYPE_GROUP_CONDO = 'N'
export const LISTING_TYPE_GROUP_HDB = 'H'
/** Landed homes in Singapore, residential land elsewhere. */
export const LISTING_TYPE_GROUP_LAND = 'L'
export const LISTING_TYPE_GROUP_COMMERCIAL_LAND = 'CL'

/** Groups that count as landed outside Singapore. */
export const LISTING_TYPE_LANDED_LIST = ['B', 'S', 'T', 'V', 'L']

/** Land without a building, a type of Singapore's landed group. */
export const LISTING_TYPE_LAND_ONLY = 'RLAND'

/** Bedroom counts that are no counts. */
export const BEDROOMS_ROOM_RENTAL = -1
export const BEDROOMS_STUDIO = 0

/** Asks for five and more; also the text of "beds_5plus" and "baths_5plus" in every language. */
export const FIVE_OR_MORE = '5'

/** What results can be sorted by. Sort codes cut at "_", so no field holds one. */
export const SortField = {Date: 'date', Price: 'price', FloorSize: 'size', PricePerArea: 'psf'} as const
