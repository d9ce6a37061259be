/*
 * Composes the opening message from up to three lines: the home in words, its link without the
 * query, and a closing note with the sender. Empty lines are left out. Projects take bedrooms and
 * price from the chosen unit type, other listings from the listing itself.
 */
import {formatUnitPrice} from '@/core/listing/unitTypeWording'
import {unescapeHtml} from '@/core/text/masking'
import {capitalizeEveryWord} from '@/core/text/words'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import type {ListingRecord} from '@zv/listings/ListingRecord'

const TITLE_LENGTH = 22

/**
 * A title of 32 characters becomes its first 22 and three dots, 25 in all; one of exactly 22 stays
 * whole.
 */
const shortened = (title = '') => (title.length > TITLE_LENGTH ? `${title.slice(0, TITLE_LENGTH)}...` : title)

/** What a person's first message to the lister says, until they write their own. */
export function constructMessage(listing: ListingRecord, t: Translation['t'], unitIndex = 0, additionalNote = '', sender = '') {
  const {agent, typeCode = '', localizedTitle, url = '', isDeveloperProject, unitTypes} = listing
  const unitType = isDeveloperProject ? unitTypes?.[unitIndex] : undefined
  const room = isDeveloperProject ? unitType?.bedroom : listing.bedsCount
  const price = unescapeHtml((isDeveloperProject ? formatUnitPrice(unitType, t) : listing.prettyPrice) ?? '')
  const home = {name: agent?.name ?? '', type: capitalizeEveryWord(typeCode.toLowerCase()), title: shortened(localizedTitle), price}
  // A count of zero takes the wording without rooms, as a missing one does.
  const body = room && room > 0 ? t('lead_message_content_with_room', {...home, room}) : t('lead_message_content', home)
  return [body, url.split('?')[0], t('lead_message_end_note', {additionalNote, name: sender}).trim()].filter(Boolean).join('\n')
}
