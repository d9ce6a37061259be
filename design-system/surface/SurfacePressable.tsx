import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {PlatformPressable} from '../internal/PlatformPressable'
import type {PlatformPressableProps} from '../internal/PlatformPressable.types'
import {mergeState, stateToToken, type ByPressState, type PressState} from '../internal/pressState'
import {useVandra} from '../theme/useVandra'
import type {ColorToken, ElevationToken} from '../theme/VandraTheme'
import {Foreground, useSurfaceFrame, type SurfaceFrame} from './surfaceStyle'

export type SurfacePressableProps = Omit<PlatformPressableProps, 'style' | 'children' | 'pressDelay'> &
  SurfaceFrame & {
    backgroundColor?: ByPressState<ColorToken | undefined>
    foregroundColor?: ByPressState<ColorToken | undefined>
    borderColor?: ByPressState<ColorToken | undefined>
    elevation?: ByPressState<ElevationToken | undefined>
    unstable_pressDelay?: number
    style?: ByPressState<StyleProp<ViewStyle>>
    children?: ByPressState<ReactNode>
  }

const followsState = (...values: unknown[]) => values.some(value => typeof value === 'function')

export function SurfacePressable({
  elevation,
  backgroundColor = elevation && 'surface',
  foregroundColor,
  borderColor = 'border/active/primary',
  unstable_pressDelay = 120,
  disabled,
  style,
  children,
  ...props
}: SurfacePressableProps) {
  const {color} = useVandra()
  const {corners, paint, rest} = useSurfaceFrame(props)

  const styleFor = (state: PressState) =>
    paint(stateToToken(style, state), {
      backgroundColor: stateToToken(backgroundColor, state),
      borderColor: stateToToken(borderColor, state),
      elevation: stateToToken(elevation, state),
    })
  const contentFor = (state: PressState) => (
    <>
      {stateToToken(children, state)}
      <Foreground color={color(stateToToken(foregroundColor, state))} style={corners} />
    </>
  )
  const atRest = {pressed: false}

  return (
    <PlatformPressable
      {...rest}
      disabled={disabled}
      pressDelay={unstable_pressDelay}
      style={
        followsState(style, backgroundColor, borderColor, elevation)
          ? state => mergeState(styleFor, state, disabled)
          : mergeState(styleFor, atRest, disabled)
      }
    >
      {followsState(children, foregroundColor)
        ? state => mergeState(contentFor, state, disabled)
        : mergeState(contentFor, atRest, disabled)}
    </PlatformPressable>
  )
}
