/*
 * Offers a WhatsApp chat about a project as an icon button, once hasProjectChat allows it for the
 * listing and the app's state. A press hands all the props, listing and origin together, to
 * contactBy.
 */
import {LeadType} from '@/core/enquiry/enquiryTypes'
import {RoundButton} from '@/design-system/button/RoundButton'
import {WhatsappOutline} from '@/design-system/icons/WhatsappOutline'
import type {ContactOrigin} from '@zv/actions/contact/contactSheet'
import {useLeadAction} from '@zv/actions/contact/useLeadAction'
import {hasProjectChat} from '@zv/actions/contact/waysToContact'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {ListingRecord} from '@zv/listings/ListingRecord'

interface DeveloperChatButtonProps extends ContactOrigin {
  listing: ListingRecord
}

/** The short way to a chat about a project, where it is switched on. */
export function DeveloperChatButton(props: DeveloperChatButtonProps) {
  return hasProjectChat(props.listing, useStore().appState) ? <Chat {...props} /> : null
}

/**
 * Kept apart so that the lead hook runs only when the button shows; a hook can't be called
 * conditionally inside one component.
 */
function Chat(contact: DeveloperChatButtonProps) {
  const {t} = useLocale()
  const {contactBy} = useLeadAction({onLeave() {}, onChatFailed() {}})
  return (
    <RoundButton type="secondary" aria-label={t('chat_on_whatsapp')} onPress={() => contactBy(LeadType.WhatsApp2, contact)}>
      <WhatsappOutline />
    </RoundButton>
  )
}
