import type {ComponentType} from 'react'
import type {Action, ScreenName} from '@kvt/analytics/vocabulary'
import type {PickedItem} from '@kvt/search/picks'
import type {Search} from '@kvt/search/Search'

export const selectorTitles = {localitySelector: 'States and areas', trainStationSelector: 'Train lines'} as const
export type SelectorType = keyof typeof selectorTitles

/** A state or a line, which opens to show what can be picked there. */
export interface Group {
  id: string
  title: string
}

/** A place or station, as its row offers it. */
export interface Choice {
  isPicked: boolean
  isDisabled: boolean
  onPress: () => void
}

export interface SelectorListProps {
  search: Search
  opened?: Group
  onOpen: (group: Group) => void
  /** Those `instead` of which it stands make room for it. */
  choiceOf: (item: PickedItem, instead?: readonly {id: string}[]) => Choice
}

/** All in which the ways to choose from a list differ. */
export interface Selector {
  /** What it adds to a search. */
  target: 'place' | 'poi'
  /** Stands where nothing is picked. */
  hint: string
  List: ComponentType<SelectorListProps>
  /** How events call what happens there. */
  told: {
    groups: ScreenName
    openedGroup: ScreenName
    open: Action
    pick: Action
    unpick: Action
    reset: Action
    /** Follows where somebody came from. */
    origin: 'StateArea' | 'trainLineStation'
  }
}
