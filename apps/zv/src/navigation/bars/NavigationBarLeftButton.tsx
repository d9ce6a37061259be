/*
 * Draws the glyph button at the start of a bar and leaves the press to its caller. Colour and size
 * have defaults that iconStyle may override, while style shapes the frame around the glyph.
 */
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {CONSUMER_ICONS, type GlyphName} from '@zv/kit/icons/font/Icon'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'
import {useTheme} from '@zv/kit/styles/theme'

/**
 * Widens the area that takes a press without changing the layout: a 24 wide glyph reacts over 20 +
 * 24 + 20 = 64.
 */
const HIT_SLOP = {left: 20, right: 20, top: 12, bottom: 12}
const ICON_SIZE = 24

interface NavigationBarLeftButtonProps {
  onPress?: () => void
  icon?: GlyphName
  iconStyle?: StyleProp<TextStyle>
  theme?: string
  id?: string
  style?: StyleProp<ViewStyle>
}

export function NavigationBarLeftButton({
  onPress,
  icon = CONSUMER_ICONS.Menu,
  iconStyle,
  theme = 'PRIMARY',
  id,
  style,
}: NavigationBarLeftButtonProps) {
  const {t} = useLocale()
  const {colors} = useTheme()
  // Anything but PRIMARY gives white, meant for a dark bar. A colour in iconStyle still wins, as
  // it is applied later.
  const color = theme === 'PRIMARY' ? colors.zv_brand_primary_high : colors.zv_white
  return (
    <Touchable
      id={id}
      hitSlop={HIT_SLOP}
      accessibilityLabel={icon === CONSUMER_ICONS.BackV2 ? t('back') : t('close')}
      style={style}
      onPress={onPress}
    >
      <IconConsumer name={icon} style={[{color, fontSize: ICON_SIZE}, iconStyle]} />
    </Touchable>
  )
}
