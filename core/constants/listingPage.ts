import {namesOf} from './namesOf'

/** Sections of the developer-project page, by which they report their place on it. */
export const ScrollPosition = namesOf(
  'Gallery',
  'Snapshot',
  'PropertyPrice',
  'PropertyUnitTypes',
  'PropertyDetails',
  'AboutProperty',
  'Amenities',
  'SurroundingFacilities',
  'Map',
  'Affordability',
  'Mortgage',
  'PriceInsights',
  'ProjectOverview',
)
export type ScrollPosition = keyof typeof ScrollPosition

/** Where a renter-profile nudge sits. */
export const NudgeTag = namesOf('AgentCard', 'Details', 'ContactBottomSheet')
export type NudgeTag = keyof typeof NudgeTag

/** Property-type code of public housing, in lower case. */
export const HDB = 'hdb'
