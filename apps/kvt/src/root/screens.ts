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
}
