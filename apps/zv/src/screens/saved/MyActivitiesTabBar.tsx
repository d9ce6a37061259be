/*
 * Draws the tab bar above the pages and ties its look to two scroll positions. `position` moves
 * the indicator and fades the titles between neighbouring tabs, and `listScroll` trades the
 * divider for a shadow as the list slides under the bar. Both are read in worklets, so the bar can
 * follow a finger without rendering again for each step. `selected` changes only on a finished
 * choice and serves accessibility and bringing the tab into view.
 */
import {useEffect, useRef, type ComponentRef} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {activityScreen} from '@/core/automation/tables/home'
import {FollowingView} from '@/core/list/FollowingView'
import type {ScrollPosition} from '@/core/list/ScrollPosition.types'
import {useSlidingMarker} from '@/design-system/internal/useSlidingMarker'
import {Pressable} from '@zv/kit/basics/pressable/Pressable'
import {Text} from '@zv/kit/basics/text/Text'
import {createStyle} from '@zv/kit/styles/registry'
import {useTheme} from '@zv/kit/styles/theme'

const MARGIN = 16
/** A list that is scrolled so far lies fully under the bar. */
const SCROLL_DISTANCE = 100
const SHADOW_OPACITY = 0.4

interface MyActivitiesTabBarProps {
  tabs: readonly {key: string; title: string; id?: string}[]
  selected: string
  /** Which page is in sight, and how much of its neighbour. */
  position: ScrollPosition
  /** How far the list in sight is scrolled. */
  listScroll: ScrollPosition
  onSelect: (key: string) => void
}

/** Tabs whose marker and colours go along with the finger that moves the pages below. */
export function MyActivitiesTabBar({tabs, selected, position, listScroll, onSelect}: MyActivitiesTabBarProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const row = useRef<ComponentRef<typeof ScrollView>>(null)
  const {places, place, measure, tab} = useSlidingMarker(selected)
  // One entry per tab, in the order of the pages, so a page number can be used as an index. A tab
  // that has not been measured yet counts as 0.
  const lefts = tabs.map(({key}) => places[key]?.x ?? 0)
  const widths = tabs.map(({key}) => places[key]?.width ?? 0)

  const x = place?.x
  // Runs when the selected tab or its measured place changes. A tab at 200 scrolls the row to 200
  // - 64 = 136, and one at 16 stays at 0 instead of going negative.
  useEffect(() => {
    // A little of the tab before it shows.
    if (x !== undefined) row.current?.scrollTo({x: Math.max(0, x - 4 * MARGIN), animated: true})
  }, [x])

  return (
    <View style={styles.bar}>
      <FollowingView
        position={listScroll}
        style={styles.shadow}
        look={scrolled => {
          'worklet'
          // Grows from 0 to `SHADOW_OPACITY`: a list scrolled by 50 gives 0.4 * 0.5 = 0.2.
          return {opacity: SHADOW_OPACITY * shareOf(scrolled)}
        }}
      />
      <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false} bounces={false} style={styles.row}>
        <View accessibilityRole="tablist" style={styles.tabs} onLayout={measure}>
          {tabs.map(({key, title, id}, index) => (
            <View key={key} {...tab(key)} {...injectGroupId(activityScreen.tabItemWrapperView)}>
              <Pressable accessibilityRole="tab" aria-selected={key === selected} id={id} style={styles.tab} onPress={() => onSelect(key)}>
                <Text type={Text.types.LabelMNormalV2} color={colors.zv_text_neutral_primary_v2}>
                  {title}
                </Text>
                <FollowingView
                  aria-hidden
                  position={position}
                  style={styles.active}
                  look={page => {
                    'worklet'
                    // Fades by the distance from this tab's page. At page 1.25 the tab at index 1
                    // has 0.75, the one at index 2 has 0.25, and the others have 0.
                    return {opacity: Math.max(0, 1 - Math.abs(page - index))}
                  }}
                >
                  <Text type={Text.types.LabelMNormalV2} color={colors.zv_text_active_primary_v2}>
                    {title}
                  </Text>
                </FollowingView>
              </Pressable>
            </View>
          ))}
          <FollowingView
            position={position}
            style={styles.indicator}
            look={page => {
              'worklet'
              return {left: between(lefts, page), width: between(widths, page)}
            }}
          />
        </View>
      </ScrollView>
      <FollowingView
        position={listScroll}
        style={styles.divider}
        look={scrolled => {
          'worklet'
          // The reverse of the shadow: fully visible at the top of the list and gone at
          // `SCROLL_DISTANCE`.
          return {opacity: 1 - shareOf(scrolled)}
        }}
      />
    </View>
  )
}

/**
 * Called from worklets, so it has to be one itself, as does `between`.
 */
function shareOf(scrolled: number) {
  'worklet'
  // Held between 0 and 1, since a list can bounce below 0 or be scrolled far past the distance.
  return Math.min(Math.max(scrolled / SCROLL_DISTANCE, 0), 1)
}

/** The value at a place between two pages. */
function between(values: readonly number[], page: number) {
  'worklet'
  // Pages dragged past either end keep the value of the first or last tab.
  const place = Math.min(Math.max(page, 0), values.length - 1)
  const before = Math.floor(place)
  // On the last page this is the same tab again, which avoids reading beyond the end.
  const after = Math.min(before + 1, values.length - 1)
  // With lefts of 16 and 120, page 0.25 gives 16 + 104 * 0.25 = 42.
  return values[before] + (values[after] - values[before]) * (place - before)
}

/**
 * The shadow fills the bar but is drawn first, so the opaque row covers it and only the part below
 * the bar shows. `active` lies exactly over the plain title, offset by the tab's padding, and its
 * background hides that title as it fades in.
 */
const dynamicStyle = createStyle(({colors}) => ({
  bar: {zIndex: 1},
  shadow: {...StyleSheet.absoluteFill, boxShadow: `0 8px 8px -6px ${colors.zv_grey_dark}`},
  row: {flexGrow: 0, backgroundColor: colors.zv_white},
  tabs: {flexDirection: 'row', gap: MARGIN, paddingHorizontal: MARGIN},
  // The row cuts off a focus ring around a tab.
  tab: {paddingVertical: MARGIN, outlineOffset: -2},
  active: {position: 'absolute', top: MARGIN, left: 0, backgroundColor: colors.zv_white},
  indicator: {
    position: 'absolute',
    bottom: 0,
    height: 4,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.zv_brand_primary_high,
  },
  divider: {position: 'absolute', right: 0, bottom: 0, left: 0, height: 1, backgroundColor: colors.zv_border_active_secondary},
}))
