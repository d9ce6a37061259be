/*
 * Draws the green toast with an icon and an optional title, message and close button. The line
 * limit applies to title and message separately, so with the default of 3 they can take six lines
 * together. The close button just reports to onClosePress; hiding the toast is up to that handler.
 */
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {injectGroupId} from '@/core/automation/injectViewId'
import {Alert} from '@/design-system/alert/Alert'
import {useVandra} from '@/design-system/theme/useVandra'

export interface SuccessToastProps {
  title?: string
  message?: string
  maxLine?: number
  withClose?: boolean
  onClosePress?: () => void
  bottomOffset?: number
  id?: string
}

export function SuccessToast({title, message, maxLine = 3, withClose, onClosePress, bottomOffset = 0, id}: SuccessToastProps) {
  // The inset is added to the caller's offset: an inset of 34 and no offset give a margin of 0 +
  // 34 + 20 = 54.
  const {bottom} = useSafeAreaInsets()
  return (
    <Alert
      color="green"
      borderRadius={useVandra().toastBorderRadius()}
      style={{marginHorizontal: 16, marginBottom: bottomOffset + bottom + 20}}
      {...injectGroupId(id)}
    >
      <Alert.Icon />
      <Alert.Layout>
        {title ? <Alert.Layout.Title numberOfLines={maxLine}>{title}</Alert.Layout.Title> : null}
        {message ? <Alert.Layout.BodyText numberOfLines={maxLine}>{message}</Alert.Layout.BodyText> : null}
      </Alert.Layout>
      {withClose ? <Alert.CloseButton onPress={() => onClosePress?.()} /> : null}
    </Alert>
  )
}
