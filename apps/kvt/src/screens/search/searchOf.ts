import {searchFor} from '@kvt/search/picks'
import type {Search} from '@kvt/search/Search'
import type {SuggestionItem} from './fetchSuggestions'

/** Single homes in such buildings go by the building, all others by its name. */
const highRises = ['Flat', 'Apartment', 'Condominium', 'Serviced Residence']

/** The search that a suggestion is by itself. Places and stations are picked beside each other, and projects have a page. */
export function searchOf(item: SuggestionItem, search: Search): Search | undefined {
  const {id, type, title, label, organisationId, multilanguagePlace} = item
  const name = multilanguagePlace?.enGB?.level50
  if (name && !highRises.includes(label ?? ''))
    return searchFor(search, {customText: name.replaceAll(/[^\w\s\\]/g, '').replaceAll(/\s+/g, ' ')})
  if (type === 'property') return searchFor(search, {type: 'place', place: [{placeId: id, title}], suggestion: [item]})
  if (type === 'developer')
    return searchFor(search, {type: 'developer', developer: {developerId: id, organisationId, title}, suggestion: [item]})
  return undefined
}
