import {t} from '@/core/i18n/older/t'
import {useVandra} from '@/design-system/theme/useVandra'
import {Text} from '../../basics/text/Text'
import {View} from '../../basics/view/View'
import {Icon} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'

export interface ProfileUpdateToastProps {
  title?: string
  message?: string
  maxLine?: number
  bottomOffset?: number
  id?: string
}

/** The user's rental preferences were saved. */
export function ProfileUpdateToast({title, message, maxLine = 3, bottomOffset = 0, id}: ProfileUpdateToastProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  const {borderRadius, toastBorderRadius} = useVandra()
  const place = {marginBottom: bottomOffset + 16, borderRadius: borderRadius(toastBorderRadius())}
  return (
    <View id={id} style={[styles.note, styles.profile, place]}>
      <IconConsumer name={Icon.OkCircledOutlined} style={[styles.noteIcon, {fontSize: 24}]} />
      <View style={styles.noteTexts}>
        <Text type={Text.types.LabelSNormalV2} numberOfLines={maxLine} style={styles.profileTitle}>
          {title || t('title_updated_preferences')}
        </Text>
        <Text type={Text.types.BodyXSNormalV2} numberOfLines={maxLine} style={styles.profileMessage}>
          {message || t('message_updated_preferences')}
        </Text>
      </View>
    </View>
  )
}
