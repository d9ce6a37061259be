import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {ScrollView, StyleSheet} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId} from '@/core/automation/injectViewId'
import {ListingIntent} from '@/core/market-data/codes'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import type {Section} from '../../../insights/project/Section'
import {LIST_PADDING} from '../cards/listConstants'
import type {SearchResultsViewModel} from '../SearchResultsViewModel'
import {SnippetCard} from './SnippetCard'
import {snippetsOf} from './snippetsOf'

/** Above the homes of one project: what there is to know about it. */
export const DataInsightsSnippets = observer(function DataInsightsSnippets({viewModel}: {viewModel: SearchResultsViewModel}) {
  const {t} = useLocale()
  const {dataInsights} = useAutomationTest().searchResultScreen
  const {trackClickProjectInsights} = useAnalytics()
  const navigation = useNavigation<AppNavigation>()
  const {isProjectLocationInsightEnabled: withLocation} = useStore().appState
  const insights = viewModel.getProjectInsightsData()
  const intent = viewModel.getSearchCriteria().getListingType()
  const snippets = insights ? snippetsOf(insights, {isRent: intent === ListingIntent.Rent, withLocation, t}) : []
  const isLoading = viewModel.isDataInsightsLoading
  if (!isLoading && !snippets.length) return null

  function open(tab: string, section: Section) {
    const {searchId} = viewModel
    trackClickProjectInsights({currentPage: AnalyticOrigin.ListingSearch, searchId})
    const projectId = viewModel.getProjectId()!
    const bedroom = insights?.priceInsights.bedroom
    navigation.navigate(ROUTES.PROJECT_INSIGHT_SCREEN, {tab, section, projectId, intent, bedroom, data: insights, searchId})
  }

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.block}
      contentContainerStyle={styles.row}
      {...injectGroupId(dataInsights)}
    >
      {isLoading
        ? ['first', 'second'].map(id => <SnippetCard key={id} id={id} title="" loading styles={styles.card} />)
        : snippets.map(({id, tab, ...snippet}) => (
            <SnippetCard key={id} id={id} {...snippet} styles={styles.card} onPress={() => open(tab, id)} />
          ))}
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  block: {flexGrow: 0, flexShrink: 0},
  row: {gap: 8, paddingHorizontal: LIST_PADDING, paddingVertical: 8},
  card: {maxWidth: SnippetCard.maxWidth},
})
