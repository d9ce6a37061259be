import {keyValueStore} from '@/platform/key-value'
import {randomUuid} from '@/platform/random'
import {getContentCards} from './getContentCards'
import type {Engagement} from './types'

export type {ContentCard, Engagement} from './types'

const calls: Engagement['calls'] = []
const INSTALL = 'engagement-install'

const told =
  (operation: string) =>
  (...values: string[]) =>
    void calls.push({operation, values})

/** This build has no engagement service: what it would be told stays on the device, where the developer tools list it. */
export const engagement: Engagement = {
  calls,
  async getInstallTrackingId() {
    if (!keyValueStore.contains(INSTALL)) keyValueStore.set(INSTALL, randomUuid())
    return keyValueStore.getString(INSTALL)!
  },
  changeUser: told('changeUser'),
  addAlias: told('addAlias'),
  setEmail: told('setEmail'),
  setAttribute: told('setAttribute'),
  addToAttribute: told('addToAttribute'),
  removeFromAttribute: told('removeFromAttribute'),

  getInitialPushPayload: async () => null,
  getNotificationToken: async () => undefined,
  getContentCards,
  onContentCardsUpdated: () => () => {},
}
