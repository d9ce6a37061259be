/*
 * Builds the criteria with which agents are looked up, one function for each way of searching.
 * Several of them share two helpers: one limits a search to agents who show their profile, the
 * other adds a specialism that is running now. Nothing is sent from here. A call returns a new
 * plain object, and what it needs of date and market is read during that call.
 */
import type {Country} from '@/core/config/markets'
import {DateService} from '@/core/dates/DateService'
import {buildConfig} from '@/platform/build-config'

/** Markets whose agent search leaves out corporate accounts. */
const CORPORATE_AGENT_EXCLUSION_REGIONS: readonly Country[] = ['sg']

/** What agents are searched by, as the services read it. */
export interface AgentSearchCriteria {
  freetext?: string
  region_code?: string
  hdb_estate?: string
  district_code?: string
  intent?: 'sell'
  property_specialist_type_code?: string
  property_specialist_status_code?: 'ACT'
  property_specialist_start_date_max?: string
  property_specialist_end_date_min?: string
  featured_status_code?: 'ACT'
  featured_start_date_max?: string
  featured_end_date_min?: string
  status_code?: 'ACT'
  show_profile?: 1
  account_type?: string[]
  sort?: 'random'
  order?: 'asc'
}

/**
 * Worked out anew for each search, because an app left open past midnight would otherwise go on
 * asking with yesterday's date.
 */
const today = () => DateService.format(Date.now(), 'YYYY-MM-DD')

/**
 * For 'sg' the account types are ['NORMAL'], for other markets ['NORMAL', 'CORPORATE'].
 */
const visible = (): AgentSearchCriteria => ({
  show_profile: 1,
  account_type: CORPORATE_AGENT_EXCLUSION_REGIONS.includes(buildConfig.COUNTRY) ? ['NORMAL'] : ['NORMAL', 'CORPORATE'],
})

/**
 * A start of at most today and an end of at least today together describe a term that is running
 * now.
 */
const specialist = (typeCode: string): AgentSearchCriteria => ({
  property_specialist_type_code: typeCode,
  property_specialist_status_code: 'ACT',
  property_specialist_start_date_max: today(),
  property_specialist_end_date_min: today(),
  ...visible(),
})

/** The searches that people can choose. */
export const agentSearches = {
  newFreeTextSearch: (freetext: string): AgentSearchCriteria => ({freetext, ...visible()}),
  newHdbSpecialistSearch: (estate: string): AgentSearchCriteria => ({...specialist('HDB'), hdb_estate: estate}),
  newLocationSpecialistSearch: (regionCode: string): AgentSearchCriteria => ({region_code: regionCode, ...visible()}),
  newSpecialistSearch: (typeCode: string): AgentSearchCriteria => ({...specialist(typeCode), status_code: 'ACT'}),
  // Leaves out visible(), so neither show_profile nor account_type narrows this search.
  newFeaturedAgentSearch: (): AgentSearchCriteria => ({
    featured_status_code: 'ACT',
    featured_start_date_max: today(),
    featured_end_date_min: today(),
    sort: 'random',
    order: 'asc',
  }),
  districtSearch: (districtCode: string): AgentSearchCriteria => ({
    district_code: districtCode,
    intent: 'sell',
    show_profile: 1,
    status_code: 'ACT',
  }),
}
