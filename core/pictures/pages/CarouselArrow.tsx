import type {StyleProp, ViewStyle} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import type {PlatformPressableProps} from '@/design-system/internal/PlatformPressable.types'
import {compactBoxShadow} from '@/design-system/surface/surfaceStyle'
import {themedStyles} from '@/design-system/theme/themedStyles'

interface CarouselArrowProps extends Omit<PlatformPressableProps, 'children' | 'style'> {
  /** The edge that it stands at. */
  direction?: 'left' | 'right'
  style?: StyleProp<ViewStyle>
}

/** Turns the pages of a carousel from the middle of its edge. */
export function CarouselArrow({direction = 'right', disabled, style, ...props}: CarouselArrowProps) {
  const styles = useStyles()
  return (
    <PlatformPressable
      accessibilityRole="button"
      hitSlop={12}
      {...props}
      disabled={disabled}
      style={[styles.arrow, style, direction === 'left' && styles.left, disabled && styles.disabled]}
    >
      <Icon icon={ChevronRightSmallOutline} color={disabled ? 'icon/inactive/primary' : 'icon/static/secondary'} width={17} height={17} />
    </PlatformPressable>
  )
}

const useStyles = themedStyles(({color, elevation}) => ({
  arrow: {
    position: 'absolute',
    top: '50%',
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 40,
    marginTop: -20,
    borderTopLeftRadius: 20,
    borderBottomLeftRadius: 20,
    backgroundColor: color('fill/static/primary'),
    ...compactBoxShadow(elevation('hard/down/small')),
  },
  left: {right: 'auto', left: 0, transform: [{rotate: '180deg'}]},
  disabled: {opacity: 0.8},
}))
