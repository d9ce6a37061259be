/** The intent tabs of the search options and the filters. */
export const FilterTypeCode = {Buy: 'sale', Rent: 'rent', Sell: 'sell'} as const
export type FilterTypeCode = (typeof FilterTypeCode)[keyof typeof FilterTypeCode]

/** Quick-filter chips that open the filter screen at their row. */
export const QuickFilterCode = {Type: 'TYPE', AnyPrice: 'ANY_PRICE', Bedrooms: 'BEDROOMS'} as const

/** Calendar years offered after the fixed completion-year choices, this one included. */
export const COMPLETION_YEAR_RANGE = 6

/** What a zone entry is: a neighbourhood or a part of one. */
export const TypeCode = {Neighborhood: 'N', SubNeighborhood: 'SN'} as const

/** The market that a zone belongs to. */
export const AreaType = {Residential: 'RESIDENTIAL', Commercial: 'COMMERCIAL'} as const

/** What a rent search asks for. */
export const RentalType = {All: 'all', EntireUnit: 'ent', RoomOnly: 'room'} as const
