import {useEffect, useState, type ReactNode} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {Load} from '@/core/loading/Load'
import {Loaded} from '@/core/loading/Loaded'
import {Waiting} from '@/core/loading/Waiting'
import {useBackPress} from '@/core/navigation/useBackPress'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import type {Action} from '@kvt/analytics/vocabulary'
import {ROUTES} from '@kvt/base/routes'
import {textsFrom} from '@kvt/base/texts'
import {LoadFailure} from '@kvt/kit/LoadFailure'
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
import {fetchLines, type Line} from './fetchLines'
import {fetchPlaces} from './fetchPlaces'
import {PlaceRow, StationRow} from './ListItem'
import {SelectorPinItem} from './SelectorPinItem'

export type SelectorType = 'localitySelector' | 'trainStationSelector'

declare module '@kvt/base/routes' {
  interface RouteParams {
    ExploreSelector: Opener & {
      selectorType: SelectorType
      /** What was picked before stays, as far as the list has it. */
      search: Search
      /** The state or the line whose places are in sight. */
      opened?: {id: string; title: string}
    }
  }
}

const t = textsFrom({
  localitySelector: 'States and areas',
  trainStationSelector: 'Train lines',
  all_selected_locality_location: 'All of {{locality}}',
  reset: 'Reset',
  reset_explore_selector: 'Start again?',
  reset_selection: 'This takes away all that you’ve chosen here.',
  cancel: 'Cancel',
  search: 'Search',
  select_state_and_area: `Choose up to ${MOST_PICKS} states or areas`,
  select_train_station: `Choose up to ${MOST_PICKS} stations`,
  selected_one: `{{count}} of ${MOST_PICKS} chosen`,
  selected_other: `{{count}} of ${MOST_PICKS} chosen`,
})

const statesLoad = () => new Load(() => fetchPlaces())
const linesLoad = () => new Load(fetchLines)

/** Places and stations from lists, for those who would rather choose than type. */
export function ExploreSelectorScreen({route: {params}, navigation}: ScreenProps<'ExploreSelector'>) {
  const {selectorType, search, opened} = params
  const isTrain = selectorType === 'trainStationSelector'
  const showResults = useShowResults()
  const [isResetting, setResetting] = useState(false)
  const [states] = useState(statesLoad)
  const [lines] = useState(linesLoad)
  const picks = (search.type === 'poi') === isTrain ? picksOf(search) : []

  useEffect(() => {
    void (isTrain ? lines : states).start()
  }, [isTrain, lines, states])
  const openedId = opened?.id
  useEffect(() => {
    if (openedId) logScreen(isTrain ? 'propertyTrainStation' : 'PropertyAreaList', 'search')
    else logScreen(isTrain ? 'propertyTrainline' : 'PropertyStateList', 'search')
  }, [isTrain, openedId])

  /** Labels are the names of places here, which no table knows. */
  function tell(action: Action, event_label: string) {
    const source = 'filterSearchStateArea'
    logEvent('search_input', {category: 'searchInteractions', action, source}, {event_label})
  }

  function open({id, title}: {id: string; title: string}) {
    tell(isTrain ? 'pickedTrainline' : 'pickedState', title)
    navigation.setParams({opened: {id, title}})
  }

  const change = (changed: Search) => navigation.setParams({search: changed})

  /** A whole state takes the place of its areas, and an area that of its state. */
  function choiceOf(item: PickedItem, instead: readonly {id: string}[] = []) {
    const isPicked = picks.some(({id}) => id === item.id)
    const left = instead.reduce((rest, {id}) => withoutPick(rest, id), search)
    const isFull = picks.filter(({id}) => !instead.some(other => other.id === id)).length >= MOST_PICKS
    return {
      isPicked,
      isDisabled: isFull && !isPicked,
      onPress() {
        if (isTrain) tell(isPicked ? 'unpickedTrainStation' : 'pickedTrainStation', item.title)
        else tell(isPicked ? 'unpickedArea' : 'pickedArea', item.title)
        change(isPicked ? withoutPick(search, item.id) : withPick(left, item))
      },
    }
  }

  function remove({id, title}: {id: string; title: string}) {
    tell(isTrain ? 'unpickedTrainStation' : 'unpickedArea', title)
    change(withoutPick(search, id))
  }

  /** To the states or the lines, and from there back to the field, which has all that was chosen. */
  function goBack() {
    if (opened) navigation.setParams({opened: undefined})
    else navigation.popTo(ROUTES.Search, {search}, {merge: true})
    return true
  }
  useBackPress(goBack)

  const origin = `${sourceOf(params)}${isTrain ? 'trainLineStation' : 'stateArea'}`
  const told = {category: 'searchInteractions', source: sourceOf(params)} as const

  function reset() {
    logEvent('search_input', {...told, action: isTrain ? 'resetTrainline' : 'resetState'}, {event_label: origin, event_source: origin})
    change(searchFor(search, {customText: ''}))
  }

  function apply() {
    logEvent('search', {...told, action: 'tapOnSearch'}, {...searchParameters(search), event_label: origin, event_source: origin})
    sendSearchEventsToSegment(search, params.isNavigateFromSearchResults ?? false)
    showResults(search)
  }

  const countIn = (places: readonly {id: string}[]) => picks.filter(({id}) => places.some(place => place.id === id)).length
  const countInState = ({id, title}: PickedItem) =>
    search.suggestion.filter(item => item.id === id || item.multilanguagePlace?.enGB?.level1 === title).length

  const stateList = (
    <Loaded load={states} {...stages}>
      {list =>
        list.map(state => (
          <SelectorPinItem key={state.id} text={state.title} totalSelected={countInState(state)} onPress={() => open(state)} />
        ))
      }
    </Loaded>
  )
  const areaList = (state: {id: string; title: string}) => (
    <Areas key={state.id} state={state}>
      {list => {
        const whole = {...state, type: 'location', multilanguagePlace: {enGB: {level1: state.title}}}
        return (
          <>
            <PlaceRow title={t('all_selected_locality_location', {locality: state.title})} {...choiceOf(whole, list)} />
            {list.map(area => (
              <PlaceRow key={area.id} title={area.title} {...choiceOf(area, [state])} />
            ))}
          </>
        )
      }}
    </Areas>
  )
  const lineList = (list: readonly Line[]) =>
    list.map(line => (
      <SelectorPinItem
        key={line.id}
        text={line.title}
        indicatorColor={line.color}
        totalSelected={countIn(line.stations)}
        onPress={() => open(line)}
      />
    ))
  const stationList = ({stations}: Line) =>
    stations.map(station => {
      const {id, type, title, subtitle} = station
      return <StationRow key={id} station={station} {...choiceOf({id, type, title, subtitle})} />
    })

  return (
    <View style={styles.page}>
      <NavBarWithTitle title={opened?.title ?? t(selectorType)} onBack={goBack}>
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
      <ScrollView key={openedId} style={styles.list} contentContainerStyle={styles.content}>
        {isTrain ? (
          <Loaded load={lines} {...stages}>
            {list => {
              const line = list.find(({id}) => id === openedId)
              return line ? stationList(line) : lineList(list)
            }}
          </Loaded>
        ) : opened ? (
          areaList(opened)
        ) : (
          stateList
        )}
      </ScrollView>
      <PageFoot>
        <Text role="status" typography="body/xs" style={styles.summary}>
          {picks.length ? t('selected', {count: picks.length}) : t(isTrain ? 'select_train_station' : 'select_state_and_area')}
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

/** They are asked for once their state opens: a failure leaves the others as they are. */
function Areas({state, children}: {state: {id: string; title: string}; children: (areas: PickedItem[]) => ReactNode}) {
  const [areas] = useState(() => new Load(() => fetchPlaces(state)))
  useEffect(() => void areas.start(), [areas])
  return (
    <Loaded load={areas} {...stages}>
      {children}
    </Loaded>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  pills: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 6,
    marginHorizontal: 16,
    marginBottom: 8,
    padding: 6,
    borderRadius: 12,
    backgroundColor: '#EFF1F5',
  },
  list: {flex: 1},
  content: {paddingBottom: 16},
  summary: {textAlign: 'center'},
})

const stages = {loading: <Waiting />, failed: LoadFailure, empty: null}
