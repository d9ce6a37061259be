import {useFocusEffect} from '@react-navigation/native'
import {when} from 'mobx'
import {observer} from 'mobx-react-lite'
import {useCallback, useEffect, useState, type ReactNode} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Rows} from '@/core/list/Rows'
import {Loaded} from '@/core/loading/Loaded'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {useStore} from '@/core/store/useStore'
import {Button} from '@/design-system/button/Button'
import {StarFavoriteAwardFill} from '@/design-system/icons/StarFavoriteAwardFill'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {socialSignIn} from '@/platform/social-sign-in'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import {textsFrom} from '@kvt/base/texts'
import {EmptyView} from '@kvt/kit/EmptyView'
import {messages} from '@kvt/kit/messages'
import {Notice} from '@kvt/kit/Notice'
import {bookmarkMembers} from '@kvt/listings/bookmarks/Bookmarks'
import {ListingRow, ROW_HEIGHT} from '@kvt/listings/card/ListingRow'
import {ListingRowsToCome} from '@kvt/listings/card/ListingRowsToCome'
import type {Listing} from '@kvt/listings/Listing'
import {usePush} from '@kvt/navigation/usePush'
import {Or, SocialLogin} from '@kvt/screens/sign-in/SocialLogin'
import {Terms} from '@kvt/screens/sign-in/Terms'
import {useSignIn} from '@kvt/user/useSignIn'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Saved: undefined
  }
}

const t = textsFrom({
  saved: 'Saved',
  empty_saved_list_title: 'Keep the homes you like',
  empty_saved_list_description: 'Tap the star on a home to keep it here.',
  see_homes: 'See homes',
  login: 'Log in',
  remove_bookmark_notification_one: 'Removed from your saved homes',
  remove_bookmark_notification_other: '{{count}} removed from your saved homes',
  undo: 'Undo',
})

const source = 'savedShortlist'

/** The homes that somebody has given a star. */
export const SavedScreen = observer(function SavedScreen() {
  const {top} = useSafeAreaInsets()
  const {spacing} = useVandra()
  const {user} = useStore(bookmarkMembers)
  useEffect(() => logScreen('savedShortlist', source), [])
  return (
    <View style={[styles.page, {paddingTop: top}]}>
      <Text role="heading" typography="title/s" style={{padding: spacing('x4')}}>
        {t('saved')}
      </Text>
      {user.isLoggedIn ? <Shortlist /> : <Guest />}
    </View>
  )
})

const Shortlist = observer(function Shortlist() {
  const {bookmarks} = useStore(bookmarkMembers)
  const {list, listings} = bookmarks
  const [isRefreshing, setRefreshing] = useState(false)
  /** A second tap hits the home that has moved up: one press brings back all that left together. Each time has a notice of its own. */
  const [removed, setRemoved] = useState({homes: [] as readonly Listing[], notice: 0})
  // Other devices keep and remove homes, too. Until they are known, those of the last visit stand there.
  useFocusEffect(useCallback(() => void (list.result.status === 'success' ? list.again() : list.start()), [list]))
  function add(listing: Listing) {
    setRemoved(({homes, notice}) => {
      // After “Undo” the notice stands for a moment, and its homes are back, or leave again.
      const others = homes.filter(({id}) => id !== listing.id && !bookmarks.has(id))
      return {homes: [...others, listing], notice: notice + 1}
    })
  }
  const [renderItem] = useState(() => ({item}: {item: Listing}) => (
    <ListingRow listing={item} source={source} onListingUnbookmarked={add} />
  ))

  async function refresh() {
    setRefreshing(true)
    await list.again()
    setRefreshing(false)
  }
  async function bringBack(listing: Listing) {
    if (bookmarks.has(listing.id) || (await bookmarks.press(listing))) return
    // It can be tried again, once they have read that it failed.
    await when(() => !messages.shown)
    add(listing)
  }
  // Each goes on top.
  const undo = () => removed.homes.toReversed().forEach(bringBack)
  const rows = (
    <Rows
      data={listings}
      keyOf={({id}) => id}
      renderItem={renderItem}
      rowHeight={ROW_HEIGHT}
      // The homes in sight are those of before.
      header={list.failure && <LoadFailure isRow failure={list.failure} onRetry={() => void refresh()} />}
      empty={<NothingSaved />}
      isRefreshing={isRefreshing}
      onRefresh={() => void refresh()}
      onEndNear={() => {}}
    />
  )
  return (
    <View style={styles.page}>
      <Loaded load={list} loading={<ListingRowsToCome />} failed={LoadFailure} empty={rows}>
        {() => rows}
      </Loaded>
      {removed.homes.length > 0 && (
        <Notice
          key={removed.notice}
          text={t('remove_bookmark_notification', {count: removed.homes.length})}
          action={{text: t('undo'), onPress: undo}}
          // The next one may be on its way, with homes of its own.
          onEnd={() => setRemoved(now => (now.notice === removed.notice ? {...now, homes: []} : now))}
        />
      )}
    </View>
  )
})

const EmptyBookmarkList = ({children}: {children: ReactNode}) => (
  <EmptyView isWarm icon={StarFavoriteAwardFill} title={t('empty_saved_list_title')} text={t('empty_saved_list_description')}>
    {children}
  </EmptyView>
)

function NothingSaved() {
  const openResults = usePush('SearchResults')
  return (
    <EmptyBookmarkList>
      <Button onPress={() => openResults()}>
        <Button.Text>{t('see_homes')}</Button.Text>
      </Button>
    </EmptyBookmarkList>
  )
}

/** What a guest finds: the ways in, after which the page shows their list by itself. */
function Guest() {
  const signIn = useSignIn()
  function logIn() {
    logEvent('navigation', {category: 'navigation', action: 'loginOrSignUp', source, target: 'meLogin'})
    void signIn()
  }
  return (
    <ScrollView contentContainerStyle={styles.guest}>
      <EmptyBookmarkList>
        <Button onPress={logIn}>
          <Button.Text>{t('login')}</Button.Text>
        </Button>
        {socialSignIn.providers.length > 0 && <Or />}
        <SocialLogin source={source} onSignedIn={() => {}} />
      </EmptyBookmarkList>
      <Terms />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  guest: {flexGrow: 1},
})
