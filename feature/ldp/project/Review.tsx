/*
 * Shows the average rating, the stars and the number of reviews as one tile, which opens the
 * reviews when there is an address for them. Without one the same tile is drawn, but disabled and
 * without the role of a link.
 */
import {StyleSheet} from 'react-native'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {Stars} from '@/core/ratings/Stars'
import type {ProjectEntity} from '@/core/storage/in-memory/tables/ProjectEntity'
import {Card} from '@/design-system/card/Card'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {inAppBrowser} from '@/platform/in-app-browser'
import {useCommonTracker} from '../state/useCommonTracker'
import {ProjectOverviewTestId} from '../testIds'
import {listingText} from '../texts/listingText'

/** What people think of the project; nothing while nobody has said it. */
export function Review({project: {reviewCount: count, reviewRating: rating, reviewUrl: url}}: {project: ProjectEntity}) {
  const {spacing} = useVandra()
  const tracker = useCommonTracker()
  const track = useScreenEventTracker()
  // Covers a missing count as well as zero. It stands below the hooks, since those must run in the
  // same order on every render.
  if (!count) return null
  const open = (page: string) => {
    inAppBrowser.open(page).catch(() => {})
    track('Click', {...tracker, action: 'Click_ReviewSummary'})
  }
  // A rating of 4.25 becomes 42.5, is rounded to 43 and shown as "4.3"; a 4 is shown as "4.0".
  // With no rating the text is empty and the stars are hidden from screen readers, while the count
  // still shows.
  const average = rating ? averageOf(rating) : ''
  return (
    <Card.Pressable
      role={url ? 'link' : undefined}
      disabled={!url}
      testID={ProjectOverviewTestId.viewProjectReview}
      foregroundColor={DefaultSurfaceForeground}
      style={[styles.tile, {padding: spacing('x3'), gap: spacing('x1')}]}
      onPress={url ? () => open(url) : undefined}
    >
      <Text typography="label/l" aria-hidden>
        {average}
      </Text>
      {/* Read out as what it is, in place of the bare number. */}
      <Stars rating={rating ?? 0} aria-hidden={!average} aria-label={listingText('agent_rating', {average})} />
      <Text typography="body/s">{listingText('review_count', {count})}</Text>
    </Card.Pressable>
  )
}

/** Rounds 4.25 up, where the digits of the machine would be rounded down. */
const averageOf = (rating: number) => (Math.round(rating * 10) / 10).toFixed(1)

/**
 * flex: 1 lets the tile share the row with the one beside it.
 */
const styles = StyleSheet.create({
  tile: {flex: 1, alignItems: 'center', justifyContent: 'center'},
})
