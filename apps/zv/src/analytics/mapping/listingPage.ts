/*
 * Translates codes, section keys and modal names of a listing or project page into the fixed words
 * that analytics events use. The functions mostly read a constant table, and a key without an
 * entry gives undefined unless a function names a fallback. Two names depend on more than the key,
 * the country for trains and the intent for median prices, so those cases are settled before the
 * table is read.
 */
import type {Country} from '@/core/config/markets'
import type {TextKey} from '@/core/i18n/older/TextKey'
import {ProjectInsightTab} from '@/core/insights/ProjectInsightTab'
import {MediaType} from '@/core/market-data/codes'
import {SavedLocationType, LocationType as SavedPlace} from '@/core/places/savedPlaceTypes'
import {FilterTypeCode} from '@zv/criteria/config/filterCodes'
import type {
  DataCategory,
  DataType,
  GalleryMediaType,
  LocationType,
  MapDetailLabel,
  MapPoiCategory,
  PriceInsightsInfoType,
} from '../vocabulary/listingPage'

const mediaTypes: Partial<Record<string, GalleryMediaType>> = {
  [MediaType.FloorPlan]: 'FloorPlan',
  [MediaType.Image]: 'Photo',
  [MediaType.Video]: 'Video',
  [MediaType.VirtualTour]: 'VirtualTour',
  [MediaType.MapView]: 'MapView',
}

export function mapMediaTypePayloadToAnalytics(mediaType?: string) {
  return mediaTypes[mediaType ?? '']
}

const savedPlaces: Record<SavedPlace, LocationType> = {
  [SavedPlace.Family]: 'FriendsAndFamily',
  [SavedPlace.Others]: 'Other',
  [SavedPlace.School]: 'School',
  [SavedPlace.Work]: 'Work',
}

export function mapSavedLocationType(locationType?: SavedPlace): LocationType | undefined {
  // A missing type stays undefined, while a value outside the known types, which can still turn up
  // at run time, becomes 'Other'.
  return locationType && (savedPlaces[locationType] ?? 'Other')
}

/** A saved place keeps only its name; those of the known types are called what their type is called. */
export function getSavedLocationType(name: string, t: (key: TextKey) => string) {
  // The assertion holds as long as the list keeps an entry with the code Others; without one the
  // fallback below would be undefined.
  const other = SavedLocationType.find(({code}) => code === SavedPlace.Others)!
  // Names are compared after translation, so t must speak the language the place was saved in.
  // 'ที่ทำงาน' finds the work entry through a Thai t, while 'Gym' matches nothing and becomes
  // other.
  return SavedLocationType.find(({description}) => t(description) === name) ?? other
}

/** How events name the places around a listing, by section key. */
const places: Partial<Record<string, [label: MapDetailLabel, category: MapPoiCategory]>> = {
  saved_places: ['ClickSavedPlaces', 'SavedPlaces'],
  train: ['ClickTrain', 'Train'],
  bus: ['ClickBus', 'Bus'],
  shopping: ['ClickShopping', 'Shopping'],
  food: ['ClickFoodDrinks', 'FoodDrinks'],
  bank: ['ClickBank', 'Bank'],
  healthcare: ['ClickHealth', 'Health'],
  post_office: ['ClickPostOffice', 'PostOffice'],
  school: ['ClickSchool', 'School'],
  park: ['ClickPark', 'Park'],
  worship: ['ClickWorship', 'Worship'],
}

export function mapPoiCategoryToAnalyticsClickLabel(sectionKey: string) {
  return places[sectionKey]?.[0]
}

export function mapPoiCategoryToAnalytics(sectionKey: string, country: Country): MapPoiCategory | undefined {
  // Singapore reports 'Mrt' for the train section, other countries 'Train'. The click label takes
  // no country and stays 'ClickTrain' everywhere.
  return sectionKey === 'train' && country === 'sg' ? 'Mrt' : places[sectionKey]?.[1]
}

const insights: Partial<Record<string, DataType>> = {
  'past-transaction': 'PastTransactions',
  trend: 'PsfGain',
  'listing-price': 'ListingPrice',
  school: 'School',
  train: 'Train',
  commute: 'CommuteTime',
}

export function mapProjectInsightsSectionToAnalytics(section: string) {
  return insights[section]
}

export function mapProjectInsightsTabToAnalytics(tab: string): DataCategory {
  // Any tab but Price counts as 'Location', unknown ones included.
  return tab === ProjectInsightTab.Price ? 'Price' : 'Location'
}

const explanations: Partial<Record<string, PriceInsightsInfoType>> = {
  PriceListingBottom: 'ListingPrice',
  PriceListingMedian: 'ListingMedianPrice',
  PricePastTransactionsBottom: 'PastTransaction',
  PriceTrendYearlyPsfDistrictComparison: 'WhyDistrictComparison',
  PriceTrendYearlyPsfGrowth: 'MedianPsfGrowth',
  LocationSchoolAdmission: 'PrimarySchool',
}

export function mapProjectInsightsModalToAnalytics(infoType: string, intent: string): PriceInsightsInfoType | undefined {
  // One modal serves both intents, so it has no entry in the table. Any intent other than Buy is
  // reported as rented.
  if (infoType === 'PriceTrendMedianPsfTransacted') return intent === FilterTypeCode.Buy ? 'MedianPsfSold' : 'MedianPsfRented'
  return explanations[infoType]
}
