import type {TextKey} from '@/core/i18n/older/TextKey'
import {buildConfig} from '@/platform/build-config'
import type {KitColors} from '@zv/kit/styles/colors'
import type {FlagType} from '@zv/listings/listingConstants'

/** The text of each flag. */
export const title: Record<FlagType, TextKey | ''> = {
  featured: 'feature_listing_flag',
  specialist: 'feature_agent_listing_flag',
  developer: 'developer_listing_flag',
  corporate: 'company_listing_flag',
  none: '',
}

export function getFlagColor(type: FlagType, colors: KitColors): string[] {
  const orange = [colors.zv_orange, colors.zv_orange_light]
  const teal = [colors.zv_teal_dark, colors.zv_teal]
  const featured = buildConfig.COUNTRY === 'sg' ? orange : [colors.zv_brand_primary_light, colors.zv_brand_primary]
  return {featured, specialist: orange, developer: teal, corporate: teal, none: []}[type]
}

export const getFlagGradient = (type: FlagType) =>
  type === 'featured' ? {angle: 355.58, locations: [0, 0.35]} : {angle: 139.79, locations: [0.07, 1]}
