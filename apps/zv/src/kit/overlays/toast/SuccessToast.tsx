import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {injectViewId} from '@/core/automation/injectViewId'
import {t} from '@/core/i18n/older/t'
import {Icon} from '@/design-system/icon/Icon'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {Touchable} from '../../basics/touchable/Touchable'
import {View} from '../../basics/view/View'
import {Icon as Glyph} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {CrossSmall} from '../../icons/svg/CrossSmall'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'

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
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  const {bottom} = useSafeAreaInsets()
  return (
    <Surface
      backgroundColor="fill/success/secondary"
      borderRadius={useVandra().toastBorderRadius()}
      style={[styles.note, {marginBottom: bottomOffset + bottom + 20}]}
      {...injectViewId(id)}
    >
      <IconConsumer name={Glyph.OkCircledOutlined} style={[styles.noteIcon, {fontSize: 20}]} />
      <View style={styles.noteTexts}>
        {title ? (
          <Text typography="label/m" color="text/success/primary" numberOfLines={maxLine}>
            {title}
          </Text>
        ) : null}
        {message ? (
          <Text typography="body/xs" color="text/success/primary" numberOfLines={maxLine}>
            {message}
          </Text>
        ) : null}
      </View>
      {withClose ? (
        <Touchable aria-label={t('close')} hitSlop={12} onPress={() => onClosePress?.()}>
          <Icon icon={CrossSmall} color="icon/active/primary" />
        </Touchable>
      ) : null}
    </Surface>
  )
}
