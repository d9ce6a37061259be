import {useState} from 'react'
import {MarkedText} from '@/design-system/text/MarkedText'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {siteAddress, openSitePage, termsPages} from '@kvt/base/siteAddress'
import {agentParameters} from '../listingParameters'
import type {Contact} from './Contact'
import {t} from './texts'

const actions = {'terms-of-service': 'viewTermsOfService', 'privacy-policy': 'viewPrivacyPolicy'} as const

/** What somebody agrees to who gets in touch. Events tell whose terms were read on a form: `source` is what they call it. */
export function ContactNotice({form}: {form?: Pick<Contact, 'listing' | 'entities'> & {source: Source}}) {
  function open(index: number) {
    const page = termsPages[index]
    if (form) {
      const {listing, entities, source} = form
      const told = {category: 'internal', action: actions[page], source} as const
      const lister = listing ? undefined : agentParameters(entities[0])
      logEvent(listing ? 'navigation' : 'agent_navigation', told, lister, {event_target: siteAddress(page)})
    }
    openSitePage(page)
  }
  return (
    <MarkedText typography="caption/xs" color="text/active/secondary" onLinkPress={open}>
      {t('contact_disclaimer')}
    </MarkedText>
  )
}

/** Says that messages take a way around, and what that means. */
export function ViaNotice() {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <MarkedText typography="caption/xs" color="text/active/secondary" onLinkPress={() => setOpen(!isOpen)}>
        {t('whatsapp_business_lead_capture')}
      </MarkedText>
      {isOpen && (
        <MarkedText typography="caption/xs" color="text/active/secondary" onLinkPress={index => openSitePage(termsPages[index])}>
          {t('whatsapp_business_pic_full_statement')}
        </MarkedText>
      )}
    </>
  )
}
