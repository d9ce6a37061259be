import {observer} from 'mobx-react-lite'
import {useEffect, useRef, useState} from 'react'
import {FlatList, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Loaded} from '@/core/loading/Loaded'
import {Waiting} from '@/core/loading/Waiting'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {AgentReviewProductSource} from '@zv/analytics/vocabulary/positions'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {EmptyPage} from '@zv/kit/display/empty-state/EmptyPage'
import {NoResultImage} from '@zv/kit/images/images'
import type {Agent} from '@zv/listings/agents/Agent'
import {agentMembers} from '@zv/listings/agents/agentMembers'
import type {AgentRatingSummary} from '@zv/listings/agents/AgentRatingSummary'
import type {AgentReview} from '@zv/listings/agents/AgentReview'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {agentTexts} from '../texts/agentTexts'
import {AgentReviewsViewModel} from './AgentReviewsViewModel'
import {RatingsAndReviews} from './RatingsAndReviews'
import {Review} from './Review'

interface AgentReviewsParams {
  title?: string
  agent: Pick<Agent, 'agentId'>
  /** As far as the page before knows it. */
  agentRating?: AgentRatingSummary
  /** What the page before has shown of them. */
  reviews?: readonly AgentReview[]
  /** The one that was pressed there. */
  focusedReviewId?: string
  originSource?: AgentReviewProductSource
}

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    AGENT_REVIEWS_STACK_NAVIGATOR: AgentReviewsParams
    AGENT_REVIEWS_SCREEN: AgentReviewsParams
  }
}

export async function loadAgentReviewsScreen() {
  await agentTexts.load()
  return AgentReviewsScreen
}

/** All that people say of an agent, under what it comes to. */
const AgentReviewsScreen = observer(function AgentReviewsScreen({route: {params}}: Pick<ScreenProps<'AGENT_REVIEWS_SCREEN'>, 'route'>) {
  const {t} = useLocale()
  const {bottom} = useSafeAreaInsets()
  const {trackViewReviewScrollPage} = useAnalytics()
  const {agentRepository} = useStore(agentMembers)
  const {noResultText} = useAutomationTest().agentProfileScreen
  const {agent, originPage: currentPage = 'AgentDirectoryDetail', originSource: productSource} = params
  const [list] = useState(() => new AgentReviewsViewModel(agentRepository, agent.agentId, params))
  const rows = useRef<FlatList>(null)
  const [focusedId, setFocusedId] = useState(params.focusedReviewId)
  const {data, hasRefreshFailed, failure, agentRating} = list
  const isReady = agentRating !== undefined || list.rating.failure !== undefined

  useEffect(() => {
    void list.load()
    return () => list.reset()
  }, [list])
  useEffect(() => {
    if (isReady) trackViewReviewScrollPage({agent, currentPage, agentRating, productSource})
  }, [trackViewReviewScrollPage, isReady, agent, currentPage, agentRating, productSource])

  const noReviews = (
    <EmptyPage imageSource={NoResultImage} title={t('no_review')} body={t('no_review_description')} titleId={noResultText} />
  )
  if (agentRating && !agentRating.totalRating && !data.length) return noReviews

  /** Once: the reader goes on from there. */
  function showFocused(index: number) {
    setFocusedId(undefined)
    // The list learns of the row's place after the row does.
    setTimeout(() => rows.current?.scrollToIndex({index, animated: false, viewOffset: 16}))
  }
  return (
    <FlatList
      ref={rows}
      data={data}
      keyExtractor={({id}) => id}
      initialNumToRender={10}
      style={styles.page}
      contentContainerStyle={[styles.content, {paddingBottom: bottom + 16}]}
      ListHeaderComponent={
        <View style={styles.summary}>
          {agentRating?.totalRating ? <RatingsAndReviews isAlone rating={agentRating} /> : null}
          {hasRefreshFailed && failure ? <LoadFailure isRow failure={failure} onRetry={() => void list.again()} /> : null}
        </View>
      }
      ListEmptyComponent={
        <Loaded load={list} loading={<Waiting />} failed={LoadFailure} empty={agentRating ? null : noReviews}>
          {() => null}
        </Loaded>
      }
      onScrollToIndexFailed={() => {}}
      renderItem={({item, index}) => (
        <View onLayout={item.id === focusedId ? () => showFocused(index) : undefined}>
          <Review review={item} index={index} />
        </View>
      )}
    />
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {flexGrow: 1, gap: 16, paddingHorizontal: 16},
  summary: {paddingVertical: 8},
})
