/*
 * Builds the texts of the animated search placeholder: a fixed prefix and the country's prompts,
 * translated in the order they are listed.
 */
import type {Country} from '@/core/config/markets'
import type {TextKey} from '@/core/i18n/older/TextKey'
import type {PlaceholderData} from '@zv/kit/controls/search/AnimatedPlaceholder'

/**
 * The order is the order of display, and a key may stand twice. The Record type makes a country
 * without prompts a compile error.
 */
const PROMPTS: Record<Country, readonly TextKey[]> = {
  sg: ['search_district_prompt', 'search_condo_prompt', 'search_hdb_prompt', 'search_mrt_prompt', 'search_school_prompt'],
  my: ['search_state_prompt', 'search_city_prompt', 'search_condo_prompt', 'search_city_prompt', 'search_state_prompt'],
  th: ['search_province_prompt', 'search_condo_prompt', 'search_mrt_prompt', 'search_condo_prompt', 'search_province_prompt'],
}

/** What a search field suggests to search for, one after the other. */
export const placeholderOptions = (t: (key: TextKey) => string, country: Country): PlaceholderData => ({
  prefix: t('search_prefix'),
  floatingData: PROMPTS[country].map(t),
})
