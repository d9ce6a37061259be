/*
 * Puts a small pill over the map with one line of text, and under it whatever fits the moment: a
 * note that all flats are shown, a retry button or a button that opens the list. Everything is
 * derived during render from the view model and the shortlist repository. Since the component is
 * an observer, a change in loading, failure, count or hearts draws it again. It keeps no state of
 * its own, and its buttons act by calling the view model.
 */
import {observer} from 'mobx-react-lite'
import {Text, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {RetryButton} from '@/core/result-views/RetryButton'
import {LiveView} from '@/design-system/internal/Live'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {markMembers} from '@zv/actions/marks/markMembers'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {TextButton} from '@zv/kit/controls/buttons/TextButton'
import {inSightText} from './inSightText'
import type {SearchMapProps} from './SearchMap'

/** Says how many homes are in sight, or why some are missing. */
export const MapStatus = observer(function MapStatus({viewModel, shortlisted}: Pick<SearchMapProps, 'viewModel' | 'shortlisted'>) {
  const {t} = useLocale()
  const styles = useStyles()
  const {mapInfoText} = useAutomationTest().mapSearchScreen
  const {shortlistedIds} = useStore(markMembers).shortListRepository
  // Hearts are pressed on the map, too.
  const kept = shortlisted?.filter(({id}) => shortlistedIds.has(id)) ?? []
  // A home that loses its heart drops out of both numbers. With 5 kept homes of which 3 have a
  // place, this is {visible: 3, total: 5}. Without a shortlist both are 0.
  const counter = {visible: kept.filter(({isPlaced}) => isPlaced).length, total: kept.length}
  const {mapFailure, countInSight: count, mapClusters, mapBounds, clusters} = viewModel
  // Counts as loading only while there are no clusters to show, so a reload with pins on the map
  // keeps the text about homes in sight instead of flashing the loading text.
  const isFirst = clusters.length === 0 && (mapBounds.isLoading || mapClusters.isLoading || !mapClusters.isLoaded)
  // The list says how many there are.
  if (viewModel.isListOpen && !mapFailure && !isFirst) return null
  // The order matters: a failure wins over loading, and loading over any count. After that, 3 of 5
  // placed homes give the partial text, and 5 of 5 the plain one. An empty shortlist is still a
  // shortlist and reports 0, while an undefined one falls through to the count of the search.
  const text = mapFailure
    ? t(mapFailure === 'offline' ? 'no_network_error' : 'map_search_failed')
    : isFirst
      ? t('map_search_loading')
      : counter.visible < counter.total
        ? t('map_search_shortlisted_properties_partial', counter)
        : shortlisted
          ? t('map_search_marker', {count: counter.total, number: counter.total})
          : inSightText(viewModel, count, t)
  return (
    <View style={styles.place}>
      <LiveView role="status" style={styles.pill}>
        <Text style={styles.text} {...injectViewId(mapInfoText)}>
          {text}
        </Text>
        {viewModel.hasAllFlats && count > 0 ? <Text style={styles.text}>{t('map_search_all_flats')}</Text> : null}
        {mapFailure ? <RetryButton small isOffline={mapFailure === 'offline'} onRetry={viewModel.loadAgain} /> : null}
        {viewModel.hasList && !viewModel.isListOpen ? (
          <TextButton title={t('map_search_show_list')} onPress={() => viewModel.openList(true)} />
        ) : null}
      </LiveView>
    </View>
  )
})

/**
 * The box that places the pill lets touches through beside it, so the map underneath can still be
 * dragged there.
 */
const useStyles = themedStyles(({typography, color, spacing, borderRadius}) => ({
  place: {position: 'absolute', top: spacing('x3'), right: 64, left: 64, alignItems: 'center', pointerEvents: 'box-none'},
  pill: {
    alignItems: 'center',
    gap: spacing('x2'),
    paddingHorizontal: spacing('x3'),
    paddingVertical: spacing('x2'),
    borderRadius: borderRadius('large'),
    backgroundColor: color('fill/neutral/secondary'),
    boxShadow: '0 2px 6px rgba(40, 44, 46, 0.2)',
  },
  text: {...typography('caption/s'), textAlign: 'center', color: color('text/active/primary')},
}))
