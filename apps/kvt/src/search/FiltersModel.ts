import {filterOptions, ROOM} from './filterOptions'

export type Channel = 'buy' | 'rent'

/** What of a search to buy: everything, homes of owners, new projects or auctions. */
export type MicroChannelCombination = 'combined' | 'subsale' | 'new' | 'auction'

/** An end that is open is null. */
export interface Range<Value> {
  min?: Value | null
  max?: Value | null
}

/** What is asked of the homes. It never changes: whoever wants another one makes it. */
export interface FiltersModel {
  channel: Channel
  /** Null for rent. */
  microChannelCombination: MicroChannelCombination | null
  /** One option or one of its sub-types. */
  propertyTypes: string | null
  priceRange: Range<number>
  builtupSizeRange: Range<number>
  landSizeRange: Range<number>
  /** Counts are texts: `ROOM` stands for a single room. */
  bedroomRange: Range<string>
  bathroomRange: Range<string>
  carParkRange: Range<string>
  furnishing: string | null
  floorZone: string | null
  transactedIncluded: boolean | null
  tenure: string | null
  roomType: string | null
}

export const defaultFilters = (channel: Channel): FiltersModel => ({
  channel,
  microChannelCombination: channel === 'buy' ? filterOptions.channel[0].id : null,
  propertyTypes: filterOptions.propertyType[0].id,
  priceRange: {},
  builtupSizeRange: {},
  landSizeRange: {},
  bedroomRange: {},
  bathroomRange: {},
  carParkRange: {},
  furnishing: null,
  floorZone: null,
  transactedIncluded: null,
  tenure: null,
  roomType: null,
})

export const isRoomSearch = ({channel, bedroomRange}: FiltersModel) => channel === 'rent' && bedroomRange.min === ROOM

/** The filters with a choice more. */
export const withChoice = (filters: FiltersModel, choice: Partial<FiltersModel>): FiltersModel => ({
  ...filters,
  // Another number of bedrooms says nothing of the kind of room.
  ...(choice.bedroomRange && {roomType: null}),
  // New homes are never sold ones, and their filters don't offer it.
  ...(choice.microChannelCombination === 'new' && {transactedIncluded: null}),
  ...choice,
})

/** What kind of offer is left, to be named where the results are: no button there tells it. */
export function offerOf({channel, microChannelCombination: kind}: FiltersModel) {
  return channel === 'buy' && kind && kind !== 'combined' ? kind : channel
}
