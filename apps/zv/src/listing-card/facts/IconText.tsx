import {View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {Text} from '@/design-system/text/Text'

interface IconTextProps {
  icon: SvgIcon
  text: string | number
  iconWidth?: number
  iconHeight?: number
  id?: string
}

export const IconText = ({icon, text, iconWidth = 16, iconHeight = 16, id}: IconTextProps) => (
  <View style={{flexDirection: 'row', alignItems: 'center', gap: 4}} {...injectViewId(id)}>
    <Icon icon={icon} width={iconWidth} height={iconHeight} />
    <Text typography="body/xs" color="text/active/secondary">
      {text}
    </Text>
  </View>
)
