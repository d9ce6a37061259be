/*
 * Shows one sheet for whichever contact is handed to `present` through the ref. `open` stores the
 * contact and shows the sheet, and `ContactWays` draws its buttons from both the contact and the
 * chat state. That state belongs to `useLeadAction`, whose callbacks can hide the sheet, show it
 * again or open it for a contact.
 */
import {type ReactNode, useImperativeHandle, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {EnquiryType} from '@/core/enquiry/enquiryTypes'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {VandraBottomModalWrapper} from '@zv/kit/overlays/bottom-sheet/VandraBottomModalWrapper'
import type {Contact, ContactSheetRef} from './contactSheet'
import {ContactWays} from './ContactWays'
import {useLeadAction} from './useLeadAction'

interface ContactAgentBottomSheetProps {
  ref: ContactSheetRef
  /** Stands above the ways. */
  children?: ReactNode
  /** What somebody chooses there. */
  leadIntent?: EnquiryType
}

/** The ways to reach the lister of a card, or an agent. A screen has one sheet for all its cards. */
export function ContactAgentBottomSheet({ref, children, leadIntent}: ContactAgentBottomSheetProps) {
  const {t} = useLocale()
  // It stays while the sheet slides away.
  const [contact, setContact] = useState<Contact>()
  const [isVisible, setVisible] = useState(false)
  const {chat, contactBy} = useLeadAction({onLeave: () => setVisible(false), onChatFailed: open, onCall: () => setVisible(true)})

  // Leaves `chat` alone, so that a failure which opened the sheet is still there for `ContactWays`
  // to show. `present` resets it first, lest a new contact inherit the failure of the last one.
  function open(next: Contact) {
    setContact(next)
    setVisible(true)
  }
  function close() {
    chat.reset()
    setVisible(false)
  }
  useImperativeHandle(ref, () => ({
    present(next) {
      chat.reset()
      open(next)
    },
  }))

  const {listing, agent} = contact ?? {}
  // A `leadIntent` from the props replaces the contact's own in a copy, so the state keeps what
  // was presented.
  return (
    <VandraBottomModalWrapper isVisible={isVisible} title={t('contact_agent')} onClosePress={close}>
      {contact ? (
        <View style={styles.content}>
          <View>
            <Text typography="label/m">{listing ? listing.agent?.name : agent?.agentName}</Text>
            {listing ? (
              <Text typography="body/xs" color="text/active/secondary">
                {listing.localizedTitle}
              </Text>
            ) : null}
          </View>
          {children}
          <ContactWays contact={leadIntent ? {...contact, leadIntent} : contact} chat={chat} contactBy={contactBy} onLeave={close} />
        </View>
      ) : null}
    </VandraBottomModalWrapper>
  )
}

const styles = StyleSheet.create({content: {gap: 12}})
