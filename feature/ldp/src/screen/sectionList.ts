import type {Atom} from 'jotai'
import type {ComponentType} from 'react'
import type {ListingTextKey} from '../texts/listingText'

export type SectionAtom = Atom<{visibility: boolean}>

interface Section {
  /** Functions, so that the code of a section runs no sooner than it is needed. */
  ui?: () => SectionAtom
  Section?: () => ComponentType
  /** Drawn from what the result's card knew, before the service has answered. */
  isOnCard?: boolean
  /** Its name in events. */
  tracking?: string
  /** Its label in the tab bar. */
  tab?: ListingTextKey
}

/** The page from top to bottom. A section that isn't built yet has neither atom nor component, and shows nothing. */
export const sectionList = {
  gallery: {isOnCard: true, tracking: 'Overview', tab: 'ldp_section_tab_gallery'},
  headline: {isOnCard: true, tracking: 'Overview', tab: 'ldp_section_tab_overview'},
  unit: {isOnCard: true, tracking: 'Overview'},
  snapshot: {},
  shortcuts: {},
  details: {tracking: 'Property Details'},
  about: {tracking: 'About Property'},
  location: {tracking: 'Map', tab: 'ldp_section_tab_location'},
  amenities: {tracking: 'Amenities', tab: 'ldp_section_tab_amenities'},
  facilities: {tracking: 'Surrounding Facilities'},
  mortgage: {tracking: 'Home Finance', tab: 'ldp_section_tab_mortgage'},
  priceInsights: {tracking: 'Price Insights', tab: 'ldp_section_tab_price_insights'},
  pastTransactions: {tracking: 'Price History', tab: 'ldp_section_tab_price_history'},
  project: {tracking: 'Project Overview'},
  contact: {tracking: 'ContactAgent'},
  similar: {tracking: 'Recommendations'},
  actions: {},
} satisfies Record<string, Section>

export type SectionName = keyof typeof sectionList
