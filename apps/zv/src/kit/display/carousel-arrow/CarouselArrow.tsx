import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {Touchable, type TouchableProps} from '../../basics/touchable/Touchable'

interface CarouselArrowProps extends Omit<TouchableProps, 'children'> {
  /** The edge that it stands at. */
  direction?: 'left' | 'right'
}

/** Turns the pages of a carousel from its edge. */
export function CarouselArrow({direction = 'right', disabled, style, ...props}: CarouselArrowProps) {
  const styles = useStyles()
  return (
    <Touchable
      hitSlop={12}
      {...props}
      disabled={disabled}
      style={[styles.arrow, style, direction === 'left' && styles.left, disabled && styles.disabled]}
    >
      <Icon icon={ChevronRightSmallOutline} color={disabled ? 'icon/inactive/primary' : 'icon/active/primary'} width={17} height={17} />
    </Touchable>
  )
}

const useStyles = themedStyles(({color}) => ({
  arrow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 40,
    borderTopLeftRadius: 20,
    borderBottomLeftRadius: 20,
    backgroundColor: color('fill/static/primary'),
    boxShadow: '0 2px 4px rgba(40, 44, 46, 0.2)',
  },
  left: {transform: [{rotate: '180deg'}]},
  disabled: {opacity: 0.8},
}))
