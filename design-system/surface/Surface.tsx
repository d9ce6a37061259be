import type {Ref} from 'react'
import {View, type HostInstance, type ViewProps} from 'react-native'
import {compound} from '../internal/compound'
import {isLive} from '../internal/isLive'
import {LiveView} from '../internal/Live'
import {useVandra} from '../theme/useVandra'
import type {ColorToken, ElevationToken} from '../theme/VandraTheme'
import {SurfacePressable} from './SurfacePressable'
import {Foreground, useSurfaceFrame, type SurfaceFrame} from './surfaceStyle'

export type SurfaceProps = ViewProps &
  SurfaceFrame & {
    ref?: Ref<HostInstance>
    backgroundColor?: ColorToken
    foregroundColor?: ColorToken
    borderColor?: ColorToken
    elevation?: ElevationToken
  }

function SurfaceView({
  elevation,
  backgroundColor = elevation && 'surface',
  foregroundColor,
  borderColor = 'border/active/primary',
  style,
  children,
  ...props
}: SurfaceProps) {
  const {color} = useVandra()
  const {corners, paint, rest} = useSurfaceFrame(props)
  const Host = isLive(props) ? LiveView : View
  return (
    <Host {...rest} style={paint(style, {backgroundColor, borderColor, elevation})}>
      {children}
      {foregroundColor && <Foreground color={color(foregroundColor)} style={corners} />}
    </Host>
  )
}

/** A view painted from tokens: background, border, corners, shadow. `Surface.Pressable` also follows the press state. */
export const Surface = compound('Surface', SurfaceView, {Pressable: SurfacePressable})
