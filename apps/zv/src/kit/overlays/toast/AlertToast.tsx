/*
 * Draws a coloured alert with an icon, a title, an optional message of up to three lines and an
 * optional underlined link. Its close button calls Toast.hide itself, so callers pass no close
 * handler. The link runs its own onPress and leaves the toast up unless that handler hides it.
 */
import {StyleSheet} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {injectGroupId} from '@/core/automation/injectViewId'
import {Alert} from '@/design-system/alert/Alert'
import type {AlertColor} from '@/design-system/alert/alertLook'
import {Text} from '@/design-system/text/Text'
import {Toast} from './Toast'

export interface AlertToastProps {
  color: AlertColor
  title: string
  message?: string
  link?: {title: string; onPress: () => void}
  id?: string
}

/** Tells how something came out that has a place of its own, with the way there. */
export function AlertToast({color, title, message, link, id}: AlertToastProps) {
  // The margin clears the bottom inset of the device: an inset of 34 gives 34 + 16 = 50.
  const {bottom} = useSafeAreaInsets()
  return (
    <Alert color={color} style={[styles.alert, {marginBottom: bottom + 16}]} {...injectGroupId(id)}>
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.Title>{title}</Alert.Layout.Title>
        {message ? <Alert.Layout.BodyText numberOfLines={3}>{message}</Alert.Layout.BodyText> : null}
        {link ? (
          <Alert.Layout.BodyText>
            <Text role="link" typography="body/xs" style={styles.link} onPress={link.onPress}>
              {link.title}
            </Text>
          </Alert.Layout.BodyText>
        ) : null}
      </Alert.Layout>
      <Alert.CloseButton onPress={Toast.hide} />
    </Alert>
  )
}

const styles = StyleSheet.create({
  alert: {marginHorizontal: 16},
  link: {textDecorationLine: 'underline', color: 'inherit'},
})
