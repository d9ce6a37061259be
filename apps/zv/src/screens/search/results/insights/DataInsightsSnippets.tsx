import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {ScrollView, StyleSheet} from 'react-native'
import {AnalyticOrigin} from '@/core/constants/analytics'
import {ListingIntent} from '@/core/market-data/codes'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {isBuilt} from '@zv/navigation/screenTable'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import type {SearchResultsViewModel} from '../SearchResultsViewModel'
import {SnippetCard} from './SnippetCard'
import {snippetsOf} from './snippetsOf'

/** Above the homes of one project: what there is to know about it. */
export const DataInsightsSnippets = observer(function DataInsightsSnippets({viewModel}: {viewModel: SearchResultsViewModel}) {
  const {t} = useLocale()
  const {trackClickProjectInsights} = useAnalytics()
  const navigation = useNavigation<AppNavigation>()
  const insights = viewModel.getProjectInsightsData()
  const intent = viewModel.getSearchCriteria().getListingType()
  const snippets = insights ? snippetsOf(insights, {isRent: intent === ListingIntent.Rent, t}) : []
  const isLoading = viewModel.isDataInsightsLoading
  if (!isLoading && !snippets.length) return null

  function open(tab: string) {
    const {searchId} = viewModel
    trackClickProjectInsights({currentPage: AnalyticOrigin.ListingSearch, searchId})
    const projectId = viewModel.getProjectId()
    navigation.navigate(ROUTES.PROJECT_INSIGHT_SCREEN, {tab, projectId, intent, bedroom: insights?.priceInsights.bedroom || undefined})
  }

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.block} contentContainerStyle={styles.row}>
      {isLoading
        ? ['first', 'second'].map(id => <SnippetCard key={id} id={id} title="" loading styles={styles.card} />)
        : snippets.map(({id, tab, ...snippet}) => (
            <SnippetCard
              key={id}
              id={id}
              {...snippet}
              disabled={!isBuilt('PROJECT_INSIGHT_SCREEN')}
              styles={styles.card}
              onPress={() => open(tab)}
            />
          ))}
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  block: {flexGrow: 0, flexShrink: 0},
  row: {gap: 8, paddingHorizontal: 16, paddingVertical: 8},
  card: {width: SnippetCard.maxWidth},
})
