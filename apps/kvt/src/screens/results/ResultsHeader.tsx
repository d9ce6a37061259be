import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {headerTop} from '@/core/constants/layout'
import {barAtRest} from '@/core/list/collapse'
import {CollapsingBar} from '@/core/list/CollapsingBar'
import type {ScrollPosition} from '@/core/list/ScrollPosition.types'
import {failureTexts} from '@/core/result-views/failureTexts'
import {RoundButton} from '@/design-system/button/RoundButton'
import {ArrowLeftOutline} from '@/design-system/icons/ArrowLeftOutline'
import type {Source} from '@kvt/analytics/vocabulary'
import type {FiltersModel} from '@kvt/search/FiltersModel'
import type {Search} from '@kvt/search/Search'
import {QuickFilters} from './QuickFilters'
import {SearchField} from './SearchField'

const HEIGHT = 60

interface ResultsHeaderProps {
  search: Search
  scrollPosition: ScrollPosition
  onFilter: (filters: FiltersModel, source: Source) => void
}

/** What is searched for stays in sight; the quick filters leave with the list and come back on the way up. */
export function ResultsHeader({search, scrollPosition, onFilter}: ResultsHeaderProps) {
  const navigation = useNavigation()
  const top = headerTop(useSafeAreaInsets().top)
  const [{isMoved}, setBar] = useState(barAtRest)
  return (
    <>
      <View style={[styles.top, {paddingTop: top, height: top + HEIGHT}, isMoved && styles.shadow]}>
        <RoundButton small appearance="light" aria-label={failureTexts().back} onPress={navigation.goBack}>
          <ArrowLeftOutline />
        </RoundButton>
        <SearchField search={search} />
      </View>
      <CollapsingBar scrollPosition={scrollPosition} onChange={setBar} top={top + HEIGHT} style={styles.filters}>
        <QuickFilters search={search} onChange={onFilter} />
      </CollapsingBar>
    </>
  )
}

const styles = StyleSheet.create({
  top: {zIndex: 2, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, backgroundColor: '#FFFFFF'},
  shadow: {boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)'},
  filters: {backgroundColor: '#FFFFFF'},
})
