import {useState} from 'react'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {barAtRest} from '@/core/list/collapse'
import {CollapsingBar} from '@/core/list/CollapsingBar'
import type {ScrollPosition} from '@/core/list/ScrollPosition.types'
import {headerTop} from '@/core/navigation/barSizes'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {Source} from '@kvt/analytics/vocabulary'
import {FieldBar, FIELD_BAR_HEIGHT} from '@kvt/kit/FieldBar'
import type {FiltersModel} from '@kvt/search/FiltersModel'
import type {Search} from '@kvt/search/Search'
import {QuickFilters} from './QuickFilters'
import {SearchField} from './SearchField'

interface ResultsHeaderProps {
  search: Search
  scrollPosition: ScrollPosition
  onFilter: (filters: FiltersModel, source: Source, target: string) => void
}

/** What is searched for stays in sight; the quick filters leave with the list and come back on the way up. */
export function ResultsHeader({search, scrollPosition, onFilter}: ResultsHeaderProps) {
  const styles = useStyles()
  const top = headerTop(useSafeAreaInsets().top)
  const [{isMoved}, setBar] = useState(barAtRest)
  return (
    <>
      <FieldBar style={[styles.top, isMoved && styles.shadow]}>
        <SearchField search={search} />
      </FieldBar>
      <CollapsingBar scrollPosition={scrollPosition} onChange={setBar} top={top + FIELD_BAR_HEIGHT} style={styles.filters}>
        <QuickFilters search={search} onChange={onFilter} />
      </CollapsingBar>
    </>
  )
}

const useStyles = themedStyles(({color}) => ({
  top: {zIndex: 2, backgroundColor: color('surface')},
  shadow: {boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)'},
  filters: {backgroundColor: color('surface')},
}))
