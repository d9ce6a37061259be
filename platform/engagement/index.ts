import {getContentCards} from './getContentCards'
import type {Engagement} from './types'

export type {ContentCard, Engagement} from './types'

const calls: Engagement['calls'] = []

/** This build has no engagement service: what it would be told stays on the device, where the developer tools list it. */
export const engagement: Engagement = {
  calls,

  changeUser(userId) {
    calls.push({operation: 'changeUser', values: [userId]})
  },
  addAlias(alias, label) {
    calls.push({operation: 'addAlias', values: [alias, label]})
  },

  getInitialPushPayload: async () => null,
  getContentCards,
  onContentCardsUpdated: () => () => {},
}
