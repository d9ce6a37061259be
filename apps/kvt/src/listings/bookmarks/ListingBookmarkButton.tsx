import {observer} from 'mobx-react-lite'
import {StyleSheet} from 'react-native'
import {useStore} from '@/core/store/useStore'
import {Icon} from '@/design-system/icon/Icon'
import {StarFavoriteAwardFill} from '@/design-system/icons/StarFavoriteAwardFill'
import {StarFavoriteAwardOutline} from '@/design-system/icons/StarFavoriteAwardOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {textsFrom} from '@kvt/base/texts'
import {useSignIn} from '@kvt/user/useSignIn'
import type {Listing} from '../Listing'
import {listingParameters} from '../listingParameters'
import {bookmarkMembers} from './Bookmarks'

const BOOKMARKED = '#FEB022'

const t = textsFrom({save: 'Save', saved: 'Saved'})

interface ListingBookmarkButtonProps {
  listing: Listing
  source: Source
  onListingUnbookmarked?: (listing: Listing) => void
}

/** The star of a home. A guest signs in first; then it is saved without another press. */
export const ListingBookmarkButton = observer(function ListingBookmarkButton(props: ListingBookmarkButtonProps) {
  const {listing, source, onListingUnbookmarked} = props
  const {bookmarks, user} = useStore(bookmarkMembers)
  const signIn = useSignIn()
  const isMarked = bookmarks.has(listing.id)

  async function press() {
    if (!user.isLoggedIn && !(await signIn({source}))) return
    // Whoever has just signed in may have saved it long ago.
    if (!isMarked && bookmarks.has(listing.id)) return
    const category = source === 'agentProfilePage' ? 'agentInteractions' : 'listingInteractions'
    const told = {category, label: source, source, content: 'Listing'} as const
    if (isMarked) logEvent('remove_from_wishlist', {...told, action: 'unstarred'}, listingParameters(listing))
    else logEvent('add_to_wishlist', {...told, action: 'starred'}, listingParameters(listing))
    void bookmarks.toggle(listing)
    if (isMarked) onListingUnbookmarked?.(listing)
  }

  return (
    <Surface.Pressable
      role="button"
      aria-label={t(isMarked ? 'saved' : 'save')}
      aria-pressed={isMarked}
      borderRadius="full"
      foregroundColor={DefaultSurfaceForeground}
      style={styles.star}
      onPress={() => void press()}
    >
      {isMarked ? <StarFavoriteAwardFill fill={BOOKMARKED} /> : <Icon icon={StarFavoriteAwardOutline} />}
    </Surface.Pressable>
  )
})

const styles = StyleSheet.create({star: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'}})
