import type {PriceType} from '../Listing'
import {resolvePriceType} from '../listingFacts'
import type {Contact} from './Contact'
import type {Reachable} from './phones'
import {t} from './texts'

const aboutHomes = {
  sale: 'whatsapp_sale_message',
  rent: 'whatsapp_rent_message',
  new: 'whatsapp_new_launch_message',
} as const

export const aboutHome = (type: PriceType, name: string, shareLink: string) => t(aboutHomes[type], {name, shareLink})

/** How a chat begins. Whoever passes messages on has to read there whom one is for. */
export function chatMessage({listing}: Contact, {entity, isVia}: Reachable): string {
  const {id, name} = entity
  const shareLink = listing?.shareLink ?? ''
  if (isVia) return t(listing ? 'whatsapp_via_listing_message' : 'whatsapp_via_message', {lister: name ?? '', id, shareLink})
  if (!listing) return t('whatsapp_agent_developer_message', {lister: name ?? ''})
  return aboutHome(resolvePriceType(listing), name ?? '', shareLink)
}
