import {createContext, useContext, type ReactNode} from 'react'
import type {GestureResponderEvent, StyleProp, ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import type {PlatformPressableProps} from '@/design-system/internal/PlatformPressable.types'
import {useSingleTap} from '@/design-system/internal/useSingleTap'

export interface TouchableProps extends Omit<PlatformPressableProps, 'id' | 'style' | 'children'> {
  id?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  /** The opacity while a finger is down. */
  activeOpacity?: number
  /** A second press right after the first does nothing. */
  withThrottle?: boolean
  /** Android's ink: on unless told otherwise, and free to leave the shape unless cut. */
  rippleConfig?: {withRipple?: boolean; shouldCutRipple?: boolean}
}

// A button can't hold another one, in HTML as for screen readers.
const InsideButton = createContext(false)

/** What everything pressable of the kit is made of. */
export function Touchable({
  id,
  style,
  children,
  activeOpacity = 0.6,
  withThrottle,
  rippleConfig: {withRipple = true, shouldCutRipple = false} = {},
  onPress,
  accessibilityRole,
  ...props
}: TouchableProps) {
  const insideButton = useContext(InsideButton)
  const role = accessibilityRole ?? (onPress && !insideButton ? 'button' : undefined)
  const isSingleTap = useSingleTap()

  function pressOnce(event: GestureResponderEvent) {
    if (isSingleTap()) onPress?.(event)
  }

  return (
    <PlatformPressable
      accessibilityRole={role}
      // With nothing to press, the keyboard passes over it.
      tabIndex={onPress ? undefined : -1}
      android_ripple={withRipple ? {borderless: !shouldCutRipple, foreground: true} : undefined}
      {...props}
      onPress={withThrottle ? pressOnce : onPress}
      style={({pressed}) => [style, pressed && {opacity: activeOpacity}]}
      {...injectViewId(id)}
    >
      <InsideButton value={insideButton || role === 'button'}>{children}</InsideButton>
    </PlatformPressable>
  )
}
