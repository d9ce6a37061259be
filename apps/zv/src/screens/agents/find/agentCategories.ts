/*
 * Holds the categories by which agents can be searched, and turns them into search criteria and
 * back. The country of the build decides whether there are categories at all and whether they are
 * districts, while the locale picks the list and its language. categoriesLike narrows any such
 * list by typed text, also the places of a category; searchOfCategory makes criteria from a code,
 * and categoryOf finds the name for criteria again.
 */
import type {Country, LocaleCode} from '@/core/config/markets'
import {buildConfig} from '@/platform/build-config'
import {type AgentSearchCriteria, agentSearches} from '@zv/listings/agents/AgentSearchCriteria'

/** Markets whose agent directory has no search by category. */
const EXCLUSION_REGIONS: readonly Country[] = ['my']
/**
 * In these markets a category code is searched as a district, elsewhere as a type of specialist.
 */
const DISTRICT_SEARCH_SUPPORTED_REGIONS: readonly Country[] = ['sg']

const REGION = 'area'
/**
 * Pressing one of these codes opens the subcategory screen instead of starting a search.
 */
export const TYPE_WITH_SUBCATEGORIES: readonly string[] = [REGION]

export interface AgentCategory {
  code: string
  description: string
}

/**
 * The order of the table is the order on screen. That holds for codes like D01 or condo; a key
 * that is a plain integer, such as 10, would move to the front.
 */
const rows = (table: Record<string, string>): AgentCategory[] => Object.entries(table).map(([code, description]) => ({code, description}))

/**
 * Each name repeats its code, so typing "d09" finds a district as well as typing "orchard" does.
 */
const districts = rows({
  D01: 'D01 Boat Quay / Raffles Place / Marina',
  D02: 'D02 Chinatown / Tanjong Pagar',
  D03: 'D03 Alexandra / Commonwealth',
  D04: 'D04 Harbourfront / Telok Blangah',
  D05: 'D05 Buona Vista / West Coast / Clementi New Town',
  D06: 'D06 City Hall / Clarke Quay',
  D07: 'D07 Beach Road / Bugis / Rochor',
  D08: 'D08 Farrer Park / Serangoon Rd',
  D09: 'D09 Orchard / River Valley',
  D10: 'D10 Tanglin / Holland / Bukit Timah',
  D11: 'D11 Newton / Novena',
  D12: 'D12 Balestier / Toa Payoh',
  D13: 'D13 Macpherson / Potong Pasir',
  D14: 'D14 Eunos / Geylang / Paya Lebar',
  D15: 'D15 East Coast / Marine Parade',
  D16: 'D16 Bedok / Upper East Coast',
  D17: 'D17 Changi Airport / Changi Village',
  D18: 'D18 Pasir Ris / Tampines',
  D19: 'D19 Hougang / Punggol / Sengkang',
  D20: 'D20 Ang Mo Kio / Bishan / Thomson',
  D21: 'D21 Clementi Park / Upper Bukit Timah',
  D22: 'D22 Boon Lay / Jurong / Tuas',
  D23: 'D23 Dairy Farm / Bukit Panjang / Choa Chu Kang',
  D24: 'D24 Lim Chu Kang / Tengah',
  D25: 'D25 Admiralty / Woodlands',
  D26: 'D26 Mandai / Upper Thomson',
  D27: 'D27 Sembawang / Yishun',
  D28: 'D28 Seletar / Yio Chu Kang',
})

/**
 * The record type demands a list for each LocaleCode. Codes go into the search and must stay as
 * they are in each language, as the two Thai lists show: the same five codes under different
 * names.
 */
const CONFIG: Record<LocaleCode, AgentCategory[]> = {
  'en-SG': districts,
  'en-MY': rows({
    monthly: 'Monthly Featured Agents',
    condo: 'Condo Specialists',
    area: 'Area Specialists',
    land: 'Landed House Specialists',
    lux: 'Luxury Specialists',
    expat: 'Expat/Relocation Specialists',
    commercial: 'Commercial/Industrial Specialists',
  }),
  'en-TH': rows({
    CONDO: 'Condo Featured Agents',
    CDFA: 'Condo District Featured Agents',
    HDFA: 'House District Featured Agents',
    LDFA: 'Land District Featured Agents',
    TRANSIT: 'Transit Featured Agents',
  }),
  'th-TH': rows({
    CONDO: 'ตัวแทนแนะนำ โครงการคอนโด',
    CDFA: 'ตัวแทนแนะนำ คอนโด (เขต/อำเภอ)',
    HDFA: 'ตัวแทนแนะนำ บ้าน (เขต/อำเภอ)',
    LDFA: 'ตัวแทนแนะนำ ที่ดิน (เขต/อำเภอ)',
    TRANSIT: 'ตัวแทนแนะนำ แนวรถไฟฟ้า',
  }),
}

/**
 * A function and not a constant, so the country is read at each call and a value replaced in a
 * test takes effect.
 */
export const isDistrictSearchSupported = () => DISTRICT_SEARCH_SUPPORTED_REGIONS.includes(buildConfig.COUNTRY)

/** What the market sorts its agents by. One market leaves them to the search by name. */
export const categoriesOf = (locale: LocaleCode) => (EXCLUSION_REGIONS.includes(buildConfig.COUNTRY) ? [] : CONFIG[locale])

/**
 * Splits at blanks and slashes: "D18 Pasir Ris / Tampines" becomes d18, pasir, ris and tampines.
 * Empty pieces are dropped, so a text of blanks has no words.
 */
const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .split(/[\s/]+/)
    .filter(Boolean)

/** Those whose names have words that begin like the typed ones. */
export function categoriesLike(text: string, categories: readonly AgentCategory[]) {
  // Each typed word must begin some word of the name, in whatever order. "clementi" finds D05 and
  // D21, "clementi upper" just D21, and "ampines" nothing. Without typed words every() is true, so
  // the whole list stays.
  const typed = wordsOf(text)
  return categories.filter(({description}) => typed.every(start => wordsOf(description).some(word => word.startsWith(start))))
}

export function searchOfCategory(code: string) {
  // Comes before the question of districts, as this code has a search of its own that takes no
  // code.
  if (code === 'monthly') return agentSearches.newFeaturedAgentSearch()
  // In sg, D09 becomes a search by district_code; in th, TRANSIT becomes one by
  // property_specialist_type_code.
  return isDistrictSearchSupported() ? agentSearches.districtSearch(code) : agentSearches.newSpecialistSearch(code)
}

/** The name of what agents were searched by; nothing for a name or a place. */
export function categoryOf({freetext, district_code, property_specialist_type_code}: AgentSearchCriteria, locale: LocaleCode) {
  // Free text outranks the codes. When nothing is chosen, undefined equals no code, and the result
  // is undefined as well. In en-SG, a district_code of D09 gives "D09 Orchard / River Valley".
  const chosen = freetext === undefined ? (district_code ?? property_specialist_type_code) : undefined
  return categoriesOf(locale).find(({code}) => code === chosen)?.description
}
