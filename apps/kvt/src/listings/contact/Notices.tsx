import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronDownSmallOutline} from '@/design-system/icons/ChevronDownSmallOutline'
import {ChevronTopSmallOutline} from '@/design-system/icons/ChevronTopSmallOutline'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {MarkedText} from '@/design-system/text/MarkedText'
import {Text} from '@/design-system/text/Text'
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
      <PlatformPressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
        <Text typography="caption/xs" color="text/active/secondary">
          {t('whatsapp_business_lead_capture')}{' '}
          <Text typography="caption/xs" color="text/active/quaternary" underline>
            {t('whatsapp_business_pic_statement')}
          </Text>
          <View style={styles.arrow}>
            <Icon icon={isOpen ? ChevronTopSmallOutline : ChevronDownSmallOutline} color="text/active/quaternary" width={16} height={16} />
          </View>
        </Text>
      </PlatformPressable>
      {isOpen && (
        <MarkedText typography="caption/xs" color="text/active/secondary" onLinkPress={index => openSitePage(termsPages[index])}>
          {t('whatsapp_business_pic_full_statement')}
        </MarkedText>
      )}
    </>
  )
}

// It would stand on the line, not in its middle.
const styles = StyleSheet.create({arrow: {transform: [{translateY: 4}]}})
