/*
 * Draws one row with a project's picture beside its title, up to two lines of address and a
 * rating. It keeps no state: what it shows comes in as props, and an address line or rating
 * without a value is left out altogether, so no gap remains in the column.
 */
import {StyleSheet, View} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {scoreText} from '@/core/ratings/scoreText'
import {Star} from '@/core/ratings/Stars'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Image} from '@zv/kit/basics/image/Image'

interface ProjectHeaderProps {
  id: string
  imageUrl?: string
  title: string
  address?: string
  /**
   * Stands below `address`, with an id that ends in `-district` rather than in the name of this
   * prop.
   */
  addressSecondLine?: string
  /**
   * An overall score of 0 counts as no rating, and the number of reviews is then hidden as well.
   * With a score but no reviews, the star and the score stand alone.
   */
  rating?: {overall?: number; totalReviews?: number} | null
}

/** Which project it is. */
export function ProjectHeader({id, imageUrl, title, address, addressSecondLine, rating}: ProjectHeaderProps) {
  const {t} = useLocale()
  const {spacing} = useVandra()
  return (
    <View style={[styles.row, {gap: spacing('x3'), paddingHorizontal: spacing('x4'), paddingBottom: spacing('x2')}]} {...injectGroupId(id)}>
      <Surface elevation="soft/down/small" backgroundColor="fill/neutral/secondary" borderRadius="small" style={styles.picture}>
        <Image id={`${id}-image`} source={imageUrl} withPlaceholder placeholderImageStyle={styles.sign} style={styles.picture} />
      </Surface>
      <View style={styles.texts}>
        <Text role="heading" aria-level={2} typography="label/l" numberOfLines={1} {...injectViewId(`${id}-title`)}>
          {title}
        </Text>
        {Object.entries({address, district: addressSecondLine}).map(([name, line]) =>
          line ? (
            <Text key={name} typography="body/xs" color="text/active/secondary" numberOfLines={1} {...injectViewId(`${id}-${name}`)}>
              {line}
            </Text>
          ) : null,
        )}
        {rating?.overall ? (
          <View style={[styles.row, {gap: spacing('x1')}]}>
            <Star size={14} {...injectViewId(`${id}-rating-icon`)} />
            <Text typography="label/xs" {...injectViewId(`${id}-rating`)}>
              {scoreText(rating.overall)}
            </Text>
            {rating.totalReviews ? (
              <Text typography="body/xs" color="text/active/secondary" {...injectViewId(`${id}-rating-count`)}>
                ({t('project_insight.reviews', {count: rating.totalReviews})})
              </Text>
            ) : null}
          </View>
        ) : null}
      </View>
    </View>
  )
}

/**
 * `picture` sizes both the surface and the image in it, so a change of size keeps them matched.
 * `flex: 1` limits the texts to the rest of the row, so that long lines are cut off instead of
 * pushing past the edge.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  picture: {width: 72, height: 72, borderRadius: 8, overflow: 'hidden'},
  sign: {width: 48, height: 48},
  texts: {flex: 1, gap: 2},
})
