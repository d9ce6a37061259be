/*
 * Builds a bordered badge from a surface, a text and an icon. The root fills in the defaults and
 * shares type, colour and activity through context; each part then asks badgeColors for its own
 * token. Props of the caller are spread last and win over these choices.
 */
import type {ReactNode} from 'react'
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'
import {compound} from '../internal/compound'
import {copyIcon} from '../internal/copyIcon'
import {RowText} from '../internal/RowText'
import {Surface, type SurfaceProps} from '../surface/Surface'
import type {TextProps} from '../text/Text'
import {useVandra} from '../theme/useVandra'
import {
  BadgeProvider,
  useBadgeBackgroundColor,
  useBadgeBorderColor,
  useBadgeIconColor,
  useBadgeTextColor,
  type BadgeSettings,
} from './badgeColors'
import {formatLabel} from './formatLabel'

const ICON_SIZE = 16
/**
 * Goes both to the surface and into its padding, so the two have to stay the same number.
 */
const BORDER_WIDTH = 1

export type BadgeProps = SurfaceProps & Partial<BadgeSettings>

/**
 * The settings stop here and don't reach the surface as props. A badge with none of them is a
 * primary, neutral, active one.
 */
function BadgeRoot({type = 'primary', color = 'neutral', inactivated, ...props}: BadgeProps) {
  return (
    <BadgeProvider type={type} color={color} inactivated={inactivated}>
      <BadgeSurface {...props} />
    </BadgeProvider>
  )
}

function BadgeSurface({style, ...props}: SurfaceProps) {
  const {spacing} = useVandra()
  return (
    <Surface
      backgroundColor={useBadgeBackgroundColor()}
      borderColor={useBadgeBorderColor()}
      borderWidth={BORDER_WIDTH}
      borderRadius="small"
      style={[styles.badge, {padding: spacing('x2', BORDER_WIDTH), gap: spacing('x1')}, style]}
      {...props}
    />
  )
}

/**
 * Only a child that is one string gets trimmed, so " New " reads "New"; an element goes through
 * untouched.
 */
function BadgeText({children, ...props}: TextProps) {
  return (
    <RowText typography="body/xs" color={useBadgeTextColor()} {...props}>
      {formatLabel(children)}
    </RowText>
  )
}

type BadgeIconProps = {children: ReactNode; width?: number; height?: number; fill?: string; testID?: string; style?: StyleProp<ViewStyle>}

/**
 * Unlike the alert's icon it has no default, so the child is required.
 */
function BadgeIcon({children, ...props}: BadgeIconProps) {
  const {color} = useVandra()
  return copyIcon(children, {width: ICON_SIZE, height: ICON_SIZE, fill: color(useBadgeIconColor()), ...props})
}

const styles = StyleSheet.create({badge: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', maxWidth: '100%'}})

export const Badge = compound('Badge', BadgeRoot, {Text: BadgeText, Icon: BadgeIcon})
