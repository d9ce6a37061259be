import {StyleSheet, View} from 'react-native'
import {PlatformPressable} from '../internal/PlatformPressable'
import {TransitionView} from '../internal/Transition'
import {useVandra} from '../theme/useVandra'
import type {DotState} from './calculateDotStates'
import {useCarousel} from './CarouselContext'
import {DOT_ITEM_WIDTH, DOT_SIZE_ANIMATION_DURATION, DotSize, DotType, PAGE_ANIMATION_DURATION} from './constants'
import {MovingView, pillMotion} from './pillMotion'

interface DotProps extends Pick<DotState, 'type' | 'size' | 'pageIndex'> {
  isAutoplaying: boolean
  isDark: boolean
}

const useDotColors = (isDark: boolean) => {
  const {color} = useVandra()
  return {active: color(isDark ? 'icon/active/primary' : 'icon/active/tertiary'), inactive: color('icon/inactive/tertiary')}
}

/** One page's dot; a press goes there. */
export function Dot({type, size, pageIndex, isAutoplaying, isDark}: DotProps) {
  const {goTo, totalCount} = useCarousel()
  const {active, inactive} = useDotColors(isDark)
  const isActive = type === DotType.Active
  if (isActive && isAutoplaying) return <AutoplayDot isDark={isDark} />
  return (
    <PlatformPressable
      accessibilityRole="button"
      accessibilityLabel={`${pageIndex + 1}/${totalCount}`}
      aria-current={isActive}
      hitSlop={8}
      onPress={() => goTo(pageIndex)}
      style={styles.box}
    >
      <TransitionView
        transition={{width: DOT_SIZE_ANIMATION_DURATION, height: DOT_SIZE_ANIMATION_DURATION, backgroundColor: PAGE_ANIMATION_DURATION}}
        style={[styles.disc, {width: size, height: size, backgroundColor: isActive ? active : inactive}]}
      />
    </PlatformPressable>
  )
}

/** Stretches into a pill that fills up until the carousel moves on. */
function AutoplayDot({isDark}: {isDark: boolean}) {
  const {active, inactive} = useDotColors(isDark)
  return (
    <MovingView style={[styles.pill, {backgroundColor: inactive}, pillMotion.grow]}>
      <MovingView style={[StyleSheet.absoluteFill, styles.disc, {backgroundColor: active}, pillMotion.fill]} />
      <View style={[styles.cap, styles.disc, {backgroundColor: active}]} />
    </MovingView>
  )
}

const styles = StyleSheet.create({
  // The box is as wide as its place in the row: a browser knows no wider touch area. The row would cut off a focus ring around it.
  box: {alignItems: 'center', justifyContent: 'center', width: DOT_ITEM_WIDTH, height: 20, outlineOffset: -2},
  disc: {borderRadius: DotSize.Regular / 2},
  // The room that other dots have around them, so that the row stays as it is when the next dot becomes the pill.
  pill: {
    overflow: 'hidden',
    marginHorizontal: (DOT_ITEM_WIDTH - DotSize.Regular) / 2,
    width: DotSize.Regular,
    height: DotSize.Regular,
    borderRadius: DotSize.Regular / 2,
  },
  cap: {width: DotSize.Regular, height: DotSize.Regular},
})
