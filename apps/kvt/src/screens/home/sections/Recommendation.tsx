import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Load} from '@/core/loading/Load'
import {usePush} from '@/core/navigation/usePush'
import type {SectionProps} from '@/core/sections/SectionProps'
import {Chip} from '@/design-system/chip/Chip'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {searchParameters} from '@kvt/search/searchParameters'
import {fetchRecommendations, type RecommendedPlace, searchIn} from '../recommendations'
import {Section} from '../Section'
import {t} from '../texts'

/** Places to look at for those who have none in mind. */
export const Recommendation = observer(function Recommendation({onSettled}: SectionProps) {
  const [load] = useState(() => new Load(fetchRecommendations))
  const openResults = usePush('SearchResults')
  useEffect(() => void load.start().then(onSettled), [load, onSettled])
  if (load.result.status !== 'success') return null
  const {channel, type, recommendations = []} = load.result.data

  function places(title: string, locationType: 'property' | 'city', source: Source) {
    const items = recommendations?.find(group => group.locationType === locationType)?.items ?? []
    if (!items.length) return null
    function onItemPressed(item: RecommendedPlace) {
      const search = searchIn(item, channel)
      logEvent('search', {category: 'searchInteractions', action: 'search', label: source, source}, searchParameters(search))
      openResults?.({search})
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
  if (type === 'popular') return places(t('popular_area_in'), 'city', 'homeRecommendedPopularArea')
  if (type !== 'recommended') return null
  return (
    <>
      {places(t('recommendation_building_title'), 'property', 'homeRecommendedBuilding')}
      {places(t('recommendation_area_title'), 'city', 'homeRecommendedArea')}
    </>
  )
})

const styles = StyleSheet.create({chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16}})
