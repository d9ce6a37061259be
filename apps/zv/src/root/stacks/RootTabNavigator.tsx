import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {headerTop} from '@/core/navigation/barSizes'
import {createTabs, type TabBarProps, type TabOptions} from '@/core/navigation/tabs/createTabs'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {CONSUMER_ICONS, type GlyphName} from '@zv/kit/icons/font/Icon'
import {NavigationBar} from '@zv/navigation/bars/NavigationBar'
import {screenOf} from '@zv/navigation/screenOf'
import {NavigationTabBar} from '@zv/navigation/tabs/NavigationTabBar'
import {NavigationTabBarIcon} from '@zv/navigation/tabs/NavigationTabBarIcon'
import {TabBarAnimationProvider} from '@zv/navigation/tabs/TabBarAnimation'
import {Home} from './Home'

const Tabs = createTabs()

export const getInitialRouteName = () => ROUTES.HOME_TAB

const icon =
  (selectedIcon: GlyphName, unSelectedIcon: GlyphName): TabOptions['tabBarIcon'] =>
  props => <NavigationTabBarIcon {...props} selectedIcon={selectedIcon} unSelectedIcon={unSelectedIcon} />

const homeIcon = icon(CONSUMER_ICONS.SearchFilledV2, CONSUMER_ICONS.SearchV2)
const activitiesIcon = icon(CONSUMER_ICONS.GridFilledV2, CONSUMER_ICONS.GridV2)
const moreIcon = icon(CONSUMER_ICONS.MenuV2, CONSUMER_ICONS.MenuV2)

const inTab = {isTabbedScreen: true}

export function RootTabNavigator() {
  const {t} = useLocale()
  const {top} = useSafeAreaInsets()
  const {homeTab, myActivitiesTab, moreTab, pageHeader} = useAutomationTest().tabNavigator
  const header: TabOptions['header'] = ({options}) => (
    <NavigationBar
      options={options}
      titleType="title"
      id={{titleId: pageHeader}}
      withShadow={false}
      hideRightButton
      style={{paddingTop: headerTop(top) + 20}}
    />
  )
  return (
    <TabBarAnimationProvider>
      <Tabs.Navigator initialRouteName={getInitialRouteName()} tabBar={(props: TabBarProps) => <NavigationTabBar {...props} />}>
        <Tabs.Screen
          name={ROUTES.HOME_TAB}
          component={Home}
          initialParams={inTab}
          options={{title: t('tab_bar_home'), tabBarIcon: homeIcon, tabBarTestID: homeTab}}
        />
        <Tabs.Screen
          name={ROUTES.MY_ACTIVITIES_TAB}
          component={screenOf('MY_ACTIVITIES_TAB')}
          initialParams={inTab}
          options={{title: t('tab_bar_my_activities'), tabBarIcon: activitiesIcon, tabBarTestID: myActivitiesTab, header}}
        />
        <Tabs.Screen
          name={ROUTES.MORE_TAB}
          component={screenOf('MORE_TAB')}
          initialParams={inTab}
          options={{title: t('tab_bar_more'), tabBarIcon: moreIcon, tabBarTestID: moreTab, header}}
        />
      </Tabs.Navigator>
    </TabBarAnimationProvider>
  )
}
