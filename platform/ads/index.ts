import {NativeEventEmitter, NativeModules} from 'react-native'
import type {AdPart, AdServer, NativeAd} from './types'

export type * from './types'

/** Advertisements need an account at an ad server and a native module that asks it. This build has neither. */
interface Modules {
  GoogleAdManager?: Readonly<Record<AdPart, string>> & {
    /** Fails when there is nothing to show. */
    loadMastheadImage(adUnitId: string, templateId: string, targeting: Record<string, string>): Promise<NativeAd>
    performClick(index: number, part: string): void
  }
  /** Tells by the event of that name where a tapped advertisement leads. */
  EventEmitter?: NonNullable<ConstructorParameters<typeof NativeEventEmitter>[0]> & {readonly masthead: string}
}
const {GoogleAdManager: ads, EventEmitter: events} = NativeModules as Modules

let awaited: {remove(): void} | undefined

export const adServer: AdServer = {
  loadMastheadImage: async ({adUnitId, templateId, env, customTarget}) =>
    ads?.loadMastheadImage(adUnitId, templateId, {env, ...customTarget}),
  loadBanner: async () => undefined,
  performClick: async (index, part) =>
    ads &&
    events &&
    new Promise(tell => {
      // Some lead nowhere, and the address of the next one isn't theirs.
      awaited?.remove()
      awaited = new NativeEventEmitter(events).addListener(events.masthead, link => {
        awaited?.remove()
        tell(String(link ?? '').trim() || undefined)
      })
      ads.performClick(index, ads[part])
    }),
}
