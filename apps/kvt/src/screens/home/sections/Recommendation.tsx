/*
 * Fetches recommended places, draws them as chips and, where the feature flag allows it, puts past
 * sales beside them. `useRecommendations` owns the loading and keeps apart "not answered yet" and
 * "answered without a result". `Recommendation` lays the page out by the type of the answer, and
 * `Places` turns a tap on a chip into a search. Nothing is drawn before the first load has
 * settled, whether it succeeded or not.
 */
import {useIsFocused} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useCallback, useEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {SectionProps} from '@/core/sections/SectionProps'
import {useStore} from '@/core/store/useStore'
import {Chip} from '@/design-system/chip/Chip'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {toggleMembers, useToggles} from '@kvt/base/Toggles'
import {useViewedListings} from '@kvt/listings/useViewedListings'
import {usePush} from '@kvt/navigation/usePush'
import {searchMembers} from '@kvt/search/RecentSearches'
import {searchParameters} from '@kvt/search/searchParameters'
import {categoryOf, fetchRecommendations, type RecommendedPlace, type Recommendations, searchIn} from '../recommendations'
import {Section} from '../Section'
import {t} from '../texts'
import {TransactionData} from './TransactionData'
import {useFeedLoad} from './useFeedLoad'

/** They come with the page, and anew after somebody has looked at a home: then there is more to go by. */
function useRecommendations(onSettled: () => void) {
  const {toggles} = useStore(toggleMembers)
  const {recentSearches} = useStore(searchMembers)
  const [hasAnswered, setAnswered] = useState(false)
  // It has to keep its identity between renders: `useFeedLoad` has it among the dependencies of
  // the effect that starts the load, so a new function each time would load over and over.
  const settle = useCallback(() => {
    setAnswered(true)
    onSettled()
  }, [onSettled])
  const load = useFeedLoad(async signal => {
    // Without an answer there are no past sales, and places all the same.
    await toggles.askService().catch(() => {})
    // The flag is read after the wait above, so that a fresh value decides whether the query
    // includes sales.
    return fetchRecommendations(categoryOf(recentSearches.items[0]), toggles.featureFlag.transactionData, signal)
  }, settle)

  const isFocused = useIsFocused()
  const lastViewed = useViewedListings()[0]?.id
  // It begins with the home known at mount, so the first run of the effect below doesn't repeat
  // the load that `useFeedLoad` starts itself.
  const known = useRef(lastViewed)
  useEffect(() => {
    if (!isFocused || (known.current === lastViewed && !load.failure)) return
    // Noted before the load, so one change asks once. If the last home goes from 7 to 9, 9 is
    // noted and `again` runs; if it goes from 7 to none, `start` runs instead.
    known.current = lastViewed
    // Nothing is kept for whom nothing is remembered: it was found for the one who has signed out.
    void (lastViewed ? load.again() : load.start())
  }, [load, isFocused, lastViewed])
  return {hasAnswered, answer: load.result.status === 'success' ? load.result.data : undefined}
}

/** Places to look at for those who have none in mind, and what was paid there. */
export const Recommendation = observer(function Recommendation({onSettled}: SectionProps) {
  const {hasAnswered, answer} = useRecommendations(onSettled)
  const {transactionData} = useToggles()
  if (!hasAnswered) return null
  if (answer?.type === 'recommended')
    return (
      <>
        <Places answer={answer} title={t('recommendation_building_title')} of="property" source="homeRecommendedBuilding" />
        <Places answer={answer} title={t('recommendation_area_title')} of="city" source="homeRecommendedArea" />
        {transactionData && <TransactionData answer={answer} eventSource="personalization" />}
      </>
    )
  // This branch also serves a missing answer: then no chips are drawn, and `TransactionData` is
  // left with its shortcuts by category.
  return (
    <>
      {transactionData && <TransactionData answer={answer} eventSource="popularArea" />}
      {answer?.type === 'popular' && <Places answer={answer} title={t('popular_area_in')} of="city" source="homeRecommendedPopularArea" />}
    </>
  )
})

interface PlacesProps {
  answer: Recommendations
  title: string
  of: 'property' | 'city'
  source: Source
}

function Places({answer: {channel, recommendations}, title, of, source}: PlacesProps) {
  const openResults = usePush('SearchResults')
  const items = (recommendations?.find(group => group?.locationType === of)?.items ?? []).filter(item => item !== null)
  // `items` is a new array in each render, so the effect depends on this string, which is compared
  // by value. Three places may give "Petaling|Nowhere|Gombak".
  const ids = items.map(({id}) => id).join('|')
  useEffect(() => {
    const told = {category: 'searchInteractions', action: 'viewRecommendedTag', source} as const
    logEvent('show_recommended', told, {event_target: ids})
  }, [ids, source])
  if (!items.length) return null

  function onItemPressed(item: RecommendedPlace) {
    // The one search is used for the log and for the results, so both tell of the same filters.
    const search = searchIn(item, channel)
    const told = {category: 'searchInteractions', action: 'search', source, content: 'Listing'} as const
    logEvent('search', told, searchParameters(search), {event_target: item.id})
    openResults({search})
  }
  return (
    <Section title={title}>
      <View style={styles.chips}>
        {items.map(item => (
          <Chip key={item.id} role="link" onPress={() => onItemPressed(item)}>
            <Chip.Text>{item.title}</Chip.Text>
          </Chip>
        ))}
      </View>
    </Section>
  )
}

const styles = StyleSheet.create({chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16}})
