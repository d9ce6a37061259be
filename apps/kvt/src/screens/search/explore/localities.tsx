/*
 * Lets somebody pick whole states or areas within them. States lists the states with the number of
 * picks in each, and once one is opened it hands over to Areas, which loads that state's places.
 * Both get their rows' behaviour from the props of SelectorListProps, and `localities` bundles the
 * list with its hint and event names.
 */
import {useLoad} from '@/core/loading/useLoad'
import {textsFrom} from '@kvt/base/texts'
import {MOST_PICKS, type PickedItem} from '@kvt/search/picks'
import {fetchPlaces} from './fetchPlaces'
import {LoadedList} from './LoadedList'
import {PlaceRow} from './PlaceRow'
import {SelectorPinItem} from './SelectorPinItem'
import type {Group, Selector, SelectorListProps} from './selectors'

const t = textsFrom({
  all_selected_locality_location: 'All of {{locality}}',
  select_state_and_area: `Choose up to ${MOST_PICKS} states or areas`,
})

function States({search, opened, onOpen, choiceOf}: SelectorListProps) {
  const states = useLoad(fetchPlaces)
  // A pick counts if it is the state itself or names the state as its level1. A whole state fits
  // both tests but is counted once; two areas picked in a state give 2.
  const countIn = ({id, title}: PickedItem) =>
    search.suggestion.filter(item => item.id === id || item.multilanguagePlace?.enGB?.level1 === title).length
  // This return must stay below useLoad, since hooks have to run in the same order on every
  // render. The key gives another state a fresh Areas.
  if (opened) return <Areas key={opened.id} state={opened} choiceOf={choiceOf} />
  return (
    <LoadedList load={states}>
      {list =>
        list.map(state => (
          <SelectorPinItem key={state.id} text={state.title} totalSelected={countIn(state)} onPress={() => onOpen(state)} />
        ))
      }
    </LoadedList>
  )
}

/** First the whole state, which is all that some small ones have. */
const fetchAreas = async (state: Group): Promise<PickedItem[]> => [
  {...state, type: 'location', multilanguagePlace: {enGB: {level1: state.title}}},
  ...(await fetchPlaces(state)),
]

/** A whole state takes the place of its areas, and an area that of its state. */
function Areas({state, choiceOf}: {state: Group; choiceOf: SelectorListProps['choiceOf']}) {
  // The loaded list has the whole state first, so `whole` is present even where no areas follow.
  // It shares its id with `state`, which is why an area can name `state` as what it replaces.
  const places = useLoad(fetchAreas, state)
  return (
    <LoadedList load={places}>
      {([whole, ...areas]) => (
        <>
          <PlaceRow title={t('all_selected_locality_location', {locality: state.title})} {...choiceOf(whole, areas)} />
          {areas.map(area => (
            <PlaceRow key={area.id} title={area.title} {...choiceOf(area, [state])} />
          ))}
        </>
      )}
    </LoadedList>
  )
}

/** The states of the country, and the areas of each. */
export const localities: Selector = {
  target: 'place',
  hint: t('select_state_and_area'),
  List: States,
  told: {
    groups: 'PropertyStateList',
    openedGroup: 'PropertyAreaList',
    open: 'pickedState',
    pick: 'pickedArea',
    unpick: 'unpickedArea',
    reset: 'resetState',
    origin: 'StateArea',
  },
}
