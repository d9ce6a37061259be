import type {AnyListing} from '@/core/listing/ListingFacts'
import {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import {newRecord, valuesFrom, type Builder} from '@/core/storage/records/StoredRecord'
import {rowOfFacts} from './rowOfFacts'

/** What the opener, mostly a result's card, knows of a listing: an id at least. */
export type ListingCard = Partial<AnyListing> & {id: number | string}

const emptyRow = Object.fromEntries(Object.entries(ListingEntity.scheme.columns).map(([column, {empty}]) => [column, empty]))

/** A row that stands in no table, empty but for what the builder sets. */
export const looseRow = (id: string, builder: Builder<ListingEntity>): ListingEntity =>
  newRecord(ListingEntity, {...emptyRow, id, ...valuesFrom(ListingEntity, emptyRow, builder)})

/** What a card knows, in the form of the row that the answer will bring, so that the page draws both alike. */
export const rowOfCard = (card?: ListingCard): ListingEntity | undefined =>
  card?.localizedTitle ? looseRow(String(card.id), row => row.assign(rowOfFacts(card))) : undefined
