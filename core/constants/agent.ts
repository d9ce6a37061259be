import type {Country} from '@/core/config/markets'
import {namesOf} from './namesOf'

/** Markets whose agent directory has no search by category. */
export const EXCLUSION_REGIONS: readonly Country[] = ['my']
export const DISTRICT_SEARCH_SUPPORTED_REGIONS: readonly Country[] = ['sg']
/** Markets whose agent search leaves out corporate accounts. */
export const CORPORATE_AGENT_EXCLUSION_REGIONS: readonly Country[] = ['sg']

export const REGION = 'area'
export const TYPE_WITH_SUBCATEGORIES: readonly string[] = [REGION]

export const BadgeInfo = namesOf('RisingStar', 'Specialist', 'Expert', 'Professional', 'Master')
export type BadgeInfo = keyof typeof BadgeInfo

export const VerifiedTypes = {VerifiedAgent: 'VA', VerifiedListing: 'VL'} as const
export type VerifiedTypes = (typeof VerifiedTypes)[keyof typeof VerifiedTypes]
