/*
 * Reduces a user's enquiries to one for each listing, sorts them by creation time and turns those
 * of the asked market into answers. Each answer is a function, so its listing is put together only
 * when that is called.
 */
import type {Call} from '../http/answers.ts'
import type {Row} from '../state/UserRecords.ts'
import {consumerListing} from './olderListing.ts'

const wasSent = ({sent}: Row<'enquiry'>) => !(sent as {isSendEnquiryFormStart?: boolean}).isSendEnquiryFormStart

/** The homes that somebody asked about, the last first. A form that was only opened counts where nothing else happened. */
export function enquiriesOf({world, owner, market, answering}: Call) {
  const last = new Map<number, Row<'enquiry'>>()
  for (const enquiry of world.users.all('enquiry', owner)) {
    const before = last.get(enquiry.listingId ?? 0)
    // A later row replaces an earlier one, except that a form only opened never replaces an
    // enquiry that was sent. Sent then opened keeps the first; opened then sent takes the second.
    if (!before || wasSent(enquiry) || !wasSent(before)) last.set(enquiry.listingId ?? 0, enquiry)
  }
  return [...last.values()]
    .toSorted((one, other) => other.createdOn.localeCompare(one.createdOn))
    .flatMap(enquiry => {
      const {listingId = 0, enquiryType, actionFrom, createdOn, contactedOn, isOver} = enquiry
      // Also finds homes no longer on offer, which `world.listing` doesn't; those are answered as
      // INACT.
      const listing = world.everListing(listingId)
      if (listing?.market !== market) return []
      return () => ({
        ...consumerListing(listing, answering),
        statusCode: isOver || !world.listing(listingId) ? 'INACT' : 'ACT',
        enquiry: {
          listingId: listingId % 2 ? String(listingId) : listingId,
          actions: ['ENQUIRE'],
          actionFrom,
          metadata: {enquiryType},
          createdOn,
          updatedOn: createdOn,
          enquiryStatus: contactedOn ? 'CONTACTED' : wasSent(enquiry) ? 'RECEIVED' : 'NOT_SENT',
          enquiryReceivedTime: createdOn,
          agentContactTime: contactedOn,
        },
      })
    })
}
