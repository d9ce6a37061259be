import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {createStack} from '@/core/navigation/stack/createStack'
import {RootTabNavigator} from './RootTabNavigator'
import {cardOptions} from './cardOptions'
import {titleBar} from './titleBar'
import {useScreens} from './useScreens'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.ROOT_TAB_NAVIGATOR

/** The tabs, and what opens above them and covers them. */
export function TabsWrapperStackNavigator() {
  const {t} = useLocale()
  const {backButton, crossButton} = useAutomationTest().searchResultScreen
  const screens = useScreens('TABS_WRAPPER_STACK', {
    ROOT_TAB_NAVIGATOR: {component: RootTabNavigator},
    MAP_SEARCH_SCREEN: {
      options: ({route: {params}}) => ({
        headerShown: true,
        title: params?.viewModel?.isShortlistsMap ? t('shortlist_map_view_title') : '',
        header: titleBar({leftButtonType: 'cancel', id: {leftButtonId: crossButton}}),
        // A swipe moves the map.
        gestureEnabled: false,
      }),
    },
    NEW_HOMES_SCREEN: {options: {headerShown: true, header: titleBar({leftButtonType: 'back', id: {leftButtonId: backButton}})}},
    DEVELOPER_OPTIONS: {options: {headerShown: true, title: 'Developers', header: titleBar({leftButtonType: 'back'})}},
  })
  return (
    <Stack.Navigator initialRouteName={getInitialRouteName()} screenOptions={{headerShown: false, ...cardOptions}}>
      {screens}
    </Stack.Navigator>
  )
}
