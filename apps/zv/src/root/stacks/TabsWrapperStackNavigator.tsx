import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {isDeveloperBuild} from '@zv/base/developer-options/isDeveloperBuild'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES, type RouteKey} from '@zv/base/routes/routes'
import {createStack} from '@/core/navigation/stack/createStack'
import {RootTabNavigator} from './RootTabNavigator'
import {cardOptions} from './cardOptions'
import {stackScreen} from './stackScreen'
import {titleBar} from './titleBar'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.ROOT_TAB_NAVIGATOR

/** What opens above the tabs and covers them. */
export const ABOVE_TABS = [
  'SEARCH_OPTIONS_STACK',
  'SEARCH_RESULT_HOME_STACK',
  'LISTING_DETAILS_STACK',
  'ENQUIRY_STACK',
  'AGENT_DETAILS_HOME_STACK',
  'AGENT_DETAILS_HOME_STACK_V2',
  'AGENT_REVIEWS_STACK_NAVIGATOR',
  'FIND_AGENT_STACK_NAVIGATOR',
  'VERAVARIDU_HOME_STACK',
  'HELP_AND_SUPPORT_STACK_NAVIGATOR',
  'SETTINGS_STACK',
  'MY_SHORTLIST_STACK_NAVIGATOR',
  'FILTER',
  'CLOURFLARE_ERROR_SCREEN',
  'HOME_SELLER_SCREEN',
  'HOME_VALUE_TOOL_SCREEN',
  'SELLER_PROPERTY_SEARCH_SCREEN',
  'PROJECT_INSIGHT_SCREEN',
  'PRICE_INSIGHTS_SCREEN',
  'MEDIA_GALLERY_SCREEN',
  'MEDIA_LISTING_SCREEN',
  'AMENITIES_SCREEN',
  'NEARBY_POI_SCREEN',
  'ADD_SAVED_LOCATION_SCREEN',
  'POI_ADD_SAVED_LOCATION_SCREEN',
  'FINANCE_FORM_SCREEN',
  'FINANCIAL_DETAILS_SCREEN',
  'RENTER_PROFILE_SCREEN',
  'STORIES_SCREEN',
  'HIDDEN_PROPERTIES',
  'MY_SAVED_SEARCHES_SCREEN',
  'MY_WATCHLISTS_SCREEN',
  'VALUE_EDIT_SCREEN',
  'PROFILE',
  'TERMS_OF_SERVICE_LOGIN',
  'LOAN_RESULTS_SCREEN',
  'LOAN_DETAILS_SCREEN',
  'LOAN_RESULTS_ENQUIRY_SCREEN',
  'LOAN_RESULTS_FILTER_SCREEN',
  'AFFORDABILITY_CALCULATOR_SCREEN',
  'REFINANCING_TOOL_SCREEN',
  'MORTGAGE_BENEFITS_SCREEN',
  'IN_PRINCIPLE_APPROVAL_LANDING_SCREEN',
  'IN_PRINCIPLE_APPROVAL_ON_BOARDING_SCREEN',
  'IN_PRINCIPLE_APPROVAL_ENQUIRY_SCREEN',
  'IN_PRINCIPLE_APPROVAL_RESULT_SCREEN',
  'ELIGIBILITY_TOOL_SCREEN',
  'PRE_QUALIFICATION_TOOL_SCREEN',
] as const satisfies RouteKey[]

export function TabsWrapperStackNavigator() {
  const {t} = useLocale()
  const {backButton, crossButton} = useAutomationTest().searchResultScreen
  return (
    <Stack.Navigator initialRouteName={getInitialRouteName()} screenOptions={{headerShown: false, ...cardOptions}}>
      <Stack.Screen name={ROUTES.ROOT_TAB_NAVIGATOR} component={RootTabNavigator} />
      {ABOVE_TABS.map(key => stackScreen(key))}
      {stackScreen('MAP_SEARCH_SCREEN', ({route: {params}}) => ({
        headerShown: true,
        title: params?.viewModel?.isShortlistsMap ? t('shortlist_map_view_title') : '',
        header: titleBar({leftButtonType: 'cancel', id: {leftButtonId: crossButton}}),
        // A swipe moves the map.
        gestureEnabled: false,
      }))}
      {stackScreen('NEW_HOMES_SCREEN', {
        headerShown: true,
        title: t('discover_new_launches'),
        header: titleBar({leftButtonType: 'back', id: {leftButtonId: backButton}}),
      })}
      {isDeveloperBuild &&
        stackScreen('DEVELOPER_OPTIONS', {headerShown: true, title: 'Developers', header: titleBar({leftButtonType: 'back'})})}
    </Stack.Navigator>
  )
}
