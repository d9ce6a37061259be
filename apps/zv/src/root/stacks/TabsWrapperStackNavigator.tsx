import {cardOptions} from '@/core/navigation/stack/cardOptions'
import {createStack} from '@/core/navigation/stack/createStack'
import {ROUTES} from '@zv/base/routes/routes'
import {RootTabNavigator} from './RootTabNavigator'
import {titleBar} from './titleBar'
import {useScreens} from './useScreens'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.ROOT_TAB_NAVIGATOR

/** The tabs, and what opens above them and covers them. */
export function TabsWrapperStackNavigator() {
  const titled = {options: {headerShown: true, header: titleBar({leftButtonType: 'back'})}} as const
  const screens = useScreens('TABS_WRAPPER_STACK', {
    ROOT_TAB_NAVIGATOR: {component: RootTabNavigator},
    // A swipe moves the map.
    MAP_SEARCH_SCREEN: {options: {gestureEnabled: false}},
    SEARCH_BY_MRT_CHOOSE_STATION: titled,
    NEW_HOMES_SCREEN: {initialParams: {isNewLaunch: true}},
    LOAN_RESULTS_SCREEN: titled,
    MORTGAGE_BENEFITS_SCREEN: titled,
    IN_PRINCIPLE_APPROVAL_LANDING_SCREEN: titled,
    IN_PRINCIPLE_APPROVAL_ON_BOARDING_SCREEN: titled,
    IN_PRINCIPLE_APPROVAL_ENQUIRY_SCREEN: titled,
    IN_PRINCIPLE_APPROVAL_RESULT_SCREEN: titled,
    LOAN_RESULTS_FILTER_SCREEN: titled,
    LOAN_DETAILS_SCREEN: titled,
    LOAN_RESULTS_ENQUIRY_SCREEN: titled,
    DEVELOPER_OPTIONS: titled,
    NOTIFICATIONS_SCREEN: titled,
    MY_SAVED_SEARCHES_SCREEN: titled,
    HIDDEN_PROPERTIES: titled,
    MY_WATCHLISTS_SCREEN: titled,
    VALUE_EDIT_SCREEN: titled,
    PROFILE: titled,
    RENTER_PROFILE_SCREEN: titled,
    PROPERTY_GUIDES_SCREEN: titled,
    TERMS_OF_SERVICE_LOGIN: titled,
    AFFORDABILITY_CALCULATOR_SCREEN: titled,
    HOME_FINANCE_SCREEN: titled,
    REFINANCING_TOOL_SCREEN: titled,
    ELIGIBILITY_TOOL_SCREEN: titled,
    PRE_QUALIFICATION_TOOL_SCREEN: titled,
    HOME_SELLER_SCREEN: titled,
    HOME_VALUE_TOOL_SCREEN: titled,
    SELLER_PROPERTY_SEARCH_SCREEN: titled,
  })
  return (
    <Stack.Navigator initialRouteName={getInitialRouteName()} screenOptions={{headerShown: false, ...cardOptions}}>
      {screens}
    </Stack.Navigator>
  )
}
