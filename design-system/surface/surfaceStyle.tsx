import {useMemo} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {definedOnly} from '../internal/definedOnly'
import {withAlpha} from '../internal/withAlpha'
import type {Shadow} from '../theme/BaseElevation'
import {useVandra} from '../theme/useVandra'
import type {RadiusToken} from '../theme/VandraTheme'

export type BorderWidths = Pick<ViewStyle, 'borderWidth' | 'borderTopWidth' | 'borderBottomWidth' | 'borderStartWidth' | 'borderEndWidth'>

export type Corners = {
  borderRadius?: RadiusToken
  borderTopStartRadius?: RadiusToken
  borderTopEndRadius?: RadiusToken
  borderBottomStartRadius?: RadiusToken
  borderBottomEndRadius?: RadiusToken
}

type CornerTokens = {
  radius?: RadiusToken
  topStartRadius?: RadiusToken
  topEndRadius?: RadiusToken
  bottomStartRadius?: RadiusToken
  bottomEndRadius?: RadiusToken
}

export function useStyleBorderRadius({radius, topStartRadius, topEndRadius, bottomStartRadius, bottomEndRadius}: CornerTokens): ViewStyle {
  const {borderRadius} = useVandra()
  return useMemo(
    () =>
      definedOnly({
        borderRadius: borderRadius(radius),
        borderTopStartRadius: borderRadius(topStartRadius),
        borderTopEndRadius: borderRadius(topEndRadius),
        borderBottomStartRadius: borderRadius(bottomStartRadius),
        borderBottomEndRadius: borderRadius(bottomEndRadius),
      }),
    [borderRadius, radius, topStartRadius, topEndRadius, bottomStartRadius, bottomEndRadius],
  )
}

export function compactBoxShadow(shadow: Shadow | undefined): ViewStyle | undefined {
  if (!shadow) return undefined
  const {offset, blur, color, alpha} = shadow
  return {boxShadow: [{offsetX: offset.x, offsetY: offset.y, blurRadius: blur, color: withAlpha(color, alpha)}]}
}

export const surfaceStyles = StyleSheet.create({
  surface: {overflow: 'hidden'},
  foreground: {position: 'absolute', inset: 0, borderWidth: 0, borderColor: 'transparent', pointerEvents: 'none'},
})

/** The tint over a surface's content that shows a press or a hover. */
export function Foreground({color, style}: {color?: string; style?: StyleProp<ViewStyle>}) {
  return <View style={[surfaceStyles.foreground, color ? {backgroundColor: color} : undefined, style]} />
}
