import {newSearch, type Search, type Suggestion} from './Search'

/** Places or stations that are searched together. */
export const MOST_PICKS = 5

export interface Pick {
  id: string
  title: string
}

/** The same wishes for another target. */
export const searchFor = ({filters, sortOrder}: Search, target: Partial<Search>): Search =>
  newSearch(filters.channel, {...target, filters, sortOrder})

/** A building is searched by itself, as words are. */
const isBuilding = ({type, suggestion}: Search) => type === 'place' && suggestion[0]?.type === 'property'

/** The places or stations that were picked from a list. */
export function picksOf(search: Search): Pick[] {
  const {type, place, poi} = search
  if (type === 'poi') return poi.map(({poiId: id, title}) => ({id, title}))
  if (type !== 'place' || isBuilding(search)) return []
  return place.map(({placeId: id, title}) => ({id, title: title ?? ''}))
}

/** What of a search stands in the field as words. */
export function wordsOf(search: Search): string {
  const {type, customText, place, developer, global} = search
  if (type === 'customText') return customText ?? ''
  return (isBuilding(search) ? place[0].title : (developer ?? global)?.title) ?? ''
}

export interface PickedItem extends Suggestion {
  id: string
  type: string
  title: string
}

/** Places join places and stations join stations; whatever else was searched for makes room. */
export function withPick(search: Search, item: PickedItem): Search {
  const isStation = item.type === 'transportationStation'
  const type = isStation ? 'poi' : 'place'
  const picks = search.type === type ? picksOf(search) : []
  const all = [...picks, item]
  return searchFor(search, {
    type,
    ...(isStation
      ? {poi: all.map(({id: poiId, title}) => ({poiId, title}))}
      : {place: all.map(({id: placeId, title}) => ({placeId, title}))}),
    suggestion: [...(picks.length ? search.suggestion : []), item],
  })
}

export function withoutPick(search: Search, id: string): Search {
  const left = {
    ...search,
    place: search.place.filter(({placeId}) => placeId !== id),
    poi: search.poi.filter(({poiId}) => poiId !== id),
    suggestion: search.suggestion.filter(item => item.id !== id),
  }
  return picksOf(left).length ? left : searchFor(search, {customText: ''})
}
