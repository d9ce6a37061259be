import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {useBackPress} from '@/core/navigation/useBackPress'
import {usePageTitle} from '@/core/navigation/usePageTitle'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import type {Action} from '@kvt/analytics/vocabulary'
import {textsFrom} from '@kvt/base/texts'
import {MessageDialog} from '@kvt/kit/MessageDialog'
import {PageFoot} from '@kvt/kit/PageFoot'
import {NavBarWithTitle} from '@kvt/navigation/NavBarWithTitle'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {SearchPill} from '@kvt/search/controls/SearchPill'
import {MOST_PICKS, type PickedItem, picksOf, searchFor, withoutPick, withPick} from '@kvt/search/picks'
import type {Search} from '@kvt/search/Search'
import {searchParameters} from '@kvt/search/searchParameters'
import {sendSearchEventsToSegment} from '@kvt/search/sendSearchEventsToSegment'
import {type Opener, sourceOf} from '../tellOfSearch'
import {useShowResults} from '../useShowResults'
import {localities} from './localities'
import {type Choice, type Group, selectorTitles, type SelectorType} from './selectors'
import {trainLines} from './trainLines'

declare module '@kvt/base/routes' {
  interface RouteParams {
    ExploreSelector: Opener & {
      selectorType: SelectorType
      /** What was picked before stays, as far as the list has it. */
      search: Search
      /** The state or the line whose places are in sight. */
      opened?: Group
    }
  }
}

const t = textsFrom({
  reset: 'Reset',
  reset_explore_selector: 'Start again?',
  reset_selection: 'This clears everything you’ve chosen here.',
  cancel: 'Cancel',
  search: 'Search',
  selected_one: `{{count}} of ${MOST_PICKS} chosen`,
  selected_other: `{{count}} of ${MOST_PICKS} chosen`,
})

const selectors = {localitySelector: localities, trainStationSelector: trainLines}

/** Places and stations from lists, for those who would rather choose than type. */
export function ExploreSelectorScreen({route: {params}, navigation}: ScreenProps<'ExploreSelector'>) {
  const styles = useStyles()
  const {selectorType, search, opened} = params
  const {target, hint, List, told} = selectors[selectorType]
  const showResults = useShowResults()
  const [isResetting, setResetting] = useState(false)
  const picks = search.type === target ? picksOf(search) : []

  useEffect(() => logScreen(told.groups, 'search'), [told])

  /** Labels are the names of places here, which no table knows. */
  function tell(action: Action, event_label: string) {
    const source = 'filterSearchStateArea'
    logEvent('search_input', {category: 'searchInteractions', action, source}, {event_label})
  }

  function open({id, title}: Group) {
    tell(told.open, title)
    logScreen(told.openedGroup, 'search')
    navigation.setParams({opened: {id, title}})
  }

  const change = (changed: Search) => navigation.setParams({search: changed})

  function remove({id, title}: {id: string; title: string}) {
    tell(told.unpick, title)
    change(withoutPick(search, id))
  }

  function choiceOf(item: PickedItem, instead: readonly {id: string}[] = []): Choice {
    const isPicked = picks.some(({id}) => id === item.id)
    const isFull = picks.filter(({id}) => !instead.some(other => other.id === id)).length >= MOST_PICKS
    function pick() {
      tell(told.pick, item.title)
      const left = instead.reduce((rest, {id}) => withoutPick(rest, id), search)
      change(withPick(left, item))
    }
    return {isPicked, isDisabled: isFull && !isPicked, onPress: () => (isPicked ? remove(item) : pick())}
  }

  /** To the states or the lines, and from there back to the field, which has all that was chosen. */
  function goBack(isSwipe = false) {
    if (opened && !isSwipe) navigation.setParams({opened: undefined})
    else navigation.popTo('Search', {search}, {merge: true})
    return true
  }
  useBackPress(goBack)
  const title = opened?.title ?? selectorTitles[selectorType]
  usePageTitle(title)

  const source = sourceOf(params)
  const origin = `${source}${told.origin}` as const

  function reset() {
    logEvent('search_input', {category: 'searchInteractions', action: told.reset, source: source === 'homeSearch' ? source : origin})
    change(searchFor(search, {customText: ''}))
  }

  function apply() {
    logEvent('search', {category: 'searchInteractions', action: 'tapOnSearch', source: origin}, searchParameters(search))
    sendSearchEventsToSegment(search, params.isNavigateFromSearchResults ?? false)
    showResults(search)
  }

  return (
    <View style={styles.page}>
      <NavBarWithTitle title={title} onBack={() => goBack()}>
        {!opened && picks.length > 0 && (
          <Button type="tertiary" size="small" onPress={() => setResetting(true)}>
            <Button.Text>{t('reset')}</Button.Text>
          </Button>
        )}
      </NavBarWithTitle>
      {picks.length > 0 && (
        <View style={styles.pills}>
          {picks.map(pick => (
            <SearchPill key={pick.id} title={pick.title} onRemove={() => remove(pick)} />
          ))}
        </View>
      )}
      <List search={search} opened={opened} onOpen={open} choiceOf={choiceOf} />
      <PageFoot>
        <Text role="status" typography="body/xs" style={styles.summary}>
          {picks.length ? t('selected', {count: picks.length}) : hint}
        </Text>
        <Button disabled={!picks.length} onPress={apply}>
          <Button.Text>{t('search')}</Button.Text>
        </Button>
      </PageFoot>
      {isResetting && (
        <MessageDialog
          title={t('reset_explore_selector')}
          message={t('reset_selection')}
          positive={{title: t('reset'), onPress: reset}}
          cancel={t('cancel')}
          onClose={() => setResetting(false)}
        />
      )}
    </View>
  )
}

const useStyles = themedStyles(({color}) => ({
  page: {flex: 1},
  pills: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 6,
    marginHorizontal: 16,
    marginBottom: 8,
    padding: 6,
    borderRadius: 12,
    backgroundColor: color('fill/neutral/primary'),
  },
  summary: {textAlign: 'center'},
}))
