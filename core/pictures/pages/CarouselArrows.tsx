import {View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronLeftSmallOutline} from '@/design-system/icons/ChevronLeftSmallOutline'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {themedStyles} from '@/design-system/theme/themedStyles'

interface CarouselArrowsProps {
  page: number
  count: number
  onPress: (page: number) => void
}

/** Arrows for a mouse, which can't swipe. Keyboards and screen readers find all pictures on the listing's page. */
export function CarouselArrows({page, count, onPress}: CarouselArrowsProps) {
  const styles = useStyles()
  const arrow = (icon: typeof ChevronLeftSmallOutline, to: number) => (
    <PlatformPressable style={[styles.arrow, (to < 0 || to >= count) && styles.hidden]} tabIndex={-1} onPress={() => onPress(to)}>
      <Icon icon={icon} width={20} height={20} />
    </PlatformPressable>
  )
  return (
    <View style={styles.arrows} aria-hidden>
      {arrow(ChevronLeftSmallOutline, page - 1)}
      {arrow(ChevronRightSmallOutline, page + 1)}
    </View>
  )
}

const useStyles = themedStyles(({color, borderRadius}) => ({
  arrows: {
    position: 'absolute',
    inset: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 8,
    pointerEvents: 'box-none',
  },
  arrow: {padding: 6, borderRadius: borderRadius('full'), backgroundColor: color('fill/static/primary'), opacity: 0.92},
  hidden: {opacity: 0, pointerEvents: 'none'},
}))
