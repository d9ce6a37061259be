/*
 * Builds the first message about a listing from up to three parts joined by line breaks: the body,
 * the address without its query, and a closing note. Empty parts are dropped, so no blank lines
 * remain.
 */
import {hasPrice, leadMessageParams, removeUrlQueryParams} from '@/core/enquiry/leadMessage'
import {formatUnitPrice} from '@/core/listing/unitTypeWording'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import type {ListingRecord} from '@zv/listings/ListingRecord'

/** What a person's first message to the lister says, until they write their own. */
export function constructMessage(listing: ListingRecord, t: Translation['t'], unitIndex = 0, additionalNote = '', sender = '') {
  const {agent, typeCode, localizedTitle: title, url, isDeveloperProject, unitTypes} = listing
  // A project takes bedrooms and price from the chosen unit type; an index without one leaves both
  // to the fallbacks below.
  const unitType = isDeveloperProject ? unitTypes?.[unitIndex] : undefined
  const room = isDeveloperProject ? unitType?.bedroom : listing.bedsCount
  const price = isDeveloperProject ? formatUnitPrice(unitType, t) : listing.prettyPrice
  const home = {...leadMessageParams({agentName: agent?.name, typeCode, title, price, isOffice: isDeveloperProject}, t), room}
  // Zero or unknown bedrooms take the wording without a room.
  const key = room && room > 0 ? 'lead_message_content_with_room' : 'lead_message_content'
  const body = t(hasPrice(price) ? key : `${key}_unpriced`, home)
  return [body, removeUrlQueryParams(url), t('lead_message_end_note', {additionalNote, name: sender}).trim()].filter(Boolean).join('\n')
}
