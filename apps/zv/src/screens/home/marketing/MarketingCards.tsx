/*
 * Shows the cards kept from an earlier visit at once, while a fetch started by the first render
 * fills the store for the next one. A change of language is the exception: the new cards replace
 * the old ones as soon as their fetch is over. Each card reports when it has been seen and when it
 * is pressed, then leads to the app's own loan screen or follows its link.
 */
import {useNavigation} from '@react-navigation/native'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {useWasSeen} from '@/core/list/useWasSeen'
import {isOffered} from '@/core/navigation/offeredRoutes'
import type {SectionProps} from '@/core/sections/SectionProps'
import {SectionTitle} from '@/core/sections/SectionTitle'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {FillScreenPreloader} from '@zv/kit/basics/preloader/FillScreenPreloader'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {useDeeplink} from '../../links/useDeeplink'
import {CalloutCard} from './CalloutCard'
import type {MarketingCard} from './MarketingCardDataRepository'
import {marketingMembers} from './marketingMembers'

const LOANS = 'mortgage/home-loan/private-property-loan'

/** What editors have to say to people who look for a home. */
export function MarketingCards({onSettled}: SectionProps) {
  const {currentLocale} = useLocale()
  const {commercialAddTitle} = useAutomationTest().homeScreen
  const {marketingRepository} = useStore(marketingMembers)
  // The initializer runs on the first render alone. Calling fetchData on later renders would
  // shuffle the cards under the reader and fetch again.
  const [{heading, cards}, show] = useState(() => marketingRepository.fetchData(currentLocale))
  // The language last asked for. It starts as the current one, so the effect skips the first run,
  // whose fetch the state above has already begun.
  const shownIn = useRef(currentLocale)
  useEffect(() => {
    if (shownIn.current === currentLocale) return
    shownIn.current = currentLocale
    // The repository catches its own fetch errors, so this goes on after a failure too and shows
    // what is kept for that language, or nothing.
    void marketingRepository.fetchRemoteData(currentLocale).then(() => {
      // Another language may have been chosen meanwhile.
      if (shownIn.current === currentLocale) show(marketingRepository.choose(currentLocale))
    })
  }, [marketingRepository, currentLocale])
  // Settled right after mounting, as nothing here waits for the network. It stands before the
  // early return so that a section without cards settles too.
  useEffect(onSettled, [onSettled])
  if (!cards.length) return null
  return (
    <View>
      {heading ? <SectionTitle id={commercialAddTitle}>{heading}</SectionTitle> : <View style={styles.gap} />}
      <View style={styles.cards}>
        {cards.map((card, index) => (
          <SeenCard key={card.id} card={card} place={index === 0 ? 1 : 2} />
        ))}
      </View>
    </View>
  )
}

/**
 * The place selects the automation ids. Whatever follows the first card gets 2, which stays unique
 * because the repository hands out two cards at most.
 */
function SeenCard({card, place}: {card: MarketingCard; place: 1 | 2}) {
  const {trackViewCalloutCard, trackClickCalloutCard} = useAnalytics()
  const {homeScreen} = useAutomationTest()
  const navigation = useNavigation<AppNavigation>()
  const {followLink, isFollowing} = useDeeplink()
  const {wasSeen, measured} = useWasSeen()
  // An effect event reads the latest card without being a dependency, so a new card object does
  // not count as another view.
  const tellSeen = useEffectEvent(() => trackViewCalloutCard({label: card.id, variant: card.variant}))
  useEffect(() => {
    if (wasSeen) tellSeen()
  }, [wasSeen])

  // A loan link opens the app's own screen if that route is offered, and otherwise goes the way of
  // other links.
  function open() {
    trackClickCalloutCard({label: card.id})
    if (card.action.url.includes(LOANS) && isOffered(ROUTES.LOAN_RESULTS_SCREEN)) navigation.navigate(ROUTES.LOAN_RESULTS_SCREEN)
    else void followLink(card.action.url)
  }
  return (
    <View {...measured}>
      <CalloutCard
        card={card}
        ids={{card: homeScreen[`calloutBanner${place}`], button: homeScreen[`actionBtnCalloutBanner${place}`]}}
        onPress={open}
      />
      <FillScreenPreloader isVisible={isFollowing} />
    </View>
  )
}

const styles = StyleSheet.create({gap: {height: 24}, cards: {gap: 12, paddingHorizontal: 16}})
