/*
 * Shows a bar's heading with an optional line below it, and holds back how far the system's text
 * size may enlarge them. The growth limit and the title size are shared with the animated title,
 * so both react to large text by the same measure.
 */
import {View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {useTextScale} from '@/platform/text-scale'

export interface NavigationBarTitleProps {
  title?: string
  subtitle?: string
  textColor?: ColorToken
  id?: string
}

/** The bar has no more room. */
export const MOST_GROWTH = {alone: 1.5, withSubtitle: 1.1}

/** Browsers know no limit: there a smaller size keeps a magnified title whole. */
export const useTitleSize = (limit: number) => (useTextScale(limit) > limit ? 'label/m' : 'label/l')

export function NavigationBarTitle({title, subtitle, textColor = 'text/active/primary', id}: NavigationBarTitleProps) {
  const {spacing} = useVandra()
  // Two lines share the height, so each may grow less than a title alone. An empty subtitle counts
  // as none.
  const limit = subtitle ? MOST_GROWTH.withSubtitle : MOST_GROWTH.alone
  const growth = {maxFontSizeMultiplier: limit}
  // If the text scale reads 2 against a limit of 1.5, the title turns to label/m and may wrap onto
  // a second line; up to 1.5 it stays label/l on one line.
  const size = useTitleSize(limit)
  return (
    <View>
      <Text {...growth} role="heading" typography={size} color={textColor} numberOfLines={size === 'label/l' ? 1 : 2} {...injectViewId(id)}>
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
