import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {login} from '@/core/account/login'
import {Late} from '@/core/sections/Late'
import {useStore} from '@/core/store/useStore'
import {Icon} from '@/design-system/icon/Icon'
import {StarFavoriteAwardFill} from '@/design-system/icons/StarFavoriteAwardFill'
import {StarFavoriteAwardOutline} from '@/design-system/icons/StarFavoriteAwardOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {WARM} from '@/design-system/theme-kelmora/KelmoraTheme'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {textsFrom} from '@kvt/base/texts'
import {sayOffline} from '@kvt/kit/messages'
import {useSignIn} from '@kvt/user/useSignIn'
import type {Listing} from '../Listing'
import {listingParameters} from '../listingParameters'
import {bookmarkMembers} from './Bookmarks'

const loadPrompt = async () => (await import('./LoginPrompt')).LoginPrompt

const t = textsFrom({save: 'Save', saved: 'Saved'})

export interface ListingBookmarkButtonProps {
  listing: Listing
  source: Source
  /** By which the outside UI suite finds it on the page that both apps share. */
  testIds?: {shortlistedIcon: string; unShortlistIcon: string}
  onListingUnbookmarked?: (listing: Listing) => void
}

/** The star of a home. A guest is asked to sign in; then it is saved without another press. */
export const ListingBookmarkButton = observer(function ListingBookmarkButton(props: ListingBookmarkButtonProps) {
  const {listing, source, testIds, onListingUnbookmarked} = props
  const {bookmarks, user} = useStore(bookmarkMembers)
  const navigation = useNavigation()
  const signIn = useSignIn()
  const [isAsking, setAsking] = useState(false)
  const isMarked = bookmarks.has(listing.id)
  const told = {
    category: source === 'agentProfilePage' ? 'agentInteractions' : 'listingInteractions',
    source,
    content: 'Listing',
  } as const

  async function star() {
    logEvent('add_to_wishlist', {...told, action: 'starred'}, listingParameters(listing))
    const isTaken = await bookmarks.press(listing)
    // Their login has run out, and the page where they renew it says so. Whoever has gone on hears it where they are.
    if (!isTaken && login.hasEnded.value && navigation.isFocused()) await starAfterLogin()
  }

  async function starAfterLogin() {
    // Whoever has just signed in may have saved it long ago.
    if ((await signIn()) && !bookmarks.has(listing.id)) await star()
  }

  async function unstar() {
    logEvent('remove_from_wishlist', {...told, action: 'unstarred'}, listingParameters(listing))
    const isTaken = await bookmarks.press(listing)
    if (isTaken && !bookmarks.has(listing.id)) onListingUnbookmarked?.(listing)
  }

  function answer(action: 'login' | 'skip') {
    setAsking(false)
    logEvent('navigation', {category: 'navigation', action, source}, listingParameters(listing))
  }

  function onLogin() {
    answer('login')
    void starAfterLogin()
  }

  return (
    <>
      <Surface.Pressable
        role="button"
        aria-label={t(isMarked ? 'saved' : 'save')}
        aria-pressed={isMarked}
        testID={isMarked ? testIds?.shortlistedIcon : testIds?.unShortlistIcon}
        borderRadius="full"
        foregroundColor={DefaultSurfaceForeground}
        style={styles.star}
        onPress={() => {
          if (!user.isLoggedIn) setAsking(true)
          else if (isMarked) void unstar()
          else void star()
        }}
      >
        {isMarked ? <StarFavoriteAwardFill fill={WARM} /> : <Icon icon={StarFavoriteAwardOutline} />}
      </Surface.Pressable>
      {isAsking && (
        <Late
          load={loadPrompt}
          props={{onClose: () => setAsking(false), onSkip: () => answer('skip'), onLogin}}
          onMissing={() => {
            setAsking(false)
            sayOffline()
          }}
        />
      )}
    </>
  )
})

const styles = StyleSheet.create({star: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'}})
