/*
 * Draws a round arrow that moves a carousel by one page. `useStep` supplies the behaviour and the
 * disabled state for the direction, and the functions of `arrowButtonLook` choose colours from the
 * type and `isDark`.
 */
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'
import {Icon} from '../icon/Icon'
import {ChevronLeftSmallOutline} from '../icons/ChevronLeftSmallOutline'
import {ChevronRightSmallOutline} from '../icons/ChevronRightSmallOutline'
import {blurBehind} from '../internal/blurBehind'
import {Surface} from '../surface/Surface'
import type {SurfacePressableProps} from '../surface/SurfacePressable'
import {getArrowButtonBackgroundColor, getArrowButtonBorderColor, getArrowButtonIconColor} from './arrowButtonLook'
import {ARROW_BUTTON_SIZE, ArrowButtonType} from './constants'
import {useStep} from './useStep'

/**
 * `disabled` is not for the caller to set, since it comes from `useStep`; the children are fixed
 * as well, being the blur layer and the icon.
 */
export interface ArrowButtonProps extends Omit<SurfacePressableProps, 'children' | 'disabled' | 'style'> {
  direction: 'left' | 'right'
  type?: ArrowButtonType
  isDark?: boolean
  style?: StyleProp<ViewStyle>
}

/** A round button to the page before or after. */
export function ArrowButton({direction, type = ArrowButtonType.Primary, isDark = false, style, ...props}: ArrowButtonProps) {
  // Spread before the caller's props: a handler passed in replaces one of the same name from here
  // and is not called in addition.
  const step = useStep(direction)
  // A primary arrow has a shadow and no blur; the other types have the blur and no shadow.
  const blur = type === ArrowButtonType.Primary ? undefined : blurBehind(15)
  return (
    <Surface.Pressable
      {...step}
      borderRadius="full"
      backgroundColor={getArrowButtonBackgroundColor(type, isDark)}
      borderColor={getArrowButtonBorderColor(isDark)}
      borderWidth={type === ArrowButtonType.Tertiary ? 0 : 1}
      elevation={type === ArrowButtonType.Primary ? 'soft/down/small' : undefined}
      {...props}
      style={[styles.button, blur?.style, step.disabled && styles.disabled, style]}
    >
      {blur?.layer}
      <Icon
        icon={direction === 'left' ? ChevronLeftSmallOutline : ChevronRightSmallOutline}
        color={getArrowButtonIconColor(type, isDark)}
      />
    </Surface.Pressable>
  )
}

/**
 * `overflow` keeps the blur layer within the round edge.
 */
const styles = StyleSheet.create({
  button: {alignItems: 'center', justifyContent: 'center', width: ARROW_BUTTON_SIZE, height: ARROW_BUTTON_SIZE, overflow: 'hidden'},
  disabled: {opacity: 0.3},
})
