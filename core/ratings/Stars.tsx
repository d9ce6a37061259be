import {View, type ViewProps} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {HalfStarRatingFill} from '@/design-system/icons/HalfStarRatingFill'
import {StarFavoriteAwardFill} from '@/design-system/icons/StarFavoriteAwardFill'
import {StarFavoriteAwardOutline} from '@/design-system/icons/StarFavoriteAwardOutline'
import {makeRatingStarArray, type RatingStar} from './makeRatingStarArray'
import {scoreText} from './scoreText'

const icons: Record<RatingStar, typeof HalfStarRatingFill> = {
  full: StarFavoriteAwardFill,
  half: HalfStarRatingFill,
  none: StarFavoriteAwardOutline,
}

/** One star of a rating. */
export const Star = ({type = 'full', size = 16, ...props}: {type?: RatingStar; size?: number; testID?: string}) => (
  <Icon {...props} icon={icons[type]} color="icon/brand/gold" width={size} height={size} />
)

/** Five stars, as many of them full as a rating says. */
export const Stars = ({rating, size, ...props}: ViewProps & {rating: number; size?: number}) => (
  <View testID="rating" accessible role="img" aria-label={`${scoreText(rating)} / 5`} style={{flexDirection: 'row', gap: 2}} {...props}>
    {makeRatingStarArray(rating).map((star, place) => (
      <Star key={place} testID={`star-${place + 1}`} type={star} size={size} />
    ))}
  </View>
)
