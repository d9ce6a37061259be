import {showScreens, type Screens} from '@zv/navigation/screenOf'

/**
 * What each route shows. A new screen is one line here; its code is fetched on the first visit. Its parameters stand in RouteParams,
 * its header in the stack that holds it (stacks/). Routes without a line show a page that names them.
 *
 *   FILTER: () => import('../search/filters/FilterScreen').then(file => file.FilterScreen),
 */
export const screens: Screens = {
  AGENT_DETAILS: () => import('./stacks/AgentProfileNavigator').then(file => file.AgentProfileNavigator),
  AGENT_DETAILS_HOME_STACK: () => import('./stacks/AgentProfileNavigator').then(file => file.AgentProfileNavigator),
  AGENT_DETAILS_HOME_STACK_V2: () => import('./stacks/AgentProfileNavigatorNew').then(file => file.AgentProfileNavigatorNew),
  AGENT_REVIEWS_STACK_NAVIGATOR: () => import('./stacks/AgentReviewsStackNavigator').then(file => file.AgentReviewsStackNavigator),
  CLOURFLARE_ERROR_SCREEN: () => import('./bot-protection/CloudFlareErrorScreen').then(file => file.CloudFlareErrorScreen),
  DEVELOPER_OPTIONS: () => import('./developer/DeveloperScreen').then(file => file.DeveloperScreen),
  // Developers' projects have no page of their own yet.
  DEVELOPER_PROJECT_SCREEN: () => import('@/feature/ldp/src').then(file => file.loadListingScreen()),
  ENQUIRY_STACK: () => import('./stacks/EnquiryStackNavigator').then(file => file.EnquiryStackNavigator),
  FIND_AGENT_STACK_NAVIGATOR: () => import('./stacks/FindAgentNavigator').then(file => file.FindAgentNavigator),
  HELP_AND_SUPPORT_STACK_NAVIGATOR: () => import('./stacks/HelpAndSupportStackNavigator').then(file => file.HelpAndSupportStackNavigator),
  LISTING_DETAILS_SCREEN: () => import('@/feature/ldp/src').then(file => file.loadListingScreen()),
  LISTING_DETAILS_STACK: () => import('./stacks/ListingDetailsStackNavigator').then(file => file.ListingDetailsStackNavigator),
  MEDIA_GALLERY_SCREEN: () => import('@/feature/ldp/src').then(file => file.MediaGalleryScreen),
  MEDIA_LISTING_SCREEN: () => import('@/feature/ldp/src').then(file => file.MediaGalleryScreen),
  SEARCH_OPTIONS_SCREEN: () => import('@zv/screens/search/options/SearchOptionsScreen').then(file => file.loadSearchOptionsScreen()),
  SEARCH_OPTIONS_STACK: () => import('./stacks/SearchOptionsStackNavigator').then(file => file.SearchOptionsStackNavigator),
  SEARCH_RESULT: () => import('@zv/screens/search/results/SearchResultScreen').then(file => file.loadSearchResultScreen()),
  SEARCH_RESULT_HOME_STACK: () => import('./stacks/SearchResultStackNavigator').then(file => file.SearchResultStackNavigator),
  SETTINGS_STACK: () => import('./stacks/SettingsStackNavigator').then(file => file.SettingsStackNavigator),
  VERAVARIDU_HOME_STACK: () => import('./stacks/VeravAriduStackNavigator').then(file => file.VeravAriduStackNavigator),
}

showScreens(screens)
