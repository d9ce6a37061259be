import type {Screens} from '@kvt/navigation/screenTable'

/** Every screen of the app. A new one is a row here, and its parameters beside its code; see `base/routes.ts`. */
export const screens: Screens = {
  // Tabs
  Home: {load: () => import('@kvt/screens/home/HomeScreen').then(file => file.HomeScreen), in: 'App', title: 'Home', address: 'home'},
  Me: {load: () => import('@kvt/screens/me/MeScreen').then(file => file.MeScreen), in: 'App', title: 'Me', address: 'me'},

  // Account
  Settings: {
    load: () => import('@kvt/screens/me/SettingsScreen').then(file => file.SettingsScreen),
    title: 'Settings',
    address: 'settings',
    reopen: () => ({}),
  },

  // Search
  SearchResults: {
    load: () => import('@kvt/screens/results/SearchResultsScreen').then(file => file.SearchResultsScreen),
    reopen: ({params}) => params,
  },

  // Pages
  UnifiedLdp: {
    load: () => import('@kvt/screens/listing/UnifiedLdp').then(file => file.loadUnifiedLdp()),
    reopen: ({params}) => params,
    address: 'property',
    id: {of: ({listing}) => listing.id, params: id => (Number(id) ? {listing: {id}} : undefined)},
  },
  // The same page, as it opens other homes.
  LISTING_DETAILS_STACK: {
    load: () => import('@/feature/ldp/src').then(file => file.loadListingScreen()),
    reopen: ({params}) => ({listing: {id: params.listing.id}}),
  },
  FINANCE_FORM_SCREEN: {load: () => import('@/feature/ldp/src').then(file => file.loadFinanceFormScreen())},
  POI_ADD_SAVED_LOCATION_SCREEN: {load: () => import('@/feature/ldp/src').then(file => file.loadPoiAddSavedLocationScreen())},
}
