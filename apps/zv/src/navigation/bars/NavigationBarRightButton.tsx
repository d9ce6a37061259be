/*
 * Wraps one of three faces, a text, a drawn icon or a font glyph, in the same pressable frame. The
 * outer component keeps what concerns the press and the frame, and hands the rest on to the face,
 * which picks what to draw.
 */
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {Text} from '@zv/kit/basics/text/Text'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {CONSUMER_ICONS, type GlyphName} from '@zv/kit/icons/font/Icon'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'
import {useTheme} from '@zv/kit/styles/theme'

const HIT_SLOP = {left: 12, right: 12, top: 12, bottom: 12}

export interface NavigationBarRightButtonProps {
  onPress?: () => void
  /** The first of title, drawn icon and glyph that is given shows. */
  title?: string
  iconV2?: SvgIcon
  /**
   * Overrides the defaults of the drawn icon; an icon in here goes before iconV2.
   */
  iconV2Props?: {icon?: SvgIcon; color?: ColorToken; width?: number; height?: number; id?: string}
  icon?: GlyphName
  iconStyle?: StyleProp<TextStyle>
  /** Says what an icon does. */
  accessibilityLabel?: string
  id?: string
  style?: StyleProp<ViewStyle>
}

/**
 * Whatever isn't named here lands in `look`, so a new prop about the face needs no change in this
 * component.
 */
export function NavigationBarRightButton({onPress, accessibilityLabel, id, style, ...look}: NavigationBarRightButtonProps) {
  return (
    <Touchable id={id} hitSlop={HIT_SLOP} accessibilityLabel={accessibilityLabel} style={style} onPress={onPress}>
      <Face {...look} />
    </Touchable>
  )
}

function Face({title, iconV2, iconV2Props, icon = CONSUMER_ICONS.Notification, iconStyle}: NavigationBarRightButtonProps) {
  const {colors} = useTheme()
  // An empty title counts as none and falls through to the icons.
  if (title) {
    return (
      <Text type={Text.types.LabelSNormalV2} color={colors.zv_brand_primary_high}>
        {title}
      </Text>
    )
  }
  const drawn = iconV2Props?.icon ?? iconV2
  // The spread follows the defaults so that it can change them, and `icon` follows the spread so
  // that an `icon: undefined` in iconV2Props can't wipe out iconV2.
  if (drawn) return <Icon color="icon/error/primary" width={20} height={20} {...iconV2Props} icon={drawn} />
  // iconStyle comes last, which is how the search bar gives its clearing glyph another colour.
  return <IconConsumer name={icon} style={[{color: colors.zv_brand_primary_high, fontSize: 24}, iconStyle]} />
}
