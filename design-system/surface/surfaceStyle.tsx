import {useMemo} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {definedOnly} from '../internal/definedOnly'
import {withAlpha} from '../internal/withAlpha'
import type {Shadow} from '../theme/BaseElevation'
import {useVandra} from '../theme/useVandra'
import type {ColorToken, ElevationToken, RadiusToken} from '../theme/VandraTheme'

/** The parts of a surface's look that its press state never changes. */
export type SurfaceFrame = Pick<
  ViewStyle,
  'borderWidth' | 'borderTopWidth' | 'borderBottomWidth' | 'borderStartWidth' | 'borderEndWidth'
> & {
  borderRadius?: RadiusToken
  borderTopStartRadius?: RadiusToken
  borderTopEndRadius?: RadiusToken
  borderBottomStartRadius?: RadiusToken
  borderBottomEndRadius?: RadiusToken
}

interface Paint {
  backgroundColor?: ColorToken
  borderColor?: ColorToken
  elevation?: ElevationToken
}

/** Takes the frame out of a surface's props: `rest` goes on to the view, and `paint` adds colours and shadow to it. */
export function useSurfaceFrame<Props extends SurfaceFrame>({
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
  ...rest
}: Props) {
  const {borderRadius: radius, color, elevation: shadow} = useVandra()
  const corners = useMemo(
    () =>
      definedOnly({
        borderRadius: radius(borderRadius),
        borderTopStartRadius: radius(borderTopStartRadius),
        borderTopEndRadius: radius(borderTopEndRadius),
        borderBottomStartRadius: radius(borderBottomStartRadius),
        borderBottomEndRadius: radius(borderBottomEndRadius),
      }),
    [radius, borderRadius, borderTopStartRadius, borderTopEndRadius, borderBottomStartRadius, borderBottomEndRadius],
  )

  const widths = {borderWidth, borderTopWidth, borderBottomWidth, borderStartWidth, borderEndWidth}
  const paint = (style: StyleProp<ViewStyle>, {backgroundColor, borderColor, elevation}: Paint) => [
    styles.surface,
    style,
    definedOnly({backgroundColor: color(backgroundColor), borderColor: color(borderColor), ...widths}),
    corners,
    compactBoxShadow(shadow(elevation)),
  ]
  return {corners, paint, rest}
}

export function compactBoxShadow(shadow: Shadow | undefined): ViewStyle | undefined {
  if (!shadow) return undefined
  const {offset, blur, color, alpha} = shadow
  return {boxShadow: [{offsetX: offset.x, offsetY: offset.y, blurRadius: blur, color: withAlpha(color, alpha)}]}
}

/** The tint over a surface's content that shows a press or a hover. */
export function Foreground({color, style}: {color?: string; style?: StyleProp<ViewStyle>}) {
  return <View style={[styles.foreground, color ? {backgroundColor: color} : undefined, style]} />
}

const styles = StyleSheet.create({
  surface: {overflow: 'hidden'},
  foreground: {position: 'absolute', inset: 0, borderWidth: 0, borderColor: 'transparent', pointerEvents: 'none'},
})
