import type {StyleProp, ViewStyle} from 'react-native'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {useVandra} from '@/design-system/theme/useVandra'
import {Text} from '../../basics/text/Text'
import {Touchable} from '../../basics/touchable/Touchable'
import {View} from '../../basics/view/View'
import type {GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'

interface ToastButton {
  title: string
  /** Whoever wants the toast gone hides it here. */
  onPress?: () => void
  id?: string
}

export interface BaseToastProps {
  message?: string
  maxLine?: number
  icon?: GlyphName
  svgIcon?: SvgIcon
  /** One button stands at the end of the message, the other in a row below it. */
  actionButton?: ToastButton
  buttonList?: readonly ToastButton[]
  style?: StyleProp<ViewStyle>
  id?: string
}

export function BaseToast({message, maxLine = 3, icon, svgIcon, actionButton, buttonList = [], style, id}: BaseToastProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const {borderRadius, toastBorderRadius} = useVandra()
  const button = ({title, onPress, id: buttonId}: ToastButton, buttonStyle?: ViewStyle) => (
    <Touchable key={title} id={buttonId} onPress={() => onPress?.()} style={buttonStyle}>
      <Text type={Text.types.BodyTextBigBold} color={colors.zv_white}>
        {title}
      </Text>
    </Touchable>
  )
  return (
    <View id={id} style={[styles.base, {borderRadius: borderRadius(toastBorderRadius())}, style]}>
      <View style={styles.row}>
        {icon ? <IconConsumer name={icon} style={styles.baseIcon} /> : null}
        {svgIcon ? (
          <View style={styles.svgIcon}>
            <Icon icon={svgIcon} color="icon/active/tertiary" />
          </View>
        ) : null}
        <Text type={Text.types.CaptionXSNormalV2} numberOfLines={maxLine} ellipsizeMode="tail" style={styles.message}>
          {message}
        </Text>
        {actionButton ? button(actionButton, styles.action) : null}
      </View>
      {buttonList.length ? <View style={styles.buttons}>{buttonList.map(one => button(one))}</View> : null}
    </View>
  )
}
