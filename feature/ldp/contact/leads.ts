import {atom} from 'jotai'
import {lastValueFrom} from 'rxjs'
import {featureFlagAtom} from '@/core/config/featureFlagAtom'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {whatsappChatLink} from '@/core/enquiry/contactLinks'
import {removeUrlQueryParams} from '@/core/enquiry/leadMessage'
import {operatorNumberFor} from '@/core/enquiry/operatorContacts'
import {reporterException} from '@/core/network/reporterException'
import {isExpectedError} from '@/core/use-case/isExpectedError'
import {listingUiAtom, unitTypeAtom} from '../state/listingUi'
import {ownPartsAtom} from '../state/ownParts'
import {listingText} from '../texts/listingText'
import {EnquiryRepository, type ListingEnquiry} from './EnquiryRepository'
import {getLeadMessage} from './getLeadMessage'
import {WhatsappEnquiryFlowUseCase} from './WhatsappEnquiryFlowUseCase'

/** Tells the services of a lead. Whoever gets in touch doesn't wait for it, and isn't stopped when it fails. */
export const consumerEnquiryActionAtom = atom(null, (get, _set, leadType: ListingEnquiry['leadType']) => {
  const {id: listingId, agentId, listingTypeCode} = get(listingUiAtom).listing
  const isEnquiryV2Enabled = Boolean(get(featureFlagAtom).isNewEnquiryFlowEnabled)
  const enquiries = get(getRootContainerAtom).get(EnquiryRepository)
  const tell = async () => {
    await get(ownPartsAtom)?.callerKnown()
    await enquiries.createEnquiry({leadType, listingId, agentId, listingTypeCode, isEnquiryV2Enabled})
  }
  tell().catch(error => {
    if (!isExpectedError(error)) reporterException(error, {listingId, leadType})
  })
})

/** It may take a moment to find out where a chat goes. */
export const chatStateAtom = atom<'idle' | 'starting' | 'failed'>('idle')

interface Chat {
  link: string
  /** By which the operator knows what it is about. */
  refToken?: string
}

/** The chat about this home; nothing when it can't be had now, and null when it is no longer wanted. */
export const whatsappEnquiryFlowActionAtom = atom(null, async (get, set): Promise<Chat | null | undefined> => {
  const {listing, link, isDeveloperProject} = get(listingUiAtom)
  const flow = get(getRootContainerAtom).get(WhatsappEnquiryFlowUseCase)
  set(chatStateAtom, 'starting')
  const result = await lastValueFrom(flow.invoke(listing, isDeveloperProject ? 'Project Listing Detail' : 'Listing Detail'))
  // Whoever has closed the sheet meanwhile has changed their mind.
  if (get(chatStateAtom) !== 'starting') return null
  set(chatStateAtom, result.status === 'failure' ? 'failed' : 'idle')
  if (result.status === 'failure') return undefined
  const {token, sharedProfile} = result.data
  if (!token) {
    const {agentName, isRent} = listing
    const own = get(ownPartsAtom)?.chatMessage({agentName, isRent, link})
    const text = own ?? getLeadMessage({listing, unitType: get(unitTypeAtom), sharedProfile})
    return {link: whatsappChatLink({phoneNo: listing.agentMobile, text})}
  }
  const text = listingText('enquiry_2_listing_message', {name: listing.localizedTitle, token, url: removeUrlQueryParams(link)}).trim()
  return {link: whatsappChatLink({phoneNo: operatorNumberFor(listing), text}), refToken: token}
})
