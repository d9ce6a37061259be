import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {definedOnly} from '../internal/definedOnly'
import {PlatformPressable} from '../internal/PlatformPressable'
import type {PlatformPressableProps} from '../internal/PlatformPressable.types'
import {mergeState, stateToToken, type ByPressState, type PressState} from '../internal/pressState'
import {useVandra} from '../theme/useVandra'
import type {ColorToken, ElevationToken} from '../theme/VandraTheme'
import {compactBoxShadow, Foreground, surfaceStyles, useStyleBorderRadius, type BorderWidths, type Corners} from './surfaceStyle'

export type SurfacePressableProps = Omit<PlatformPressableProps, 'style' | 'children' | 'pressDelay'> &
  BorderWidths &
  Corners & {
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
  borderWidth,
  borderTopWidth,
  borderBottomWidth,
  borderStartWidth,
  borderEndWidth,
  borderRadius,
  borderTopStartRadius,
  borderTopEndRadius,
  borderBottomStartRadius,
  borderBottomEndRadius,
  unstable_pressDelay = 120,
  disabled,
  style,
  children,
  ...props
}: SurfacePressableProps) {
  const vandra = useVandra()
  const corners = useStyleBorderRadius({
    radius: borderRadius,
    topStartRadius: borderTopStartRadius,
    topEndRadius: borderTopEndRadius,
    bottomStartRadius: borderBottomStartRadius,
    bottomEndRadius: borderBottomEndRadius,
  })

  const styleFor = (state: PressState) => [
    surfaceStyles.surface,
    stateToToken(style, state),
    definedOnly({
      backgroundColor: vandra.color(stateToToken(backgroundColor, state)),
      borderColor: vandra.color(stateToToken(borderColor, state)),
      borderWidth,
      borderTopWidth,
      borderBottomWidth,
      borderStartWidth,
      borderEndWidth,
    }),
    corners,
    compactBoxShadow(vandra.elevation(stateToToken(elevation, state))),
  ]
  const contentFor = (state: PressState) => (
    <>
      {stateToToken(children, state)}
      <Foreground color={vandra.color(stateToToken(foregroundColor, state))} style={corners} />
    </>
  )
  const atRest = {pressed: false}

  return (
    <PlatformPressable
      {...props}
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
