import {namesOf} from '@/core/text/namesOf'

/** What happens around a listing: its gallery, map and insights. */

export const GalleryMediaType = namesOf('FloorPlan', 'Photo', 'Video', 'VirtualTour', 'MapView')
export type GalleryMediaType = keyof typeof GalleryMediaType

/** Sections of the page, by which they report their place on it. */
export const ScrollPosition = namesOf(
  'Snapshot',
  'Gallery',
  'PropertyPrice',
  'PriceInsights',
  'PropertyDetails',
  'AboutProperty',
  'PropertyUnitTypes',
  'ProjectOverview',
  'Amenities',
  'SurroundingFacilities',
  'Map',
  'Mortgage',
  'Affordability',
)
export type ScrollPosition = keyof typeof ScrollPosition

export const LocationType = namesOf('FriendsAndFamily', 'Other', 'School', 'Work')
export type LocationType = keyof typeof LocationType

export const MapDetailLabel = namesOf(
  'ClickSavedPlaces',
  'ClickTrain',
  'ClickBus',
  'ClickShopping',
  'ClickFoodDrinks',
  'ClickBank',
  'ClickHealth',
  'ClickPostOffice',
  'ClickSchool',
  'ClickPark',
  'ClickWorship',
  'AddDestination',
  'Start',
  'Complete',
  'EditLocationSave',
  'ClickEdit',
  'ClickDelete',
  'DeleteLocation',
  'OverlayTraffic',
)
export type MapDetailLabel = keyof typeof MapDetailLabel

export const MapDetailAction = namesOf(
  'AddDestinationStart',
  'AddDestinationComplete',
  'EditLocationSave',
  'ClickEdit',
  'ClickDelete',
  'DeleteLocation',
)
export type MapDetailAction = keyof typeof MapDetailAction

export const MapPoiCategory = namesOf(
  'SavedPlaces',
  'Mrt',
  'Train',
  'Bus',
  'Shopping',
  'FoodDrinks',
  'Bank',
  'Health',
  'PostOffice',
  'School',
  'Park',
  'Worship',
)
export type MapPoiCategory = keyof typeof MapPoiCategory

export const DataType = namesOf('PastTransactions', 'PsfGain', 'ListingPrice', 'School', 'Train', 'CommuteTime')
export type DataType = keyof typeof DataType

export const DataCategory = namesOf('Price', 'Location')
export type DataCategory = keyof typeof DataCategory

export const PriceInsightsInfoType = namesOf(
  'ListingPrice',
  'ListingMedianPrice',
  'PastTransaction',
  'MedianPsfSold',
  'MedianPsfRented',
  'WhyDistrictComparison',
  'MedianPsfGrowth',
  'PrimarySchool',
)
export type PriceInsightsInfoType = keyof typeof PriceInsightsInfoType

export const PriceInsightsLabel = namesOf('ClickPrice', 'ClickPSF', 'ClickSeeMore', 'ClickSimilarListings')
export type PriceInsightsLabel = keyof typeof PriceInsightsLabel

export const PriceInsightsAction = namesOf('ClickAccordion', 'ClickFilter', 'ClickForSale', 'ClickForRent', 'ClickTooltip')
export type PriceInsightsAction = keyof typeof PriceInsightsAction

export const ClickActions = namesOf('ClickViewProject')
export type ClickActions = keyof typeof ClickActions

export const TabCategory = namesOf('Overview')
export type TabCategory = keyof typeof TabCategory

export const FilterType = namesOf('Bedroom')
export type FilterType = keyof typeof FilterType
