/** Routes that the shared features open by name. Each app registers them in its own navigators. */
export const SHARED_ROUTES = {
  ACTIVE_LISTINGS_MAP_SCREEN: 'routes/ACTIVE_LISTINGS_MAP_SCREEN',
  AGENT_DETAILS_HOME_STACK: 'routes/AGENT_DETAILS_HOME_STACK',
  AGENT_DETAILS_HOME_STACK_V2: 'routes/AGENT_DETAILS_HOME_STACK_V2',
  AGENT_REVIEWS_STACK_NAVIGATOR: 'routes/AGENT_REVIEWS_STACK_NAVIGATOR',
  AWARDS_SCREEN: 'routes/AWARDS_SCREEN',
  COVER_MEDIA_SCREEN: 'routes/COVER_MEDIA_SCREEN',
  ELIGIBILITY_TOOL_SCREEN: 'routes/ELIGIBILITY_TOOL_SCREEN',
  ENQUIRY_STACK: 'routes/ENQUIRY_STACK',
  FINANCE_FORM_SCREEN: 'routes/FINANCE_FORM_SCREEN',
  HIDDEN_PROPERTIES: 'HIDDEN_PROPERTIES',
  LISTING_DETAILS_SCREEN: 'routes/LISTING_DETAILS_SCREEN',
  LISTING_DETAILS_STACK: 'routes/LISTING_DETAILS_STACK',
  LOGIN_STACK_NAVIGATOR: 'routes/LOGIN_STACK_NAVIGATOR',
  MEDIA_GALLERY_SCREEN: 'routes/MEDIA_GALLERY_SCREEN',
  MEDIA_LISTING_SCREEN: 'routes/MEDIA_LISTING_SCREEN',
  POI_ADD_SAVED_LOCATION_SCREEN: 'routes/POI_ADD_SAVED_LOCATION_SCREEN',
  POST_SCREEN: 'routes/POST_SCREEN',
  PRE_QUALIFICATION_TOOL_SCREEN: 'routes/PRE_QUALIFICATION_TOOL_SCREEN',
  PRICE_INSIGHTS_SCREEN: 'routes/PRICE_INSIGHTS_SCREEN',
  PROFILE_PHOTO_SCREEN: 'routes/PROFILE_PHOTO_SCREEN',
  RENTER_PROFILE_SCREEN: 'routes/RENTER_PROFILE_SCREEN',
  SEARCH_RESULT: 'routes/SEARCH-RESULT',
  SEARCH_RESULT_HOME_STACK: 'routes/SEARCH-RESULT-HOME-STACK',
  TERMS_AND_CONDITIONS_SCREEN: 'routes/TERMS_AND_CONDITIONS_SCREEN',
  TRANSACTION_SCREEN: 'routes/TRANSACTION_SCREEN',
} as const

type SharedNames = typeof SHARED_ROUTES
/** A route as the navigators know it. */
export type NameOfRoute<Key> = Key extends keyof SharedNames ? SharedNames[Key] : Key

/** An app's routes by key. Only those of the shared features have other names. */
export const routesByKey = <Key extends string>() =>
  new Proxy(SHARED_ROUTES as Record<PropertyKey, unknown>, {get: (shared, key) => shared[key] ?? key}) as {
    readonly [Name in Key]: NameOfRoute<Name>
  }
