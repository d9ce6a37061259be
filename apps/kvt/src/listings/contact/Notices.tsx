import {useState} from 'react'
import {MarkedText} from '@/design-system/text/MarkedText'
import {buildConfig} from '@/platform/build-config'
import {linking} from '@/platform/linking'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {t} from './texts'

const pages = [
  {path: '/terms-of-service', action: 'viewTermsOfService'},
  {path: '/privacy-policy', action: 'viewPrivacyPolicy'},
] as const

const openPage = (index: number) => void linking.openURL(buildConfig.WEB_URL + pages[index].path).catch(() => {})

/** What somebody agrees to who gets in touch. Events tell of forms whose terms were read: `source` is one. */
export function ContactNotice({source}: {source?: Source}) {
  function open(index: number) {
    const {path, action} = pages[index]
    if (source) {
      logEvent('navigation', {category: 'internal', action, label: source, source}, {event_target: buildConfig.WEB_URL + path})
    }
    openPage(index)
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
        <MarkedText typography="caption/xs" color="text/active/secondary" onLinkPress={openPage}>
          {t('whatsapp_business_pic_full_statement')}
        </MarkedText>
      )}
    </>
  )
}
