/** Fields of a criteria that are set in every search or say where to look: no filters, so the badge doesn't count them. */
export const EXCLUSION_FIELDS = [
  'market',
  'listing_type',
  'include_featured',
  'check_spotlight',
  'check_premium',
  '_includePhotos',
  'mIsMoreOptions',
  'order',
  'sort',
  'filterOrigin',
  'isNewLaunchSearch',
  'isMapSearch',
  'DEFAULT_DISTANCE_KM',
  'DEFAULT_DISTANCE_MRT_KM',
  'premiumProjectListingLimit',
  '_autoSuggestionItem',
  'freetext',
  'freetext_placeholder',
  'distance',
  'region_code',
  'district_code',
  'area_code',
  'zone_ids',
  'sub_zone_ids',
  'street',
  'property_id',
  'listing_id',
  'similar_listing_id',
  'agent_id',
  'poi_id',
]

/** Every new launch is a new project. */
export const NEW_LAUNCH_EXCLUSION_FIELDS = [...EXCLUSION_FIELDS, 'newProject']

/** Fields that one row of the filter screen edits count once. */
export const FILTER_FIELD_COUNT_GROUPS = [
  ['property_type', 'property_type_code'],
  ['minprice', 'maxprice'],
  ['minsize', 'maxsize'],
  ['minsize_land', 'maxsize_land'],
  ['mintop', 'maxtop'],
  ['minPricePerArea', 'maxPricePerArea'],
  ['rentalType', 'beds'],
  ['onlyOnZorvani', 'isVerifiedListing', 'isDiversityFriendly', 'isVerifiedAgent'],
]
