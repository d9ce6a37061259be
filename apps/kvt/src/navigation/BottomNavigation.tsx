/*
 * Draws one button for each route of the tab navigator and turns presses into navigation. The
 * navigator's state decides which tab looks selected; the bar keeps no state of its own. A press
 * is first announced to listeners, who may prevent the move, and is then told to analytics whether
 * or not the screen changed.
 */
import {View, StyleSheet} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {TabBarProps} from '@/core/navigation/tabs/createTabs'
import {TouchableRipple} from '@/design-system/ripple/TouchableRipple'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {logEvent} from '@kvt/analytics/logEvent'

/**
 * Without the inset at the bottom of the screen, which is added to the height and again as
 * padding: an inset of 34 gives a bar of 90 with 56 left for the tabs.
 */
const BOTTOM_NAVIGATION_HEIGHT = 56

/** The tabs at the foot of the app. */
export function BottomNavigation({state, descriptors, navigation}: TabBarProps) {
  const {bottom} = useSafeAreaInsets()
  const {color} = useVandra()
  return (
    <Surface
      role="navigation"
      elevation="soft/up/small"
      backgroundColor="fill/neutral/secondary"
      style={[styles.bar, {height: BOTTOM_NAVIGATION_HEIGHT + bottom, paddingBottom: bottom}]}
    >
      {state.routes.map(({key, name}, index) => {
        const {options} = descriptors[key]
        const isFocused = index === state.index
        // Icon and label share this colour name, so they change together.
        const tint = isFocused ? 'text/focus/primary' : 'text/active/secondary'
        return (
          <TouchableRipple
            key={key}
            role="button"
            aria-current={isFocused ? 'page' : undefined}
            accessibilityState={{selected: isFocused}}
            accessibilityLabel={options.tabBarAccessibilityLabel}
            testID={options.tabBarTestID}
            style={styles.tab}
            onPress={() => {
              // This goes out for the focused tab too, so its screen can react to a second press.
              // It must come before the move, since a listener may prevent that.
              const {defaultPrevented} = navigation.emit({type: 'tabPress', target: key, canPreventDefault: true})
              if (!isFocused && !defaultPrevented) navigation.navigate(name)
              const pressed = {event_label: name, event_target: name}
              logEvent('navigation', {category: 'navigation', action: 'footer', source: 'footer'}, pressed)
            }}
            onLongPress={() => navigation.emit({type: 'tabLongPress', target: key})}
          >
            <View style={styles.icon}>{options.tabBarIcon?.({focused: isFocused, color: color(tint), size: 24})}</View>
            <Text typography="caption/xs" color={tint} numberOfLines={1}>
              {options.tabBarLabel ?? options.title ?? name}
            </Text>
          </TouchableRipple>
        )
      })}
    </Surface>
  )
}

/**
 * Equal `flex` gives the tabs equal widths. The icon's fixed height keeps its room even where a
 * route has no icon, so the labels line up.
 */
const styles = StyleSheet.create({
  bar: {flexDirection: 'row'},
  tab: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2},
  icon: {height: 24},
})
