import {View} from 'react-native'
import {makeRatingStarArray} from '@/core/ratings/makeRatingStarArray'
import {scoreText} from '@/core/ratings/scoreText'
import {StarIcon} from '@zv/kit/icons/rating/StarIcon'

/** Five stars, as many of them golden as a rating says. */
export const RatingStar = ({rating, size = 16}: {rating: number; size?: number}) => (
  <View accessible role="img" aria-label={`${scoreText(rating)} / 5`} style={{flexDirection: 'row', gap: 2}}>
    {makeRatingStarArray(rating).map((star, place) => (
      <StarIcon key={place} type={star === 'none' ? 'grey' : star} size={size} />
    ))}
  </View>
)
