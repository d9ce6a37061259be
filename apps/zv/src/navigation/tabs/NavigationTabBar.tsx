/*
 * Draws the bar of tabs from the navigator's routes and their options. Its height comes from the
 * safe area and the text scale and goes both to useFooter and to SlidingBar, which gets the
 * visibility from useTabBarAnimation as well. A press goes through useTabPress, which counts it
 * and navigates; a long press is only emitted, for listeners to act on.
 */
import {View} from 'react-native'
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context'
import {SHADOW_OPACITY, TAB_BAR_HEIGHT, TAB_BAR_ICON_SIZE, TAB_BAR_SHADOW_TIMING} from '@/core/navigation/barSizes'
import {useFooter} from '@/core/navigation/footer'
import type {TabBarProps} from '@/core/navigation/tabs/createTabs'
import {TransitionView} from '@/design-system/internal/Transition'
import {useTextScale} from '@/platform/text-scale'
import {Text} from '@zv/kit/basics/text/Text'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {createStyle} from '@zv/kit/styles/registry'
import {useTheme} from '@zv/kit/styles/theme'
import {SlidingBar} from './SlidingBar'
import {useTabBarAnimation} from './TabBarAnimation'
import {useTabPress} from './useTabPress'

/** An icon and its name. */
const CONTENT_HEIGHT = 50

/**
 * A negative inset counts as 0, so it can't make the bar lower than TAB_BAR_HEIGHT.
 */
export const getPaddingBottom = ({bottom}: Pick<EdgeInsets, 'bottom'>) => Math.max(bottom, 0)

/** Floats over the screens of the tabs. */
export function NavigationTabBar({state, descriptors, navigation}: TabBarProps) {
  const {getCurrentThemeStyle, colors} = useTheme()
  const styles = getCurrentThemeStyle(barStyle)
  const paddingBottom = getPaddingBottom(useSafeAreaInsets())
  const {tabBarVisibility, isShadowVisible} = useTabBarAnimation()
  const press = useTabPress(state, navigation)
  // On phones its icons never grow, and its names hardly: there is room for them. Browsers magnify both.
  const growth = Math.max(useTextScale(1) - 1, 0)
  // When useTextScale gives 1.2, growth is 0.2 and the bar gets 10 higher, beside the inset. At 1
  // or less it gets no higher.
  const height = TAB_BAR_HEIGHT + paddingBottom + growth * CONTENT_HEIGHT
  // The bar is positioned absolutely and takes no room in the layout, so its full height, inset
  // included, is passed on here.
  useFooter(height)

  return (
    <SlidingBar role="navigation" visibility={tabBarVisibility} height={height} style={styles.bar}>
      <TransitionView
        transition={{opacity: TAB_BAR_SHADOW_TIMING}}
        style={[styles.shadow, {opacity: isShadowVisible ? SHADOW_OPACITY : 0}]}
      />
      <View style={[styles.tabs, {paddingBottom}]}>
        {state.routes.map((route, index) => {
          // Descriptors are found by the route's key, not by its name.
          const {options} = descriptors[route.key]
          const focused = index === state.index
          const color = focused ? colors.zv_active_primary_v2 : colors.zv_active_secondary_v2
          // Only null and undefined fall through to the next choice; an empty label stays empty. A
          // label that is no string is left out below, and the tab shows its icon alone.
          const label = options.tabBarLabel ?? options.title ?? route.name
          return (
            <Touchable
              key={route.key}
              id={options.tabBarTestID}
              accessibilityRole="button"
              accessibilityState={{selected: focused}}
              aria-current={focused ? 'page' : undefined}
              accessibilityLabel={options.tabBarAccessibilityLabel}
              style={[styles.tab, growth > 0 && styles.asWideAsName]}
              onPress={() => press(route)}
              onLongPress={() => navigation.emit({type: 'tabLongPress', target: route.key})}
            >
              {options.tabBarIcon?.({focused, color, size: TAB_BAR_ICON_SIZE})}
              {typeof label === 'string' && (
                <Text numberOfLines={1} type={focused ? Text.types.CaptionSNormalV2 : Text.types.CaptionXSNormalV2} color={color}>
                  {label}
                </Text>
              )}
            </Touchable>
          )
        })}
      </View>
    </SlidingBar>
  )
}

/**
 * Stretches a view over the whole bar. The shadow and the row of tabs both use it, and the row
 * comes second, so it lies on top.
 */
const fill = {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0} as const

/**
 * With `flex: 1` the tabs are equally wide. Once names grow, asWideAsName lets each tab start from
 * the width of its content and share only what is left, so a long name gets more room than a short
 * one. It has to follow `tab` in the style list, or its flexBasis would be overridden.
 */
const barStyle = createStyle(({colors}) => ({
  bar: {position: 'absolute', right: 0, bottom: 0, left: 0},
  shadow: {...fill, boxShadow: `0 5px 10px 0 ${colors.zv_grey_darker}`},
  tabs: {...fill, flexDirection: 'row', backgroundColor: colors.zv_white},
  tab: {flex: 1, alignItems: 'center', justifyContent: 'space-between', paddingVertical: 8},
  asWideAsName: {flexBasis: 'auto'},
}))
