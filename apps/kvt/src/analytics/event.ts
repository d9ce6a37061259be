import {installationId} from '@/core/config/installationId'
import {segmentClient, shopClient} from './segmentClient'
import {visitorId} from './visitorId'

const prefixed = (prefix: string, facts: object = {}) =>
  Object.fromEntries(Object.entries(facts).map(([key, value]) => [`${prefix}.${key}`, value]))

const everywhere = () => ({zvutid: installationId(), locale: 'en'})

/** Names who uses the app, before anything is told of them. The product counts installations, as all its services do; the shop counts people. */
export function init() {
  segmentClient.userInfo.set(info => ({...info, anonymousId: installationId(), traits: everywhere()}))
  shopClient?.userInfo.set(info => ({...info, anonymousId: visitorId()}))
}

/** Tells the product's own analytics of something that happened; `logEvent` tells the shop's. */
export function event(name: string, {eventData, metaData}: {eventData?: object; metaData?: object}) {
  segmentClient.track(name, {...everywhere(), ...prefixed('eventData', eventData), ...prefixed('metaData', metaData)})
}

/** Tells it what somebody sees; `logScreen` does so where it should know. */
export const screen = (name: string) => segmentClient.screen(name, {name, ...everywhere()})
