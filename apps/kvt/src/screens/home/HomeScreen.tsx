import {useFocusEffect, useIsFocused} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useCallback, useEffect, useRef, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {once} from '@/core/async/once'
import {headerTop} from '@/core/constants/layout'
import {Late} from '@/core/sections/Late'
import {useStore} from '@/core/store/useStore'
import {Text} from '@/design-system/text/Text'
import {logScreen} from '@kvt/analytics/logEvent'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {CURRENT_VERSION, welcomeMembers} from '@kvt/screens/welcome/FirstSteps'
import {City} from './City'
import {DiscoverCTA} from './DiscoverCTA'
import {LocalRecentSearches} from './LocalRecentSearches'
import {HomeSections} from './sections/HomeSections'
import {Searchbar, searchbarOverlap} from './Searchbar'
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
  useEffect(() => logScreen('home', 'home'), [])
  useFocusEffect(
    useCallback(() => {
      if (firstSteps.isWelcomed) return
      // Whoever is back here has left the welcome page, whichever way.
      if (hasLed.current) return firstSteps.closeWelcome()
      hasLed.current = true
      navigation.navigate('Welcome')
    }, [firstSteps, navigation]),
  )
  if (!isWelcomed) return <View style={styles.page} />
  return (
    <View style={styles.page}>
      <ScrollView
        stickyHeaderIndices={[1]}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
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
        <HomeSections />
      </ScrollView>
      {isFocused && version !== CURRENT_VERSION && <Late load={loadOnBoarding} props={noProps} />}
    </View>
  )
})

const SKY = 272

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#FFFFFF'},
  content: {paddingBottom: 32},
  name: {paddingHorizontal: 16, paddingTop: 16},
  title: {paddingHorizontal: 16, paddingTop: 4},
})
