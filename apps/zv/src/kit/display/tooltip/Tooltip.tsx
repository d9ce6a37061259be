/*
 * Draws a title in a rounded box with a small triangle above or below it. The theme picks one
 * background for box and triangle, and a contrasting colour for text and cross. Nothing here
 * remembers whether the tooltip is open: a press on the cross only calls `onClose`, and the parent
 * must stop rendering it.
 */
import type {StyleProp, ViewStyle} from 'react-native'
import {t} from '@/core/i18n/older/t'
import {Icon} from '@/design-system/icon/Icon'
import {CrossedSmallDeleteRemoveFill} from '@/design-system/icons/CrossedSmallDeleteRemoveFill'
import {Text} from '../../basics/text/Text'
import {Touchable} from '../../basics/touchable/Touchable'
import {View} from '../../basics/view/View'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'

interface TooltipProps {
  title: string
  theme?: 'GREY' | 'PRIMARY' | 'WHITE'
  /**
   * `UP` puts the triangle above the box, for a target above the tooltip; `DOWN` puts it below.
   */
  pointDirection?: 'UP' | 'DOWN'
  /** Without it there is no cross. Whoever shows the tooltip takes it away. */
  onClose?: () => void
  /** Places it. */
  style?: StyleProp<ViewStyle>
  id?: string
}

/** A hint of one line that points at something. */
export function Tooltip({title, theme = 'GREY', pointDirection = 'UP', onClose, style, id}: TooltipProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  // The triangle's visible border takes this same value, so box and triangle look like one shape.
  const backgroundColor = {GREY: colors.zv_grey_darker, PRIMARY: colors.zv_brand_primary, WHITE: colors.zv_white}[theme]
  const color = theme === 'WHITE' ? colors.zv_grey_darker : colors.zv_white
  const isUp = pointDirection === 'UP'
  return (
    <View id={id} style={[{alignSelf: 'flex-start'}, style]}>
      {isUp ? <View style={[styles.arrow, styles.up, {borderBottomColor: backgroundColor}]} /> : null}
      <View style={[styles.box, {backgroundColor}]}>
        <Text type={Text.types.Caption} color={color}>
          {title}
        </Text>
        {onClose ? (
          <Touchable accessibilityLabel={t('close')} hitSlop={12} onPress={onClose}>
            <Icon icon={CrossedSmallDeleteRemoveFill} color={theme === 'WHITE' ? 'icon/active/primary' : 'icon/static/primary'} />
          </Touchable>
        ) : null}
      </View>
      {isUp ? null : <View style={[styles.arrow, styles.down, {borderTopColor: backgroundColor}]} />}
    </View>
  )
}

/**
 * The triangle is a view of no width: its transparent side borders of 4 give a base of 8, and the
 * one coloured border gives the height, 6 for `up` and 4 for `down`.
 */
const dynamicStyle = createStyle(() => ({
  box: {flexDirection: 'row', alignItems: 'center', gap: 4, padding: 8, borderRadius: 6},
  arrow: {alignSelf: 'center', width: 0, borderLeftWidth: 4, borderRightWidth: 4, borderColor: 'transparent'},
  up: {borderBottomWidth: 6},
  down: {borderTopWidth: 4},
}))
