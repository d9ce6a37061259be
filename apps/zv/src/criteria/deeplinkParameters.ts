/** What the web site's links to a search call its parts. */
export const DEEPLINK_PARAMETERS = {
  SEARCH_QUERY_LISTING_TYPE: 'listingType',
  SEARCH_QUERY_PROPERTY_TYPE: 'propertyType',
  SEARCH_QUERY_PROPERTY_SUB_TYPE: 'propertySubType',
  SEARCH_QUERY_REGION: 'region',
  SEARCH_QUERY_DISTRICT: 'district',
  SEARCH_QUERY_AREA: 'area',
  SEARCH_QUERY_MARKET: 'market',
} as const
