/*
 * Puts a page counter between a button back and a button forward. The numbers come from the
 * carousel's context, so this has to be rendered inside a `Carousel`, while each button takes its
 * behaviour from `useStep`.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View, type ViewProps} from 'react-native'
import {Icon, type SvgIcon} from '../icon/Icon'
import {ChevronLeftSmallOutline} from '../icons/ChevronLeftSmallOutline'
import {ChevronRightSmallOutline} from '../icons/ChevronRightSmallOutline'
import {PlatformPressable} from '../internal/PlatformPressable'
import {Text} from '../text/Text'
import {useVandra} from '../theme/useVandra'
import {useCarousel} from './CarouselContext'
import {useStep} from './useStep'

interface ButtonPaginationProps extends Omit<ViewProps, 'children'> {
  /** What stands between the buttons; pages count from 1. */
  formatPageCounter: (pages: {currentPage: number; totalCount: number}) => ReactNode
}

/** Buttons back and forward around a page counter. */
export function ButtonPagination({formatPageCounter, style, ...props}: ButtonPaginationProps) {
  // The index counts from 0 and leaves out the copies of a looping carousel: on the first of three
  // pages the formatter gets `currentPage` 1 and `totalCount` 3.
  const {currentIndex, totalCount} = useCarousel()
  const {spacing} = useVandra()
  return (
    <View {...props} style={[styles.row, style]}>
      <StepButton direction="left" icon={ChevronLeftSmallOutline} />
      <Text typography="body/xs" color="text/active/secondary" style={{marginHorizontal: spacing('x5')}}>
        {formatPageCounter({currentPage: currentIndex + 1, totalCount})}
      </Text>
      <StepButton direction="right" icon={ChevronRightSmallOutline} />
    </View>
  )
}

/**
 * Each direction needs its own call of `useStep`. Its `disabled` reaches the pressable through the
 * spread and also greys the icon.
 */
function StepButton({direction, icon}: {direction: 'left' | 'right'; icon: SvgIcon}) {
  const step = useStep(direction)
  return (
    <PlatformPressable {...step} style={styles.button}>
      <Icon icon={icon} width={20} height={20} color={step.disabled ? 'icon/inactive/primary' : 'icon/active/secondary'} />
    </PlatformPressable>
  )
}

/**
 * The icon is only 20 wide, so the box of 48 by 48 provides the room to press.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 48},
  button: {alignItems: 'center', justifyContent: 'center', width: 48, height: 48},
})
