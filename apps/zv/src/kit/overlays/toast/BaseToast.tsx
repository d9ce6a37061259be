/*
 * Draws the dark toast: an icon, a message and its buttons. A font glyph and an SVG icon are
 * independent props, so passing both draws both. Each button goes through Action, which gives the
 * single one and those in the row the same look. Pressing a button does no more than its handler
 * does, and the toast stays until somebody hides it.
 */
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {Alert} from '@/design-system/alert/Alert'
import {Button} from '@/design-system/button/Button'
import type {SvgIcon} from '@/design-system/icon/Icon'
import {useVandra} from '@/design-system/theme/useVandra'
import type {GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'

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

/**
 * svgIcon is renamed to a capitalised Drawing because JSX takes a lower-case tag for a built-in
 * element. The empty default for buttonList lets its length be read without a check. Buttons in
 * the list are keyed by title, so two in one toast must not share a title.
 */
export function BaseToast({message, maxLine = 3, icon, svgIcon: Drawing, actionButton, buttonList = [], style, id}: BaseToastProps) {
  const {color, toastBorderRadius} = useVandra()
  return (
    <Alert color="dark" borderRadius={toastBorderRadius()} style={[styles.toast, style]} {...injectGroupId(id)}>
      {icon ? <IconConsumer name={icon} size={16} color={color('icon/active/tertiary')} /> : null}
      {Drawing ? (
        <Alert.Icon>
          <Drawing />
        </Alert.Icon>
      ) : null}
      <Alert.Layout>
        <Alert.Layout.BodyText numberOfLines={maxLine}>{message}</Alert.Layout.BodyText>
        {buttonList.length ? (
          <View style={styles.buttons}>
            {buttonList.map(button => (
              <Action key={button.title} {...button} />
            ))}
          </View>
        ) : null}
      </Alert.Layout>
      {actionButton ? <Action {...actionButton} /> : null}
    </Alert>
  )
}

/**
 * The handler is called without the press event, and a button that has none does nothing. The
 * vertical margin of -8 takes 16 off the height the button claims, which keeps it from stretching
 * the toast.
 */
const Action = ({title, onPress, id}: ToastButton) => (
  <Button type="tertiary" appearance="light" size="medium" style={styles.button} onPress={() => onPress?.()} {...injectViewId(id)}>
    <Button.Text underline={false}>{title}</Button.Text>
  </Button>
)

const styles = StyleSheet.create({
  toast: {alignItems: 'center', marginHorizontal: 16, marginBottom: 28},
  buttons: {flexDirection: 'row', justifyContent: 'flex-end', gap: 8},
  button: {marginVertical: -8, paddingHorizontal: 12},
})
