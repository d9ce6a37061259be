import {type StyleProp, View, type ViewStyle} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {Card} from '@/design-system/card/Card'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {PictureSource} from '@/platform/picture'
import {Image} from '@zv/kit/basics/image/Image'
import {NoListingImage} from '@zv/kit/images/images'

interface SnippetCardProps {
  id: string
  title: string
  description?: string
  image?: PictureSource
  onPress?: () => void
  loading?: boolean
  styles?: StyleProp<ViewStyle>
}

/** One thing to know, in two lines beside a picture. */
function Snippet({id, title, description, image = NoListingImage, onPress, loading, styles: style}: SnippetCardProps) {
  const styles = useStyles()
  if (loading) {
    return (
      <View style={[styles.skeleton, style]} aria-hidden {...injectGroupId(`${id}-loading`)}>
        <View style={[styles.bar, {width: '80%'}]} />
        <View style={[styles.bar, {width: '50%'}]} />
      </View>
    )
  }
  return (
    <Card.Pressable
      role="button"
      backgroundColor="fill/neutral/secondary"
      foregroundColor={DefaultSurfaceForeground}
      style={[styles.content, style]}
      onPress={onPress}
      {...injectViewId(id)}
    >
      <Image id={`${id}-image`} source={image} contentFit="contain" style={styles.image} />
      <View style={styles.texts}>
        <Text typography="label/m" numberOfLines={1} {...injectViewId(`${id}-title`)}>
          {title}
        </Text>
        {description ? (
          <View style={styles.description}>
            <Text
              typography="caption/xs"
              color="text/active/secondary"
              numberOfLines={1}
              style={styles.text}
              {...injectViewId(`${id}-description`)}
            >
              {description}
            </Text>
            <Icon icon={ChevronRightSmallOutline} color="icon/active/secondary" width={16} height={16} />
          </View>
        ) : null}
      </View>
    </Card.Pressable>
  )
}

export const SnippetCard = Object.assign(Snippet, {maxWidth: 280})

const useStyles = themedStyles(({color, spacing, borderRadius, cardBorderRadius}) => {
  const content = {flexDirection: 'row', alignItems: 'center', gap: spacing('x2'), minHeight: 75, padding: spacing('x2')} as const
  return {
    content,
    skeleton: {
      ...content,
      width: 195,
      flexDirection: 'column',
      alignItems: 'flex-start',
      justifyContent: 'center',
      gap: 12,
      borderWidth: 1,
      borderColor: color('border/active/secondary'),
      borderRadius: borderRadius(cardBorderRadius()),
      backgroundColor: color('fill/neutral/secondary'),
    },
    bar: {height: 16, borderRadius: 8, backgroundColor: color('fill/neutral/primary')},
    image: {width: 55, height: 55},
    texts: {flexShrink: 1, gap: spacing('x1')},
    description: {flexDirection: 'row', alignItems: 'center'},
    text: {flexShrink: 1},
  }
})
