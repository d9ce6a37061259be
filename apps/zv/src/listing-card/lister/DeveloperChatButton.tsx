import {LeadType} from '@/core/constants/enquiry'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {ContactOrigin} from '@zv/home-actions/contact/contactSheet'
import {useLeadAction} from '@zv/home-actions/contact/useLeadAction'
import {hasProjectChat} from '@zv/home-actions/contact/waysToContact'
import {SquareButton} from '@zv/kit/controls/buttons/SquareButton'
import {CONSUMER_ICONS} from '@zv/kit/icons/font/Icon'
import type {ListingRecord} from '@zv/listings/ListingRecord'

interface DeveloperChatButtonProps extends ContactOrigin {
  listing: ListingRecord
}

/** The short way to a chat about a project, where it is switched on. */
export function DeveloperChatButton(props: DeveloperChatButtonProps) {
  return hasProjectChat(props.listing, useStore().appState) ? <Chat {...props} /> : null
}

function Chat(contact: DeveloperChatButtonProps) {
  const {t} = useLocale()
  const {contactBy} = useLeadAction({onLeave() {}, onChatFailed() {}})
  return (
    <SquareButton
      aria-label={t('chat_on_whatsapp')}
      icon={CONSUMER_ICONS.WhatsApp}
      theme="GREY"
      onPress={() => contactBy(LeadType.WhatsApp2, contact)}
    />
  )
}
