/*
 * Turns the answer to a link into the routes to open, with the tabs at the bottom and the linked
 * page on top. redirectTo picks the case, and a case that needs data checks for it before building
 * anything, so an incomplete answer gives an empty list and not a screen without content. Nothing
 * is navigated here; the caller gets plain route objects.
 */
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import type {LocaleCode} from '@/core/config/markets'
import {buildConfig} from '@/platform/build-config'
import type {Campaign} from '@zv/analytics/campaign/UTMProvider'
import {ROUTES, type RouteName} from '@zv/base/routes/routes'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {LinkAnswer} from './DeeplinkRemoteRepository'

interface Visit {
  /** Only links from outside have one; what people press in the app opens like any other page. */
  campaign?: Campaign
  originPage?: AnalyticOrigin
  locale: LocaleCode
  isAgentProfileV2Enabled: boolean
  /** New launches below the campaign that the link belongs to. */
  createNewHomesViewModel: (campaignDetail?: object | null) => object
}

/**
 * The nested state is set for the tab navigator only; the other routes get by with params.
 */
export interface OpenedRoute {
  name: RouteName
  params?: object
  state?: {index: number; routes: {name: RouteName; params?: object}[]}
}

/**
 * The place in this list becomes the index of the focused tab, so a tab that isn't listed would
 * give -1.
 */
const TABS: RouteName[] = [ROUTES.HOME_TAB, ROUTES.MY_ACTIVITIES_TAB, ROUTES.MORE_TAB]
/**
 * Only the focused tab gets the params: for MY_ACTIVITIES_TAB the index is 1 and the other two
 * routes have just a name.
 */
const tabs = (focused: RouteName = ROUTES.HOME_TAB, params?: object): OpenedRoute => ({
  name: ROUTES.ROOT_TAB_NAVIGATOR,
  state: {index: TABS.indexOf(focused), routes: TABS.map(name => (name === focused ? {name, params} : {name}))},
})

/** The screens that a link opens, from the tabs upwards; none when it leads nowhere. */
export function routesOf(answer: LinkAnswer, {campaign, originPage, locale, ...app}: Visit): OpenedRoute[] {
  const {redirectTo, listingResults, listingDetails: listing, projectInsights, agent, alertMessage, rayId} = answer
  // Without a campaign this is undefined, and spreading it adds nothing, so a page opened from
  // within the app isn't marked as coming from a link.
  const link = campaign && {
    campaignName: campaign.name,
    campaignSource: campaign.source,
    campaignMedium: campaign.medium,
    campaignContent: campaign.content,
    deeplinkParameters: answer,
    isFromDeeplink: true,
  }
  // Kept as a function because listingResults may be missing; call it only after a case has
  // checked for them.
  const search = () => SearchCriteria.fromDeeplinkParameters(listingResults!.searchParams)
  switch (redirectTo) {
    case 'srp':
    // Both names share one body, since an answer may bring results, insights or both. The order of
    // the pushes puts the insights above the results.
    case 'project-insights': {
      const {projectId, intent, data} = projectInsights ?? {}
      const routes: OpenedRoute[] = []
      if (listingResults) routes.push({name: ROUTES.SEARCH_RESULT_HOME_STACK, params: {searchCriteria: search(), alertMessage, ...link}})
      // Only there is so much known of projects.
      if (projectId && data?.overview && buildConfig.COUNTRY === 'sg') {
        const {bedroom} = data.priceInsights
        routes.push({name: ROUTES.PROJECT_INSIGHT_SCREEN, params: {tab: 'price', projectId, intent, bedroom, data, ...link}})
      }
      // The tabs alone would look like a link that leads home, so they are added only when a page
      // was found.
      return routes.length > 0 ? [tabs(), ...routes] : []
    }
    case 'nhl': {
      if (!listingResults) return []
      const searchCriteria = search()
      searchCriteria.setIsNewLaunchSearch(true)
      searchCriteria.setNewProject(true)
      // useNewLaunches prefers a view model from the params to one of its own, and that is how the
      // campaign's detail gets to the screen.
      const viewModel = app.createNewHomesViewModel(listingResults.campaignDetail)
      return [tabs(), {name: ROUTES.NEW_HOMES_SCREEN, params: {searchCriteria, viewModel, isNewLaunch: true, alertMessage, ...link}}]
    }
    case 'ldp': {
      if (!listing) return []
      const searchCriteria = SearchCriteria.fromListingDetails({listing, locale})
      const {isDeveloperProject} = listing
      return [
        tabs(),
        // Who goes back from a home that somebody sent may look for one like it.
        {name: ROUTES.FILTER, params: {previousScreen: ROUTES.HOME, searchCriteria, ...link}},
        {name: ROUTES.LISTING_DETAILS_STACK, params: {listing, isDeveloperProject, analyticsInfo: {originPage}, ...link}},
      ]
    }
    case 'agent': {
      // The id may be text: "7" becomes 7. A missing one becomes NaN, which is refused below
      // together with 0.
      const agentId = Number(agent?.agentId)
      if (!agentId) return []
      const name = app.isAgentProfileV2Enabled ? ROUTES.AGENT_DETAILS_HOME_STACK_V2 : ROUTES.AGENT_DETAILS_HOME_STACK
      return [tabs(), {name, params: {agentId, originPage, ...link}}]
    }
    case 'veravaridu':
      return [tabs(), {name: ROUTES.VERAVARIDU_HOME_STACK, params: link}]
    case 'homeseller':
      return [tabs(), {name: ROUTES.HOME_SELLER_SCREEN}]
    case 'cloudflare_error':
      return [tabs(), {name: ROUTES.CLOURFLARE_ERROR_SCREEN, params: {rayId}}]
    case 'enquiries':
      // No screen is opened above the tabs here; the params go to the focused tab itself.
      return [tabs(ROUTES.MY_ACTIVITIES_TAB, {originPage, ...link})]
    case 'home':
      return [tabs()]
    default:
      // An unknown or missing redirectTo ends here.
      return []
  }
}
