/*
 * Shows the agents found by the criteria in the route params. One view model per mounted screen
 * loads the pages, and an effect starts it anew whenever the criteria change. A search begun on
 * this screen replaces the params instead of opening another screen, which sets off that same
 * effect. If nothing is found, a search without free text ends on a plain empty page, while a
 * search by name offers the field and the matching categories to go on from.
 */
import {observer} from 'mobx-react-lite'
import {useCallback, useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {EnquiryType} from '@/core/enquiry/enquiryTypes'
import {PagedRows} from '@/core/list/PagedRows'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {Text} from '@/design-system/text/Text'
import {useAgentProfile} from '@zv/actions/agents/useAgentProfile'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {EmptyPage} from '@zv/kit/display/empty-state/EmptyPage'
import {NoResultImage} from '@zv/kit/images/images'
import {cardTexts} from '@zv/listing-card/texts/cardTexts'
import type {Agent} from '@zv/listings/agents/Agent'
import {agentMembers} from '@zv/listings/agents/agentMembers'
import {type AgentSearchCriteria, agentSearches} from '@zv/listings/agents/AgentSearchCriteria'
import {listingMembers} from '@zv/listings/listingMembers'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {agentTexts} from '../texts/agentTexts'
import {AgentCategories} from './AgentCategories'
import {categoryOf} from './agentCategories'
import {AgentRow, ROW_HEIGHT} from './AgentRow'
import {AgentSearchField} from './AgentSearchField'
import {AgentSearchResultsViewModel} from './AgentSearchResultsViewModel'
import {AgentSkeletons} from './AgentSkeletons'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    AGENT_SEARCH_RESULTS_SCREEN: {agentSearchCriteria: AgentSearchCriteria}
  }
}

export async function loadAgentSearchResultsScreen() {
  // The component is handed out after both loads have finished, so its first render can count on
  // their texts.
  await Promise.all([agentTexts.load(), cardTexts.load()])
  return AgentSearchResultsScreen
}

/** The agents that a search has found. */
const AgentSearchResultsScreen = observer(function AgentSearchResultsScreen({
  route,
  navigation,
}: ScreenProps<'AGENT_SEARCH_RESULTS_SCREEN'>) {
  const {t, currentLocale} = useLocale()
  const {agentRepository} = useStore(agentMembers)
  const {listingsRepository} = useStore(listingMembers)
  // The initializer runs once, so the list keeps its identity across renders and the effect below
  // does not restart because of it.
  const [list] = useState(() => new AgentSearchResultsViewModel(agentRepository, listingsRepository))
  const {agentSearchCriteria: criteria} = route.params
  const {freetext} = criteria
  // The searched name is just the starting value. A later change of the params leaves the typed
  // text alone.
  const [text, setText] = useState(freetext ?? '')
  const {data, itemCount: count, isLoaded, failure} = list
  const category = categoryOf(criteria, currentLocale)
  // Worked out on each render, since a further page may bring the first verified agent. It stays
  // undefined while there is none, and then no row gets the introduction.
  const firstVerified = data.find(({isVerified}) => isVerified)?.agentId

  // The cleanup also runs before the next search, so the agents of the old criteria are gone when
  // the new ones load. Criteria are compared by identity: a new object with the same contents
  // searches again.
  useEffect(() => {
    void list.search(criteria)
    return () => list.reset()
  }, [list, criteria])

  useEffect(() => {
    // What is no agent's name may be that of a place, and the page leads on from there.
    const isOver = count > 0 || freetext === undefined
    // The title waits for a load that succeeded, so neither waiting nor a failure changes it. No
    // agents in a district give the title with a count of 0, while no agents for a name give the
    // general one.
    if (isLoaded && !failure) navigation.setOptions({title: isOver ? t('agent', {count}) : t('find_agents')})
  }, [navigation, t, isLoaded, failure, count, freetext])

  // Stays on this screen: the new params reach the effect above, which resets the list and
  // searches again.
  const search = (agentSearchCriteria: AgentSearchCriteria) => navigation.setParams({agentSearchCriteria})
  const openProfile = useAgentProfile()
  // While openProfile is undefined, a press does nothing. The callback is memoized because
  // renderItem depends on it.
  const open = useCallback(
    (agent: Agent) => openProfile?.(agent, {originPage: 'AgentSearchResult', leadIntent: EnquiryType.Buy}),
    [openProfile],
  )
  // Keeps its identity until another agent becomes the first verified one or open changes, so
  // other renders of the screen hand the list the same function.
  const renderItem = useCallback(
    ({item, index}: {item: Agent; index: number}) => (
      <AgentRow agent={item} index={index} isFirstVerified={item.agentId === firstVerified} onPress={open} />
    ),
    [firstVerified, open],
  )
  return (
    <View style={styles.page}>
      <PagedRows
        list={list}
        keyOf={({agentId}) => String(agentId)}
        renderItem={renderItem}
        rowHeight={ROW_HEIGHT}
        header={
          category ? (
            <Text role="heading" aria-level={2} typography="label/l" style={styles.category}>
              {category}
            </Text>
          ) : null
        }
        loading={<AgentSkeletons />}
        failed={LoadFailure}
        empty={
          freetext === undefined ? (
            <EmptyPage imageSource={NoResultImage} title={t('find_agent_none_found')} body={t('find_agent_none_here')} />
          ) : (
            <>
              <AgentSearchField
                text={text}
                searched={freetext}
                autoFocus
                onChangeText={setText}
                onSearch={name => search(agentSearches.newFreeTextSearch(name))}
              />
              <AgentCategories
                text={text}
                onSearch={search}
                none={
                  // Nobody has looked for a name that is still being typed.
                  text === freetext ? (
                    <EmptyPage
                      imageSource={NoResultImage}
                      title={t('find_agent_none_found')}
                      body={t('find_agent_empty_result_description')}
                    />
                  ) : null
                }
              />
            </>
          )
        }
      />
    </View>
  )
})

const styles = StyleSheet.create({page: {flex: 1}, category: {paddingHorizontal: 16, paddingVertical: 8}})
