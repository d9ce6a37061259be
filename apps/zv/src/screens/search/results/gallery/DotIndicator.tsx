import {View} from 'react-native'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {DotRow, type DotIndicatorProps as DotRowProps} from '@zv/kit/display/dot-indicator/DotIndicator'
import {WINDOW_FROM} from '@zv/kit/display/dot-indicator/dotSize'
import {useAutoplayCycle} from '@zv/kit/display/dot-indicator/useAutoplayCycle'

interface DotIndicatorProps extends Omit<DotRowProps, 'style'> {
  /** Pages may move by themselves now. */
  loopEnabled: boolean
  /** Somebody moved them by hand. */
  wasLoopInterrupted: boolean
  autoPlayInterval: number
  onAutoPlayAnimationFinished: () => void
}

/** The dots over a card's pictures. They pace its slideshow. */
export function DotIndicator({loopEnabled, wasLoopInterrupted, autoPlayInterval, onAutoPlayAnimationFinished, ...dots}: DotIndicatorProps) {
  const {id, curPage, maxPage} = dots
  const styles = useStyles()
  const filling = useAutoplayCycle(loopEnabled && !wasLoopInterrupted, curPage, autoPlayInterval, onAutoPlayAnimationFinished)
  return (
    <View style={styles.pill}>
      <DotRow
        {...dots}
        fillTime={filling === curPage ? autoPlayInterval : undefined}
        dotId={id ? page => `${id}-dot-indicator${maxPage < WINDOW_FROM ? '-dot' : ''}-${page}` : undefined}
      />
    </View>
  )
}

const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  pill: {
    maxWidth: 105,
    paddingHorizontal: spacing('x1'),
    paddingVertical: 2,
    borderRadius: borderRadius('medium'),
    backgroundColor: color('fill/neutral/quaternary'),
  },
}))
