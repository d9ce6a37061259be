/*
 * Turns an agent's transaction history into titled, counted items for display, and adds up the
 * deals. The key tables tie the fields of the history to their texts, and their order sets the
 * order of items and captions. Counts pass through Number before they are tested or added.
 */
import type {ClientCount, PropertyKind, TransactionHistory, TransactionKind} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {type AgentTextKey, agentText} from '../../texts/agentText'

type Names<Key extends string> = readonly {key: Key; labelKey: AgentTextKey}[]

/**
 * Shared by the mapping, the total and TransactionScreen, so a kind added here turns up in all
 * three.
 */
export const transactionTypeKeys: Names<TransactionKind> = [
  {key: 'newSale', labelKey: 'transaction_type_new_sale'},
  {key: 'resale', labelKey: 'transaction_type_resale'},
  {key: 'roomRental', labelKey: 'transaction_type_room_rentals'},
  {key: 'wholeRental', labelKey: 'transaction_type_whole_rentals'},
]
const propertyKeys: Names<PropertyKind> = [
  {key: 'condo', labelKey: 'property_type_condo_plural'},
  {key: 'hdb', labelKey: 'property_type_hdb_plural'},
  {key: 'landed', labelKey: 'property_type_landed_plural'},
]
/**
 * These fields hold the count itself, whereas a kind of deal holds an object with a count and its
 * properties.
 */
const clientTypeKeys: Names<ClientCount> = [
  {key: 'sellerCount', labelKey: 'client_type_seller'},
  {key: 'buyerCount', labelKey: 'client_type_buyer'},
  {key: 'landLordCount', labelKey: 'client_type_landlord'},
  {key: 'tenantCount', labelKey: 'client_type_tenant'},
]

interface TransactionItem {
  title: string
  count: number
  /** How many of each kind of property. */
  caption?: string
  /** It is known where. */
  hasPlaces?: boolean
}

export interface TransactionGroup {
  id: 'transactionType' | 'clientType'
  title: string
  items: TransactionItem[]
}

/** The agent's deals, once by their kind and once by whom they were made for. Kinds without any are left out. */
export function mapTransactionHistoryToProps(history?: TransactionHistory | null): TransactionGroup[] {
  if (!history) return []
  const {transactionType = {}, clientType = {}} = history
  const byType = transactionTypeKeys.flatMap(({key, labelKey}) => {
    const deals = transactionType[key]
    // Number gives NaN for a missing count, which is as falsy as zero, so both cases drop the
    // kind.
    if (!Number(deals?.count)) return []
    // With 3 condos, no HDB flats and 2 landed homes the caption has two parts, 'name (3) • name
    // (2)'. Without any counts it is an empty string.
    const caption = propertyKeys
      .flatMap(property => {
        const count = Number(deals?.[property.key]?.count ?? 0)
        return count ? `${agentText(property.labelKey)} (${count})` : []
      })
      .join(' • ')
    // One property with at least one place is enough.
    const hasPlaces = propertyKeys.some(property => deals?.[property.key]?.locations?.length)
    return {title: agentText(labelKey), count: Number(deals?.count), caption, hasPlaces}
  })
  const byClient = clientTypeKeys.flatMap(({key, labelKey}) =>
    Number(clientType[key]) ? {title: agentText(labelKey), count: Number(clientType[key])} : [],
  )
  // Both groups are returned even when one has no items, so both chips remain.
  return [
    {id: 'transactionType', title: agentText('filter_transaction_type'), items: byType},
    {id: 'clientType', title: agentText('filter_client_type'), items: byClient},
  ]
}

/**
 * With 2 new sales and 5 resales the sum is 7. Kinds without a count add zero, and an undefined
 * history gives 0.
 */
export const countTransactions = ({transactionType = {}}: TransactionHistory = {}) =>
  transactionTypeKeys.reduce((sum, {key}) => sum + Number(transactionType[key]?.count ?? 0), 0)
