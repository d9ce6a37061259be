import {withListingTexts} from '@/feature/ldp/withListingTexts'
import type {ScreenEntry, Screens} from '@kvt/navigation/screenTable'
import {HomeScreen} from '@kvt/screens/home/HomeScreen'

/** An agent, as the page that both apps share opens them. */
const sharedAgent: ScreenEntry<'AGENT_DETAILS_HOME_STACK'> = {
  load: () => import('@kvt/screens/lister/SharedAgentScreen').then(file => file.SharedAgentScreen),
  reopen: ({params}) => ({agentId: params.agentId}),
}

/** Every screen of the app. A new one is a row here, and its parameters beside its code; see `base/routes.ts`. */
export const screens: Screens = {
  // Tabs
  Home: {
    load: async () => HomeScreen,
    screen: HomeScreen,
    in: 'App',
    title: 'Home',
    address: 'home',
    next: ['Search', 'SearchResults', 'Saved', 'Me'],
  },
  Saved: {load: () => import('@kvt/screens/saved/SavedScreen').then(file => file.SavedScreen), in: 'App', title: 'Saved', address: 'saved'},
  Me: {load: () => import('@kvt/screens/me/MeScreen').then(file => file.MeScreen), in: 'App', title: 'Me', address: 'me'},

  // Home
  Welcome: {
    load: () => import('@kvt/screens/welcome/WelcomeScreen').then(file => file.WelcomeScreen),
    title: 'Welcome',
    options: {animation: 'none', headerShown: false},
  },
  LocalRecentSearchList: {
    load: () => import('@kvt/screens/home/LocalRecentSearchList').then(file => file.LocalRecentSearchList),
    title: 'Recent searches',
    address: 'recent-searches',
    reopen: () => ({}),
  },
  ViewedListings: {
    load: () => import('@kvt/screens/saved/ViewedListingsScreen').then(file => file.ViewedListingsScreen),
    title: 'Recently viewed',
    address: 'recently-viewed',
    reopen: () => ({}),
  },

  GreatDeals: {
    load: () => import('@kvt/screens/deals/GreatDealsScreen').then(file => file.GreatDealsScreen),
    title: 'Great deals',
    address: 'great-property-deals',
    reopen: () => ({}),
    next: ['ProjectProfile'],
  },
  GreatDealsFullInformation: {
    load: () => import('@kvt/screens/deals/GreatDealsFullInformation').then(file => file.GreatDealsFullInformation),
    title: 'Great deal',
    reopen: ({params}) => params,
  },
  ThreeSixtyListings: {
    load: () => import('@kvt/screens/deals/ThreeSixtyListingsScreen').then(file => file.ThreeSixtyListingsScreen),
    title: '360° tours',
    address: 'tours',
    reopen: () => ({}),
    next: ['ProjectProfile', 'PropertyGallery'],
  },
  Articles: {
    load: () => import('@kvt/screens/articles/ArticleListScreen').then(file => file.ArticleListScreen),
    title: 'Good to know',
    address: 'articles',
    reopen: ({params}) => params ?? {},
  },

  // Signing in
  Gating: {load: () => import('./GatingStackScreen').then(file => file.GatingStackScreen)},
  LoginSignUp: {
    load: () => import('@kvt/screens/sign-in/LoginSignUpScreen').then(file => file.LoginSignUpScreen),
    in: 'Gating',
    title: 'Log in or sign up',
    hasHeading: true,
  },
  VerifyEmail: {
    load: () => import('@kvt/screens/sign-in/VerifyEmailScreen').then(file => file.VerifyEmailScreen),
    in: 'Gating',
    title: 'Verify email',
    hasHeading: true,
  },
  VerifyCode: {
    load: () => import('@kvt/screens/sign-in/VerifyCodeScreen').then(file => file.VerifyCodeScreen),
    in: 'Gating',
    title: 'Enter your code',
    hasHeading: true,
  },
  LoginWithPassword: {
    load: () => import('@kvt/screens/sign-in/LoginWithPasswordScreen').then(file => file.LoginWithPasswordScreen),
    in: 'Gating',
    title: 'Log in',
    hasHeading: true,
  },
  ForgotPassword: {
    load: () => import('@kvt/screens/sign-in/ForgotPasswordScreen').then(file => file.ForgotPasswordScreen),
    in: 'Gating',
    title: 'Forgot your password',
    hasHeading: true,
  },
  UpdatePassword: {
    load: () => import('@kvt/screens/sign-in/UpdatePasswordScreen').then(file => file.UpdatePasswordScreen),
    in: 'Gating',
    title: 'Choose a new password',
    hasHeading: true,
  },
  VerifySuccess: {
    load: () => import('@kvt/screens/sign-in/VerifySuccessScreen').then(file => file.VerifySuccessScreen),
    in: 'Gating',
    title: 'Done',
    hasHeading: true,
  },
  ErrorScreen: {
    load: () => import('@kvt/screens/sign-in/ErrorScreen').then(file => file.ErrorScreen),
    in: 'Gating',
    title: 'Something went wrong',
    hasHeading: true,
  },
  Confirmation: {
    load: () => import('@kvt/screens/sign-in/ConfirmationScreen').then(file => file.ConfirmationScreen),
    title: 'Your link',
  },
  DeleteAccount: {
    load: () => import('@kvt/screens/sign-in/DeleteAccountScreen').then(file => file.DeleteAccountScreen),
    title: 'Delete account',
    hasHeading: true,
  },

  // Account
  Settings: {
    load: () => import('@kvt/screens/me/SettingsScreen').then(file => file.SettingsScreen),
    title: 'Settings',
    address: 'settings',
    reopen: () => ({}),
  },
  Profile: {
    load: () => import('@kvt/screens/site-pages/ProfileScreen').then(file => file.ProfileScreen),
    title: 'Profile',
  },
  DeveloperOptions: {
    load: () => import('@kvt/screens/developer/DeveloperScreen').then(file => file.DeveloperScreen),
    title: 'Developer Options',
    isForDevelopers: true,
    address: 'developer',
    reopen: ({params = {}}) => params,
  },
  HomeLoanScreen: {
    load: () => import('@kvt/screens/site-pages/HomeLoanScreen').then(file => file.HomeLoanScreen),
    title: 'Mortgages',
    reopen: ({params}) => params,
  },

  // Search
  Search: {
    load: () => import('@kvt/screens/search/SearchScreen').then(file => file.SearchScreen),
    options: {animation: 'none'},
    reopen: ({params}) => params,
  },
  ExploreSelector: {
    load: () => import('@kvt/screens/search/explore/ExploreSelectorScreen').then(file => file.ExploreSelectorScreen),
    reopen: ({params}) => params,
  },
  SearchFilter: {
    load: () => import('@kvt/screens/search/SearchFilterScreen').then(file => file.SearchFilterScreen),
    reopen: ({params}) => params,
  },
  SearchResults: {
    load: () => import('@kvt/screens/results/SearchResultsScreen').then(file => file.SearchResultsScreen),
    title: 'Search results',
    options: {headerShown: false},
    reopen: ({params}) => params,
    next: ['UnifiedLdp', 'SearchFilter'],
  },

  // Listers
  AgentProfile: {
    load: () => import('@kvt/screens/lister/AgentProfileScreen').then(file => file.AgentProfileScreen),
    title: 'Agent',
    options: {headerShown: false},
    reopen: ({params}) => params,
  },
  Organisation: {
    load: () => import('@kvt/screens/lister/OrganisationScreen').then(file => file.OrganisationScreen),
    title: 'Developer',
    options: {headerShown: false},
    reopen: ({params}) => params,
  },

  AGENT_DETAILS_HOME_STACK: sharedAgent,
  AGENT_DETAILS_HOME_STACK_V2: sharedAgent,

  // Enquiries
  Enquiry: {
    load: () => import('@kvt/screens/enquiry/EnquiryScreen').then(file => file.EnquiryScreen),
    title: 'Send enquiry',
    next: ['Gating', 'VerifyEmail', 'VerifyCode', 'VerifySuccess', 'EnquiryConfirmation'],
  },
  EnquiryConfirmation: {
    load: () => import('@kvt/screens/enquiry/EnquiryConfirmationScreen').then(file => file.EnquiryConfirmationScreen),
    title: 'Enquiry sent',
    hasHeading: true,
  },

  // Pages
  ContentDetails: {
    load: () => import('@kvt/listings/page/ContentDetails').then(file => file.ContentDetails),
    title: 'Details',
    reopen: ({params}) => params,
  },
  UnifiedLdp: {
    load: () => withListingTexts(import('@kvt/screens/listing/UnifiedLdp')).then(file => file.UnifiedLdp),
    reopen: ({params}) => params,
    address: 'property',
    id: {of: ({listing}) => listing.id, params: id => (Number(id) ? {listing: {id}} : undefined)},
  },
  // The same page, as it opens other homes.
  LISTING_DETAILS_STACK: {
    load: () => withListingTexts(import('@kvt/screens/listing/UnifiedLdp')).then(file => file.OtherListing),
    reopen: ({params}) => ({listing: {id: params.listing.id}}),
  },
  FINANCE_FORM_SCREEN: {load: () => import('@/feature/ldp').then(file => file.loadFinanceFormScreen())},
  POI_ADD_SAVED_LOCATION_SCREEN: {load: () => import('@/feature/ldp').then(file => file.loadPoiAddSavedLocationScreen())},
  PropertyDetails: {
    load: () => import('@kvt/screens/listing/PropertyDetailsScreen').then(file => file.PropertyDetailsScreen),
    next: ['PropertyGallery', 'Enquiry'],
    reopen: ({params}) => params,
  },
  PropertyDetailsMore: {
    load: () => import('@kvt/screens/listing/PropertyDetailsScreen').then(file => file.PropertyDetailsMore),
    title: 'Details',
    reopen: ({params}) => params,
  },
  TransactionListDetails: {
    load: () => import('@kvt/screens/listing/TransactionHistory').then(file => file.TransactionListDetails),
    title: 'Past sales',
    reopen: ({params}) => params,
  },
  ENQUIRY_STACK: {
    load: () => import('@kvt/screens/listing/SharedEnquiryScreen').then(file => file.SharedEnquiryScreen),
    title: 'Send enquiry',
  },
  LOGIN_STACK_NAVIGATOR: {load: () => import('@kvt/screens/listing/SharedLoginScreen').then(file => file.SharedLoginScreen)},
  ProjectProfile: {
    load: () => import('@kvt/screens/project/ProjectProfileScreen').then(file => file.ProjectProfileScreen),
    next: ['PropertyGallery', 'Enquiry', 'ChildPropertyDetails'],
    reopen: ({params}) => ({id: params.id}),
    address: 'new-property',
    id: {of: ({id}) => id, params: id => (Number(id) ? {id} : undefined)},
  },
  FloorPlanInformationDetails: {
    load: () => import('@kvt/screens/project/FloorPlanInformation').then(file => file.FloorPlanInformationDetails),
    title: 'Homes and floor plans',
    reopen: ({params}) => params,
  },
  ChildPropertyDetails: {
    load: () => import('@kvt/screens/project/ChildPropertyDetails').then(file => file.ChildPropertyDetails),
    title: 'Type of home',
    reopen: ({params}) => params,
  },
  ProjectInformationDetails: {
    load: () => import('@kvt/screens/project/ProjectInformation').then(file => file.ProjectInformationDetails),
    title: 'Project details',
    reopen: ({params}) => params,
  },
  PropertyGallery: {load: () => import('@kvt/listings/page/PropertyGallery').then(file => file.loadPropertyGallery())},
  MapDetailView: {
    load: () => import('@kvt/listings/page/MapDetailView').then(file => file.MapDetailView),
    title: 'Location',
    reopen: ({params}) => params,
  },
  Mortgage: {
    load: () => import('@kvt/screens/mortgage/MortgageScreen').then(file => file.MortgageScreen),
    title: 'Mortgage calculator',
    reopen: ({params}) => params,
  },

  // Past sales
  TransactionSearchResults: {
    load: () => import('@kvt/screens/sales/TransactionSearchResultsScreen').then(file => file.TransactionSearchResultsScreen),
    title: 'Past sales',
    options: {headerShown: false},
    address: 'sales',
    reopen: ({params}) => params ?? {},
  },
  AllTransactionsListing: {
    load: () => import('@kvt/screens/sales/AllTransactionsScreen').then(file => file.AllTransactionsScreen),
    title: 'Past sales',
    reopen: ({params}) => params,
  },
  LocationSuggestion: {load: () => import('@kvt/screens/sales/LocationSuggestionScreen').then(file => file.LocationSuggestionScreen)},
  TransactionSearchFilter: {
    load: () => import('@kvt/screens/sales/TransactionSearchFilterScreen').then(file => file.TransactionSearchFilterScreen),
    title: 'Filters',
    reopen: ({params}) => params,
  },
}
