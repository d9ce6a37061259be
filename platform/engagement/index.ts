import {getContentCards} from './getContentCards'
import type {Engagement} from './types'

export type {ContentCard, Engagement} from './types'

const calls: Engagement['calls'] = []

const told =
  (operation: string) =>
  (...values: string[]) =>
    void calls.push({operation, values})

/** This build has no engagement service: what it would be told stays on the device, where the developer tools list it. */
export const engagement: Engagement = {
  calls,
  changeUser: told('changeUser'),
  addAlias: told('addAlias'),
  setEmail: told('setEmail'),
  setAttribute: told('setAttribute'),
  addToAttribute: told('addToAttribute'),
  removeFromAttribute: told('removeFromAttribute'),

  getInitialPushPayload: async () => null,
  getContentCards,
  onContentCardsUpdated: () => () => {},
}
