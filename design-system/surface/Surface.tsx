import type {Ref} from 'react'
import {View, type HostInstance, type ViewProps} from 'react-native'
import {compound} from '../internal/compound'
import {definedOnly} from '../internal/definedOnly'
import {useVandra} from '../theme/useVandra'
import type {ColorToken, ElevationToken} from '../theme/VandraTheme'
import {SurfacePressable} from './SurfacePressable'
import {compactBoxShadow, Foreground, surfaceStyles, useStyleBorderRadius, type BorderWidths, type Corners} from './surfaceStyle'

export type SurfaceProps = ViewProps &
  BorderWidths &
  Corners & {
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
  style,
  children,
  ...props
}: SurfaceProps) {
  const vandra = useVandra()
  const corners = useStyleBorderRadius({
    radius: borderRadius,
    topStartRadius: borderTopStartRadius,
    topEndRadius: borderTopEndRadius,
    bottomStartRadius: borderBottomStartRadius,
    bottomEndRadius: borderBottomEndRadius,
  })
  const painted = definedOnly({
    backgroundColor: vandra.color(backgroundColor),
    borderColor: vandra.color(borderColor),
    borderWidth,
    borderTopWidth,
    borderBottomWidth,
    borderStartWidth,
    borderEndWidth,
  })

  return (
    <View {...props} style={[surfaceStyles.surface, style, painted, corners, compactBoxShadow(vandra.elevation(elevation))]}>
      {children}
      {foregroundColor && <Foreground color={vandra.color(foregroundColor)} style={corners} />}
    </View>
  )
}

/** A view painted from tokens: background, border, corners, shadow. `Surface.Pressable` also follows the press state. */
export const Surface = compound('Surface', SurfaceView, {Pressable: SurfacePressable})
