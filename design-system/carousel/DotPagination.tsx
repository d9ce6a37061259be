import {useMemo} from 'react'
import {StyleSheet, View, type ViewProps} from 'react-native'
import {blurBehind} from '../internal/blurBehind'
import {TransitionView} from '../internal/Transition'
import {useVandra} from '../theme/useVandra'
import {calculateDotStates, firstVisibleDot} from './calculateDotStates'
import {useCarousel} from './CarouselContext'
import {
  DOT_EXPAND_SCALE,
  DOT_ITEM_WIDTH,
  DOT_SWITCH_ANIMATION_DURATION,
  DotSize,
  MAX_VISIBLE_DOTS,
  PAGE_ANIMATION_DURATION,
} from './constants'
import {Dot} from './Dot'
import {useAutoplay} from './useAutoplay'

interface DotPaginationProps extends Omit<ViewProps, 'children'> {
  isDark?: boolean
  withBlur?: boolean
}

/** What the stretched dot needs beyond a plain one. */
const PILL_EXTRA = DotSize.Regular * (DOT_EXPAND_SCALE - 1)

/** A dot for each page, at most seven in sight. It also moves an autoplaying carousel on. */
export function DotPagination({isDark = false, withBlur = false, style, ...props}: DotPaginationProps) {
  const {currentIndex, totalCount} = useCarousel()
  const {borderRadius, color} = useVandra()
  const isAutoplaying = useAutoplay()
  const dots = useMemo(() => calculateDotStates(totalCount, currentIndex), [totalCount, currentIndex])
  const blur = withBlur ? blurBehind(15) : undefined
  const tint = withBlur ? 'fill/transparency/primary' : isDark ? 'fill/neutral/primary' : 'fill/overlay'

  const row = dots.map(({key, ...dot}) => <Dot key={key} {...dot} isAutoplaying={isAutoplaying} isDark={isDark} />)
  return (
    <View {...props} style={[styles.container, {borderRadius: borderRadius('full'), backgroundColor: color(tint)}, blur?.style, style]}>
      {blur?.layer}
      {totalCount <= MAX_VISIBLE_DOTS ? (
        <View style={styles.row}>{row}</View>
      ) : (
        <TransitionView
          transition={{width: DOT_SWITCH_ANIMATION_DURATION}}
          style={[styles.window, {width: DOT_ITEM_WIDTH * MAX_VISIBLE_DOTS + (isAutoplaying ? PILL_EXTRA : 0)}]}
        >
          <TransitionView
            transition={{transform: PAGE_ANIMATION_DURATION}}
            easing="ease-in-out"
            style={[styles.row, {transform: [{translateX: -DOT_ITEM_WIDTH * firstVisibleDot(totalCount, currentIndex)}]}]}
          >
            {row}
          </TransitionView>
        </TransitionView>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  container: {alignSelf: 'center', overflow: 'hidden'},
  window: {alignSelf: 'center', alignItems: 'flex-start', height: 20, overflow: 'hidden'},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 20},
})
