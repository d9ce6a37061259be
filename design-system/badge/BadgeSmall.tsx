/*
 * Builds the small badge, which holds a text but has no icon part. As with Badge, the root shares
 * the settings through context and the surface and text look up their tokens from it. It differs
 * in its tighter padding, its smaller type and in having a border only when it is outlined.
 */
import {StyleSheet} from 'react-native'
import {compound} from '../internal/compound'
import {RowText} from '../internal/RowText'
import {Surface, type SurfaceProps} from '../surface/Surface'
import type {TextProps} from '../text/Text'
import {useVandra} from '../theme/useVandra'
import {
  BadgeSmallProvider,
  useBadgeSmall,
  useBadgeSmallBackgroundColor,
  useBadgeSmallBorderColor,
  useBadgeSmallTextColor,
  type BadgeSmallSettings,
} from './badgeSmallColors'
import {formatLabel} from './formatLabel'

export type BadgeSmallProps = SurfaceProps & Partial<BadgeSmallSettings>

/**
 * The defaults are set before the provider, so the colour rules always get a type and a colour.
 */
function BadgeSmallRoot({type = 'primary', color = 'neutral', inactivated, ...props}: BadgeSmallProps) {
  return (
    <BadgeSmallProvider type={type} color={color} inactivated={inactivated}>
      <BadgeSmallSurface {...props} />
    </BadgeSmallProvider>
  )
}

function BadgeSmallSurface({style, ...props}: SurfaceProps) {
  const {spacing} = useVandra()
  // A filled badge has no border, an outlined one a border of 1. The same number goes into both
  // paddings, so that switching the type doesn't change the size of the badge.
  const borderWidth = useBadgeSmall().type === 'secondary' ? 1 : 0
  const inset = {paddingHorizontal: spacing('x2', borderWidth), paddingVertical: spacing('x1', borderWidth), gap: spacing('x1')}
  return (
    <Surface
      backgroundColor={useBadgeSmallBackgroundColor()}
      borderColor={useBadgeSmallBorderColor()}
      borderWidth={borderWidth}
      borderRadius="small"
      style={[styles.badge, inset, style]}
      {...props}
    />
  )
}

/**
 * A plain string is trimmed before it is drawn, as stray spaces would shift it to one side.
 */
function BadgeSmallText({children, ...props}: TextProps) {
  return (
    <RowText typography="caption/xs" color={useBadgeSmallTextColor()} {...props}>
      {formatLabel(children)}
    </RowText>
  )
}

const styles = StyleSheet.create({badge: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', maxWidth: '100%'}})

export const BadgeSmall = compound('BadgeSmall', BadgeSmallRoot, {Text: BadgeSmallText})
