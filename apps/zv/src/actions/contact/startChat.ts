/*
 * Turns a number or LINE id into a link, opens it and resolves to whether that worked. Calls and
 * LINE chats show a toast on failure.
 */
import {callLink, lineChatLink, whatsappChatLink} from '@/core/enquiry/contactLinks'
import {openContact} from '@/core/enquiry/openContact'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import {Toast} from '@zv/kit/overlays/toast/Toast'

// Each tells whether somebody could be reached. A tablet may have nothing to call with.

export async function initiatePhoneCall(number: string, t: Translation['t']): Promise<boolean> {
  const link = callLink(number)
  const isOpened = link !== '' && (await openContact(link))
  // The toast names the number, so it can be dialled on another device.
  if (!isOpened) Toast.show({props: {message: t('call_failed', {number})}})
  return isOpened
}

export async function initiateLineChat(lineId: string, t: Translation['t']): Promise<boolean> {
  const isOpened = await openContact(lineChatLink(lineId))
  if (!isOpened) Toast.show({props: {message: t('enquiry_token_error_toast')}})
  return isOpened
}

/**
 * Shows no toast, so the caller has to tell of a failure. Without a number nothing is opened.
 */
export const initiateWhatsappChat = async (number?: string, text?: string): Promise<boolean> =>
  Boolean(number) && openContact(whatsappChatLink({phoneNo: number, text}))
