import {useNavigation} from '@react-navigation/native'
import {useEffect, useState} from 'react'
import {isLoginOver} from '@/core/account/endedLogin'
import type {RenterProfile} from '@/core/account/isRenterProfileEmpty'
import {AnalyticEnquiryOrigins, AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {operatorSettings} from '@/core/config/operatorSettings'
import {LeadType} from '@/core/enquiry/enquiryTypes'
import {Load} from '@/core/loading/Load'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import {ROUTES} from '@zv/base/routes/routes'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {mapListingAgentToAgent} from '@zv/listings/agents/mapListingAgentToAgent'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {constructDeveloperMessage} from './constructDeveloperMessage'
import {contactMembers} from './contactMembers'
import type {Contact} from './contactSheet'
import {initiateLineChat, initiatePhoneCall, initiateWhatsappChat} from './startChat'
import {useLeadGating} from './useLeadGating'
import {OFFICE, type Way} from './waysToContact'

interface Handlers {
  /** The app is left, or another page opens: sheets close here. */
  onLeave: () => void
  onChatFailed: (contact: Contact) => void
  /** Brings the sheet back to who had to log in first. */
  onCall?: () => void
  /** Unless told otherwise, whoever has to sign in first is told that all is set. */
  showLeadSuccessScreen?: boolean
}

/** Reaches the lister of a home in the way that somebody chose, once they are signed in. `chat` tells of a chat that is being started. */
export function useLeadAction({onLeave, onChatFailed, onCall, showLeadSuccessScreen}: Handlers) {
  const {t} = useLocale()
  const {appState, authModel, enquiryService} = useStore(contactMembers)
  const {trackLead, trackClickEmailEnquiry} = useAnalytics()
  const navigation = useNavigation<AppNavigation>()
  const pass = useLeadGating({onLeave, showLeadSuccessScreen})
  const [chat] = useState(
    () => new Load((query: Contact & {t: Translation['t']}, control) => enquiryService.initiateWhatsAppEnquiryFlow(query, control)),
  )
  // Nothing opens for who has gone elsewhere meanwhile.
  useEffect(() => () => chat.reset(), [chat])

  function act(way: Way, contact: Contact) {
    const {listing, agent = listing?.agent && mapListingAgentToAgent(listing.agent), ...origin} = contact
    const page = {...origin, currentPage: origin.currentPage ?? AnalyticOrigin.ListingSearch, listing}
    const leadType = way === OFFICE ? LeadType.Call : way
    // Asked before a call or another app takes the screen. A chat asks by itself, for its message.
    const told = way === LeadType.WhatsApp ? undefined : enquiryService.profileToShare(listing)
    const track = async (started: {refToken?: string; renterProfile?: RenterProfile} = {}) => {
      const renterProfile = started.renterProfile ?? (await told)
      const isShared = Boolean(renterProfile)
      trackLead({
        ...page,
        agent: listing ? undefined : agent,
        leadType,
        refToken: started.refToken,
        renterProfile,
        shouldIncludeRenterProfile: isShared,
        shareProfile: isShared || undefined,
      })
    }

    async function call(number: string) {
      // Who gets no answer may want to write: the sheet stays, unless it lay over why there was no call.
      onCall?.()
      if (await initiatePhoneCall(number, t)) void track()
      else onLeave()
    }

    const ways: Record<Way, () => unknown> = {
      async [LeadType.WhatsApp]() {
        await chat.start({...contact, currentPage: page.currentPage, t})
        if (chat.failure) return isLoginOver() ? false : onChatFailed(contact)
        if (chat.result.status !== 'success') return
        const {token: refToken, renterProfile} = chat.result.data
        void track({refToken, renterProfile})
        onLeave()
      },
      async [LeadType.WhatsApp2]() {
        const operator = operatorSettings.developerWhatsappNumbers[appState.country]
        onLeave()
        if (await initiateWhatsappChat(operator, constructDeveloperMessage(listing!, authModel.umstIds, t))) void track()
        else Toast.show({props: {message: t('enquiry_token_error_toast')}})
      },
      async [LeadType.Line]() {
        onLeave()
        if (await initiateLineChat(agent!.lineId!, t)) void track()
      },
      [LeadType.Call]: () => call(agent!.phoneNumber!),
      [OFFICE]: () => call(agent!.officeNumber!),
      [LeadType.ContactForm]() {
        onLeave()
        const click = {...page, agent: listing ? undefined : agent}
        const isOnProfile = !listing && page.location === 'Middle Card'
        // Among somebody's enquiries neither a sheet nor a profile was open. The older lead flow counts a press on a profile as a lead alone.
        if (isOnProfile ? !appState.isLegacyLeadFlowSupported : page.currentPage !== AnalyticOrigin.MyEnquiry) {
          trackClickEmailEnquiry(
            isOnProfile
              ? {...click, location: AnalyticEnquiryOrigins.AgentProfile, pagePosition: 'Bottom Card'}
              : {...click, location: AnalyticEnquiryOrigins.BottomWidget, pagePosition: 'Sticky Card'},
          )
        }
        void track()
        navigation.push(ROUTES.ENQUIRY_STACK, {...page, agent})
      },
    }
    return ways[way]()
  }

  return {
    chat,
    contactBy: (way: Way, contact: Contact) =>
      pass({listing: contact.listing, leadType: way === OFFICE ? LeadType.Call : way, action: () => act(way, contact)}),
  }
}
