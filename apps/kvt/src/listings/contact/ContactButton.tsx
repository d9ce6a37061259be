import {useState} from 'react'
import {WayButton, type WayButtonProps} from '@/core/enquiry/WayButton'
import {ActionSheetLayout} from '@/core/sheets/ActionSheetLayout'
import {BubbleMessageTextOutline} from '@/design-system/icons/BubbleMessageTextOutline'
import {CallPhoneOutline} from '@/design-system/icons/CallPhoneOutline'
import {WhatsappOutline} from '@/design-system/icons/WhatsappOutline'
import {usePending} from '@kvt/kit/usePending'
import type {Contact} from './Contact'
import {type Reachable, waysToCall, waysToChat} from './phones'
import {t} from './texts'
import {type ContactPlace, useContact} from './useContact'

interface ContactButtonProps extends Omit<WayButtonProps, 'way' | 'text' | 'onPress'>, ContactPlace {
  way: 'call' | 'sms' | 'chat'
  contact: Contact
}

const looks = {
  call: {way: 'call', text: 'call', question: 'select_phone_number', icon: CallPhoneOutline},
  sms: {way: 'sms', text: 'sms', question: 'select_phone_number', icon: BubbleMessageTextOutline},
  chat: {way: 'WhatsApp', text: 'whatsapp', question: 'select_agent', icon: WhatsappOutline},
} as const

/** Calls or writes to whoever can be reached that way, and asks whom where there are several. Nothing where there is nobody. */
export function ContactButton({way, contact, isExpected, isOnRow, form, ...button}: ContactButtonProps) {
  const reach = useContact(contact, {isExpected, isOnRow, form})[way]
  const [pending, press] = usePending<typeof way>()
  const [isOpen, setOpen] = useState<boolean>()
  const {text, question, icon, way: drawn} = looks[way]
  const ways = (way === 'chat' ? waysToChat : waysToCall)(contact.entities)
  if (!ways.length) return null
  const nameOf = ({entity, number}: Reachable) => (contact.entities.length > 1 ? `${entity.name} · ${number}` : number)
  return (
    <>
      <WayButton
        way={drawn}
        text={t(text)}
        loading={pending !== undefined}
        {...button}
        onPress={() => (ways.length > 1 ? setOpen(true) : press(way, () => reach(ways[0])))}
      />
      {isOpen !== undefined && (
        <ActionSheetLayout isVisible={isOpen} title={t(question)} onClosePress={() => setOpen(false)}>
          {ways.map(option => (
            <ActionSheetLayout.ContentAction
              key={`${option.entity.id} ${option.number}`}
              prefixIcon={icon}
              title={nameOf(option)}
              onPress={() => {
                setOpen(false)
                void press(way, () => reach(option))
              }}
            />
          ))}
        </ActionSheetLayout>
      )}
    </>
  )
}
