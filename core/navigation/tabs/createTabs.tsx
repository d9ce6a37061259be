import {
  createNavigatorFactory,
  TabRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type Descriptor,
  type NavigationHelpers,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  type TabRouterOptions,
} from '@react-navigation/native'
import {use, useState, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {InReach} from '@/platform/announce/InReach'
import {hiddenTab} from './hiddenTab'

export interface TabOptions {
  title?: string
  /** Drawn above the screen. */
  header?: (props: {options: TabOptions}) => ReactNode
  /** Only a text is drawn. */
  tabBarLabel?: ReactNode
  tabBarIcon?: (props: {focused: boolean; color: string; size: number}) => ReactNode
  tabBarAccessibilityLabel?: string
  tabBarTestID?: string
}

type TabEvents = {
  tabPress: {data: undefined; canPreventDefault: true}
  tabLongPress: {data: undefined}
}

export interface TabBarProps {
  state: TabNavigationState<ParamListBase>
  descriptors: Record<string, Descriptor<TabOptions, any, any>>
  navigation: NavigationHelpers<ParamListBase, TabEvents>
}

type TabNavigatorProps = DefaultNavigatorOptions<
  ParamListBase,
  undefined,
  TabNavigationState<ParamListBase>,
  TabOptions,
  TabEvents,
  unknown
> &
  TabRouterOptions & {tabBar: (props: TabBarProps) => ReactNode}

/** A tab's screen is made on the first visit and kept from then on. */
function TabNavigator({tabBar, ...props}: TabNavigatorProps) {
  const {state, descriptors, navigation, NavigationContent} = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TabOptions,
    TabEvents
  >(TabRouter, props)

  const isInReach = use(InReach)
  const current = state.routes[state.index].key
  const [visited, setVisited] = useState([current])
  if (!visited.includes(current)) setVisited([...visited, current])

  return (
    <NavigationContent>
      <View style={styles.screens}>
        {state.routes
          .filter(({key}) => visited.includes(key))
          .map(({key}) => {
            const {options, render} = descriptors[key]
            return (
              <View key={key} aria-hidden={key !== current} style={[StyleSheet.absoluteFill, key !== current && hiddenTab]}>
                <InReach value={isInReach && key === current}>
                  {options.header?.({options})}
                  <View style={styles.screens}>{render()}</View>
                </InReach>
              </View>
            )
          })}
      </View>
      {tabBar({state, descriptors, navigation})}
    </NavigationContent>
  )
}

export const createTabs = createNavigatorFactory(TabNavigator)

const styles = StyleSheet.create({
  screens: {flex: 1},
})
