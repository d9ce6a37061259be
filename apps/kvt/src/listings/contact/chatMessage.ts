import {resolvePriceType} from '../listingFacts'
import type {Contact, Entity} from './Contact'
import {t} from './texts'

const aboutHomes = {
  sale: 'whatsapp_sale_message',
  rent: 'whatsapp_rent_message',
  new: 'whatsapp_new_launch_message',
} as const

/** How a chat begins. */
export function chatMessage({listing}: Contact, {name}: Pick<Entity, 'name'>): string {
  if (!listing) return t('whatsapp_agent_developer_message', {lister: name ?? ''})
  return t(aboutHomes[resolvePriceType(listing)], {name: name ?? '', shareLink: listing.shareLink ?? ''})
}
