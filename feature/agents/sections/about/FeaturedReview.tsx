/*
 * Draws one client's review on a card, with its stars next to the heading and the text in quotes
 * below, where ExpandableButton handles its length. The card brings its own margins, so when it is
 * absent no gap is left in the profile.
 */
import {StyleSheet, View} from 'react-native'
import {Stars} from '@/core/ratings/Stars'
import type {FeaturedReview as Review} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {agentText} from '../../texts/agentText'
import {ExpandableButton} from '../../ui/ExpandableButton'

/** What one client says. A review without words or stars says nothing. */
export function FeaturedReview({review: {reviewText, rating} = {}}: {review?: Review}) {
  // Both calls stand before the early return, because useVandra is a hook and has to run in every
  // render.
  const {spacing} = useVandra()
  const title = agentText('featured_review')
  // A text of blanks counts as none, and so does a rating of 0: "Great help" with 0 stars is not
  // shown. A missing review has become an empty object in the parameters and ends here as well.
  if (!reviewText?.trim() || !rating) return null
  return (
    <Surface
      backgroundColor="fill/neutral/primary"
      borderRadius="large"
      style={{padding: spacing('x4'), marginHorizontal: spacing('x4'), marginBottom: spacing('x6'), gap: spacing('x2')}}
    >
      <View style={styles.row}>
        <Text typography="label/s" role="heading" aria-level={3} testID="featuredReviewTitle">
          {title}
        </Text>
        <Stars rating={rating} />
      </View>
      <ExpandableButton text={reviewText} title={title} surroundTextWithQuotes />
    </Surface>
  )
}

/**
 * Pushes the heading to the left edge and the stars to the right one.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'}})
