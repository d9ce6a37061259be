import {View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken} from '@/design-system/theme/VandraTheme'

export interface NavigationBarTitleProps {
  title?: string
  subtitle?: string
  textColor?: ColorToken
  id?: string
}

/** The bar has no more room. */
export const MOST_GROWTH = {alone: 1.5, withSubtitle: 1.1}

export function NavigationBarTitle({title, subtitle, textColor = 'text/active/primary', id}: NavigationBarTitleProps) {
  const {spacing} = useVandra()
  const growth = {maxFontSizeMultiplier: subtitle ? MOST_GROWTH.withSubtitle : MOST_GROWTH.alone}
  return (
    <View>
      <Text {...growth} role="heading" typography="label/l" color={textColor} numberOfLines={1} {...injectViewId(id)}>
        {title}
      </Text>
      {subtitle ? (
        <Text {...growth} typography="caption/xs" color={textColor} numberOfLines={1} style={{marginTop: spacing('x1')}}>
          {subtitle}
        </Text>
      ) : null}
    </View>
  )
}
