/*
 * Draws a row of the homes that were viewed, and opens the whole list from its header. There is no
 * request to wait for, so it reports itself settled straight after its first render.
 */
import {useEffect} from 'react'
import type {SectionProps} from '@/core/sections/SectionProps'
import {logEvent} from '@kvt/analytics/logEvent'
import {useViewedListings} from '@kvt/listings/useViewedListings'
import {usePush} from '@kvt/navigation/usePush'
import {ListingTile} from '../ListingTile'
import {CardRow, Section} from '../Section'
import {t} from '../texts'

/** The homes that somebody has looked at, the last one first. */
export function LocallyStoredViewedListing({onSettled}: SectionProps) {
  const listings = useViewedListings()
  const openViewed = usePush('ViewedListings')
  const isThere = listings.length > 0
  // Effects run even when the component draws null, so somebody without viewed homes doesn't hold
  // up the page.
  useEffect(onSettled, [onSettled])
  useEffect(() => {
    // The effect follows the boolean and not the list: a further home logs nothing, going from
    // none to some does.
    if (isThere) logEvent('view_item_list', {category: 'listingInteractions', action: 'impression', source: 'home'})
  }, [isThere])
  if (!isThere) return null

  function handleOnPressMore() {
    const told = {action: 'viewMore', label: 'recently_viewed', target: 'recentlyViewed'} as const
    logEvent('view_more', {category: 'searchInteractions', source: 'home', ...told})
    openViewed()
  }
  return (
    <Section title={t('recently_viewed')} onShowAll={handleOnPressMore}>
      <CardRow>
        {listings.map(listing => (
          <ListingTile key={listing.id} listing={listing} source="home" />
        ))}
      </CardRow>
    </Section>
  )
}
