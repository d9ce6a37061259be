import {createNavigatorFactory, getFocusedRouteNameFromRoute} from '@react-navigation/native'
import type {StackNavigationOptions} from '@react-navigation/stack'
import {cardOptions} from '@/core/navigation/stack/cardOptions'
import {createStack} from '@/core/navigation/stack/createStack'
import {createTabs, type TabBarProps, type TabOptions} from '@/core/navigation/tabs/createTabs'
import {SheetHost} from '@/core/sheets/SheetHost'
import {HomeOpenHouseFill} from '@/design-system/icons/HomeOpenHouseFill'
import {HomeOpenHouseOutline} from '@/design-system/icons/HomeOpenHouseOutline'
import {PeopleUserPersonAvatarOutline} from '@/design-system/icons/PeopleUserPersonAvatarOutline'
import {StarFavoriteAwardFill} from '@/design-system/icons/StarFavoriteAwardFill'
import {StarFavoriteAwardOutline} from '@/design-system/icons/StarFavoriteAwardOutline'
import {useVandra} from '@/design-system/theme/useVandra'
import {ROUTES, type RouteKey} from '@kvt/base/routes'
import {BottomNavigation} from '@kvt/navigation/BottomNavigation'
import {StackHeader} from '@kvt/navigation/NavBarWithTitle'
import {entryOf, type Holder, routesIn, screenOf} from '@kvt/navigation/screenTable'

const Stack = createStack()
const Tabs = createTabs()
// The element that describes a screen is the same one for every navigator.
const {Screen} = createNavigatorFactory(() => null)()

function optionsOf(key: RouteKey, props: {route: {params?: any}}): StackNavigationOptions {
  const {title: named, hasHeading, options} = entryOf(key)
  const title = props.route.params?.title ?? named
  return {
    title,
    headerShown: Boolean(title),
    ...(hasHeading && {headerTitle: ''}),
    ...(typeof options === 'function' ? options(props) : options),
  }
}

export const screensIn = (holder: Holder) =>
  routesIn(holder).map(key => (
    <Screen
      key={key}
      name={ROUTES[key]}
      component={screenOf(key)}
      options={((props: {route: object}) => optionsOf(key, props)) as object}
    />
  ))

export function useStackOptions(): StackNavigationOptions {
  const {color} = useVandra()
  return {header: StackHeader, ...cardOptions, cardStyle: {backgroundColor: color('surface')}}
}

const icons: Record<string, [typeof StarFavoriteAwardFill, typeof StarFavoriteAwardFill]> = {
  Home: [HomeOpenHouseOutline, HomeOpenHouseFill],
  Saved: [StarFavoriteAwardOutline, StarFavoriteAwardFill],
  Me: [PeopleUserPersonAvatarOutline, PeopleUserPersonAvatarOutline],
}

const iconOf =
  (key: RouteKey): TabOptions['tabBarIcon'] =>
  ({focused, color, size}) => {
    const Icon = icons[key][focused ? 1 : 0]
    return <Icon width={size} height={size} fill={color} />
  }

function AppTabs() {
  return (
    <Tabs.Navigator tabBar={(props: TabBarProps) => <BottomNavigation {...props} />}>
      {routesIn('App').map(key => (
        <Tabs.Screen
          key={key}
          name={ROUTES[key]}
          component={screenOf(key)}
          options={{title: entryOf(key).title, tabBarIcon: iconOf(key)}}
        />
      ))}
    </Tabs.Navigator>
  )
}

/** Every screen of the app: the tabs, and what covers them. */
export function RootStack() {
  return (
    <SheetHost>
      <Stack.Navigator initialRouteName="App" screenOptions={useStackOptions()}>
        <Stack.Screen
          name="App"
          component={AppTabs}
          options={({route}) => ({headerShown: false, title: getFocusedRouteNameFromRoute(route) ?? 'Home'})}
        />
        {screensIn('ROOT')}
      </Stack.Navigator>
    </SheetHost>
  )
}
