import {useFocusEffect, useIsFocused} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useCallback, useEffect, useRef, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {once} from '@/core/async/once'
import {headerTop} from '@/core/constants/layout'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {Late} from '@/core/sections/Late'
import {SectionSkeleton} from '@/core/sections/SectionSkeleton'
import {useIsFurtherNeeded} from '@/core/sections/useIsFurtherNeeded'
import {useStore} from '@/core/store/useStore'
import {Text} from '@/design-system/text/Text'
import {connectivity} from '@/platform/connectivity'
import {RefreshControl} from '@/platform/refresh-control'
import {logScreen} from '@kvt/analytics/logEvent'
import {toggleMembers} from '@kvt/base/Toggles'
import {Tokens} from '@kvt/base/Tokens'
import {City} from '@kvt/kit/City'
import {Notice} from '@kvt/kit/Notice'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {CURRENT_VERSION, welcomeMembers} from '@kvt/screens/welcome/FirstSteps'
import {DiscoverCTA} from './DiscoverCTA'
import {Feed, FeedContext} from './Feed'
import {LocalRecentSearches} from './LocalRecentSearches'
import {Searchbar, searchbarOverlap} from './Searchbar'
import {HomeSections} from './sections/HomeSections'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Home: undefined
  }
}

const loadOnBoarding = once(async () => (await import('@kvt/screens/welcome/OnBoarding')).OnBoarding)
const noProps = {}

/** Kelmora's first page: a search to begin, one to go on with, and something to look at for those who have neither. */
export const HomeScreen = observer(function HomeScreen({navigation}: ScreenProps<'Home'>) {
  const {firstSteps} = useStore(welcomeMembers)
  const {isWelcomed, version} = firstSteps
  const isFocused = useIsFocused()
  const {top} = useSafeAreaInsets()
  const [isAway, setAway] = useState(false)
  const hasLed = useRef(false)
  const [isRefreshing, setRefreshing] = useState(false)
  const [isOffline, setOffline] = useState(false)
  const isIncomplete = useRef(false)
  const [feed] = useState(() => {
    const onOffline = () => {
      isIncomplete.current = true
      setOffline(true)
    }
    return new Feed(onOffline)
  })
  const isFurtherNeeded = useIsFurtherNeeded()
  const store = useStore(toggleMembers)
  useEffect(() => logScreen('home', 'home'), [])
  useEffect(() => {
    // What is missing comes by itself once there is a connection again.
    return connectivity.subscribe(({isConnected}) => {
      if (!isConnected || !isIncomplete.current) return
      isIncomplete.current = false
      void feed.refresh()
    })
  }, [feed])
  // Asked for while the welcome is read: what is introduced after it depends on them.
  useEffect(() => void afterFirstScreen().then(() => store.toggles), [store])
  useFocusEffect(
    useCallback(() => {
      if (firstSteps.isWelcomed) return
      // Whoever is back here has left the welcome page, whichever way. It offers nothing to who came by a link and has logged in.
      if (hasLed.current || Tokens.hasValue()) return firstSteps.closeWelcome()
      hasLed.current = true
      navigation.navigate('Welcome')
    }, [firstSteps, navigation]),
  )

  async function refresh() {
    setOffline(false)
    setRefreshing(true)
    await feed.refresh()
    setRefreshing(false)
  }
  if (!isWelcomed) return <View style={styles.page} />
  return (
    <View style={styles.page}>
      <ScrollView
        stickyHeaderIndices={[1]}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} progressViewOffset={top} />}
        onScroll={({nativeEvent}) => setAway(nativeEvent.contentOffset.y >= SKY - searchbarOverlap(0))}
      >
        <City style={{height: SKY + headerTop(top), paddingTop: headerTop(top), marginBottom: -searchbarOverlap(top)}}>
          <Text typography="label/m" color="text/focus/primary" style={styles.name}>
            Kelmora
          </Text>
          <Text role="heading" typography="title/xs" style={styles.title}>
            {t('home_title')}
          </Text>
        </City>
        <Searchbar isAlone={isAway} />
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
      {isOffline && <Notice text={t('no_internet_connection')} onEnd={() => setOffline(false)} />}
      {isFocused && version !== CURRENT_VERSION && <Late load={loadOnBoarding} props={noProps} />}
    </View>
  )
})

const SKY = 272

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {paddingBottom: 32},
  name: {paddingHorizontal: 16, paddingTop: 16},
  title: {paddingHorizontal: 16, paddingTop: 4},
})
