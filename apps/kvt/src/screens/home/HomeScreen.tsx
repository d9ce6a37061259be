/*
 * Draws the home page as one scroll view, with a blank page until the person is welcomed. One
 * `Feed` ties it together: the later sections receive it through context, pulling down refreshes
 * it, and its observable flags drive the spinner and the offline notice. The scroll offset moves
 * on to the city picture and decides when the search bar gets its own ground. The bar sticks by
 * position, as `stickyHeaderIndices` counts children from 0, so exactly one child must stand
 * before it.
 */
import {useIsFocused} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {once} from '@/core/async/once'
import {useScrollPosition} from '@/core/list/useScrollPosition'
import {clearOfHeader, headerTop} from '@/core/navigation/barSizes'
import {Late} from '@/core/sections/Late'
import {SectionSkeleton} from '@/core/sections/SectionSkeleton'
import {useIsFurtherNeeded} from '@/core/sections/useIsFurtherNeeded'
import {Text} from '@/design-system/text/Text'
import {RefreshControl} from '@/platform/refresh-control'
import {logScreen} from '@kvt/analytics/logEvent'
import {City} from '@kvt/kit/City'
import {Notice} from '@kvt/kit/Notice'
import {useWelcome} from '@kvt/screens/welcome/useWelcome'
import {DiscoverCTA} from './DiscoverCTA'
import {Feed, FeedContext} from './Feed'
import {LocalRecentSearches} from './LocalRecentSearches'
import {Searchbar, searchbarHeight, searchbarOverlap} from './Searchbar'
import {HomeSections} from './sections/HomeSections'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Home: undefined
  }
}

/**
 * The introduction is imported when `Late` asks for it, which happens only while the page is
 * focused and the introduction is still due.
 */
const loadOnBoarding = once(async () => (await import('@kvt/screens/welcome/OnBoarding')).OnBoarding)
/**
 * One object for all renders, so `Late` doesn't get new props each time the page is drawn.
 */
const noProps = {}

/** Kelmora's first page: a search to begin, one to go on with, and something to look at for those who have neither. */
export const HomeScreen = observer(function HomeScreen() {
  const {isWelcomed, isIntroduced} = useWelcome()
  const isFocused = useIsFocused()
  const {top} = useSafeAreaInsets()
  const scrollPosition = useScrollPosition()
  const [isSearchbarAlone, setSearchbarAlone] = useState(false)
  // The initialiser runs once per mount. A `new Feed()` in the body would give a new one each
  // render, and sections would have joined a feed that is no longer refreshed.
  const [feed] = useState(() => new Feed())
  const isFurtherNeeded = useIsFurtherNeeded()
  useEffect(() => logScreen('home', 'home'), [])
  // The function returned by `followConnection` serves as the cleanup, so the subscription ends
  // with the screen.
  useEffect(() => feed.followConnection(), [feed])
  // This return has to stay below the hooks, which must run in the same order on each render. The
  // screen view is therefore logged even while the page is blank.
  if (!isWelcomed) return <View style={styles.page} />
  return (
    <View style={styles.page}>
      <ScrollView
        style={clearOfHeader(searchbarHeight(top))}
        stickyHeaderIndices={[1]}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={feed.isRefreshing} onRefresh={() => void feed.refresh()} progressViewOffset={top} />}
        onScroll={({nativeEvent: {contentOffset}}) => {
          scrollPosition.set(contentOffset.y)
          // Runs for each scroll event, but setting the same boolean again changes nothing, so the
          // page is drawn anew only when the limit is crossed. In the layout `headerTop(top)`
          // cancels out between the picture's height and its negative margin, so the bar starts at
          // 272 - (8 + 26) = 238 whatever the inset.
          setSearchbarAlone(contentOffset.y >= SKY - searchbarOverlap(0))
        }}
      >
        <City
          scrollPosition={scrollPosition}
          style={{height: SKY + headerTop(top), paddingTop: headerTop(top), marginBottom: -searchbarOverlap(top)}}
        >
          <Text typography="label/m" color="text/focus/primary" style={styles.name}>
            Kelmora
          </Text>
          <Text role="heading" typography="title/xs" style={styles.title}>
            {t('home_title')}
          </Text>
        </City>
        <Searchbar isAlone={isSearchbarAlone} />
        <LocalRecentSearches />
        <DiscoverCTA />
        {isFurtherNeeded ? (
          <FeedContext value={feed}>
            <HomeSections />
          </FeedContext>
        ) : (
          <SectionSkeleton />
        )}
      </ScrollView>
      {feed.tellsOffline && <Notice text={t('no_internet_connection')} onEnd={feed.closeNotice} />}
      {isFocused && !isIntroduced && <Late load={loadOnBoarding} props={noProps} />}
    </View>
  )
})

/**
 * Height of the picture below the header's top. It sets both the layout and the scroll limit
 * above, so the two change together.
 */
const SKY = 272

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {paddingBottom: 32},
  name: {paddingHorizontal: 16, paddingTop: 16},
  title: {paddingHorizontal: 16, paddingTop: 4},
})
