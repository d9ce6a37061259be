/*
 * Shows an agent's average score beside a star, in the form that both the sticky bar and the
 * review chip use.
 */
import {StyleSheet, View} from 'react-native'
import {scoreText} from '@/core/ratings/scoreText'
import {Star} from '@/core/ratings/Stars'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../texts/listingText'

interface RatingProps {
  testId?: string
  rating: {averageRating: number; totalRating: number}
}

/** A star and the average; nothing for agents whom nobody has judged. */
export function Rating({testId, rating: {averageRating, totalRating}}: RatingProps) {
  const {spacing} = useVandra()
  // An average means nothing without votes, so the count decides, not the average.
  if (totalRating <= 0) return null
  const average = scoreText(averageRating)
  // The row is one element to a screen reader, which then reads a whole sentence instead of a bare
  // number.
  return (
    <View accessible role="img" aria-label={listingText('agent_rating', {average})} style={[styles.row, {gap: spacing('x1')}]}>
      <Star size={14} />
      <Text typography="caption/xs" testID={testId}>
        {average}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}})
