import {View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import type {SvgIcon} from '@/design-system/icon/Icon'
import {useVandra} from '@/design-system/theme/useVandra'
import {Text, type TextProps} from '@zv/kit/basics/text/Text'

interface IconTextProps extends Pick<TextProps, 'type' | 'color'> {
  icon: SvgIcon
  text: string | number
  iconWidth?: number
  iconHeight?: number
  /** Read out in place of the text, for people who don't see the icon. */
  name?: string
  id?: string
}

export function IconText({icon: Icon, text, iconWidth = 16, iconHeight = 16, name, id, color, ...props}: IconTextProps) {
  const vandra = useVandra()
  const shade = color ?? vandra.color('text/active/secondary')
  return (
    <View
      style={{flexDirection: 'row', alignItems: 'center', gap: 4}}
      accessible={Boolean(name)}
      role={name ? 'img' : undefined}
      aria-label={name}
      {...injectGroupId(id)}
    >
      <Icon width={iconWidth} height={iconHeight} fill={shade} />
      <Text type={Text.types.BodyXSNormalV2} {...props} color={shade}>
        {text}
      </Text>
    </View>
  )
}
