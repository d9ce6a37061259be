import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {StarFavoriteAwardFill} from '@/design-system/icons/StarFavoriteAwardFill'
import {StarFavoriteAwardOutline} from '@/design-system/icons/StarFavoriteAwardOutline'
import {useVandra} from '@/design-system/theme/useVandra'

const STARS = [1, 2, 3, 4, 5]

/** Five stars, as many of them full as the rating says. */
export function Rating({rating, size = 16}: {rating: number; size?: number}) {
  const {spacing} = useVandra()
  const full = Math.min(5, Math.max(0, Math.round(rating)))
  return (
    <View accessible role="img" aria-label={`${full} / 5`} testID="rating" style={[styles.row, {gap: spacing('x1')}]}>
      {STARS.map(star => (
        <Icon
          key={star}
          testID={`star-${star}`}
          icon={star <= full ? StarFavoriteAwardFill : StarFavoriteAwardOutline}
          color="icon/brand/gold"
          width={size}
          height={size}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}})
