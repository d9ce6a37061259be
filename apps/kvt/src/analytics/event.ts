import {installationId} from '@/core/config/installationId'
import {segmentClient} from './segmentClient'

const prefixed = (prefix: string, facts: object = {}) =>
  Object.fromEntries(Object.entries(facts).map(([key, value]) => [`${prefix}.${key}`, value]))

/** Tells the product's own analytics of something that happened; `logEvent` tells the shop's. */
export function event(name: string, {eventData, metaData}: {eventData?: object; metaData?: object}) {
  segmentClient.track(name, {
    zvutid: installationId(),
    locale: 'en',
    ...prefixed('eventData', eventData),
    ...prefixed('metaData', metaData),
  })
}
