/*
 * Lays out the listing page as one ordered array in which each entry pairs an atom that tells
 * whether a section is visible with the component that draws it. The array's order is the page's
 * order, so moving an entry moves its section. Some components are imported outright, others come
 * through lateSection, which is handed a dynamic import. The atoms are all imported outright, so
 * visibility can be read before the code of a late section has arrived. Event names and tab labels
 * sit on the same entry and are simply left out where a section has none.
 */
import type {Atom} from 'jotai'
import type {ComponentType} from 'react'
import {lateSection} from '@/core/navigation/lateSection'
import {listingActionUiAtom} from '../actions/listingActions'
import {ListingActionsWrapper} from '../actions/ListingActionsWrapper'
import {ContactAgentCard} from '../contact/ContactAgentCard'
import {contactAgentUiAtom} from '../contact/contactAgentUiAtom'
import {hasLocationAtom} from '../location/hasLocationAtom'
import {LateLocation} from '../location/LateLocation'
import {pastTransactionsUiAtom} from '../price-history/pastTransactionsUiAtom'
import {priceInsightsUiAtom} from '../price-insights/priceInsightsUiAtom'
import {projectUiAtom} from '../project/projectUiAtom'
import {AboutProperty} from '../sections/about/AboutProperty'
import {aboutPropertyUiAtom} from '../sections/about/aboutPropertyUiAtom'
import {PropertyDetails} from '../sections/details/PropertyDetails'
import {propertyDetailsUiAtom} from '../sections/details/propertyDetailsUiAtom'
import {amenitiesUiAtom, facilitiesUiAtom} from '../sections/features/featuresUiAtoms'
import {MediaGallery} from '../sections/gallery/MediaGallery'
import {mediaGalleryUiAtom} from '../sections/gallery/mediaGalleryUiAtom'
import {Headline} from '../sections/headline/Headline'
import {headlineUiAtom} from '../sections/headline/headlineUiAtom'
import {mortgageUiAtom} from '../sections/mortgage/mortgageAtoms'
import {MediaGalleryShortcut} from '../sections/shortcuts/MediaGalleryShortcut'
import {mediaGalleryShortcutUiAtom} from '../sections/shortcuts/mediaGalleryShortcutUiAtom'
import {Snapshot} from '../sections/snapshot/Snapshot'
import {snapshotUiAtom} from '../sections/snapshot/snapshotUiAtom'
import {UnitConfiguration} from '../sections/unit/UnitConfiguration'
import {unitConfigurationUiAtom} from '../sections/unit/unitConfigurationUiAtom'
import {similarListingsUiAtom} from '../similar/similarListingsUiAtom'
import type {ListingTextKey} from '../texts/listingText'

/**
 * The import runs only when lateSection calls the function, so the module isn't evaluated together
 * with this list. The `then` picks the named export, because the promise has to resolve to the
 * component itself and not to the module. A static import of Amenities in this file would load its
 * code at once and undo the delay.
 */
const LateAmenities = lateSection(() => import('../sections/features/Amenities').then(({Amenities}) => Amenities), 260)
const LateFacilities = lateSection(() => import('../sections/features/Facilities').then(({Facilities}) => Facilities), 260)
const LateMortgage = lateSection(() => import('../sections/mortgage/Mortgage').then(({Mortgage}) => Mortgage), 560)
const LatePastTransactions = lateSection(
  () => import('../price-history/PastTransactions').then(({PastTransactions}) => PastTransactions),
  260,
)
const LatePriceInsights = lateSection(() => import('../price-insights/PriceInsights').then(({PriceInsights}) => PriceInsights), 300)
const LateProjectOverview = lateSection(() => import('../project/ProjectOverview').then(({ProjectOverview}) => ProjectOverview), 420)
const LateSimilarListings = lateSection(() => import('../similar/SimilarListings').then(({SimilarListings}) => SimilarListings), 380)

/**
 * One entry of the page. Only the name, the atom and the component are required; a section such as
 * 'snapshot' has nothing else.
 */
export interface Section {
  /**
   * Unique within the list, which `tracking` is not: 'gallery', 'headline' and 'unit' all carry
   * 'Overview' there.
   */
  name: string
  /** Drawn from what the result's card knew, before the service has answered. */
  isOnCard?: boolean
  /** Its name in events. */
  tracking?: string
  /** Its label in the tab bar. */
  tab?: ListingTextKey
  /**
   * Only `visibility` is asked for, so atoms that hold more fit as well: aboutPropertyUiAtom also
   * carries the two texts that its section draws. Visibility is kept apart from the component, so
   * it can be known without rendering the section.
   */
  ui: Atom<{visibility: boolean}>
  /**
   * Takes no props, so a section has to read its own data, as AboutProperty and PropertyDetails do
   * from the very atom that is given as `ui`.
   */
  Section: ComponentType
}

/** The page from top to bottom. */
export const sectionList: Section[] = [
  {
    name: 'gallery',
    ui: mediaGalleryUiAtom,
    Section: MediaGallery,
    isOnCard: true,
    tracking: 'Overview',
    tab: 'ldp_section_tab_gallery',
  },
  {
    name: 'headline',
    ui: headlineUiAtom,
    Section: Headline,
    isOnCard: true,
    tracking: 'Overview',
    tab: 'ldp_section_tab_overview',
  },
  {
    name: 'unit',
    ui: unitConfigurationUiAtom,
    Section: UnitConfiguration,
    isOnCard: true,
    tracking: 'Overview',
  },
  {name: 'snapshot', ui: snapshotUiAtom, Section: Snapshot},
  {name: 'shortcuts', ui: mediaGalleryShortcutUiAtom, Section: MediaGalleryShortcut},
  {
    name: 'details',
    ui: propertyDetailsUiAtom,
    Section: PropertyDetails,
    tracking: 'Property Details',
  },
  {
    name: 'about',
    ui: aboutPropertyUiAtom,
    Section: AboutProperty,
    tracking: 'About Property',
  },
  {name: 'location', ui: hasLocationAtom, Section: LateLocation, tracking: 'Map', tab: 'ldp_section_tab_location'},
  {name: 'amenities', ui: amenitiesUiAtom, Section: LateAmenities, tracking: 'Amenities', tab: 'ldp_section_tab_amenities'},
  {name: 'facilities', ui: facilitiesUiAtom, Section: LateFacilities, tracking: 'Surrounding Facilities'},
  {name: 'mortgage', ui: mortgageUiAtom, Section: LateMortgage, tracking: 'Home Finance', tab: 'ldp_section_tab_mortgage'},
  {
    name: 'priceInsights',
    ui: priceInsightsUiAtom,
    Section: LatePriceInsights,
    tracking: 'Price Insights',
    tab: 'ldp_section_tab_price_insights',
  },
  {
    name: 'pastTransactions',
    ui: pastTransactionsUiAtom,
    Section: LatePastTransactions,
    tracking: 'Price History',
    tab: 'ldp_section_tab_price_history',
  },
  {name: 'project', ui: projectUiAtom, Section: LateProjectOverview, tracking: 'Project Overview'},
  {name: 'contact', ui: contactAgentUiAtom, Section: ContactAgentCard, tracking: 'ContactAgent'},
  {name: 'similar', ui: similarListingsUiAtom, Section: LateSimilarListings, tracking: 'Recommendations'},
  {name: 'actions', ui: listingActionUiAtom, Section: ListingActionsWrapper},
]
