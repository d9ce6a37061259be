import type {Linking} from './types'

export type {Linking} from './types'

/** Links to other apps, in place of which a browser has something to show. */
const isHandover = ({protocol, hostname}: URL) => ['whatsapp:', 'tel:', 'mailto:', 'sms:'].includes(protocol) || hostname === 'line.me'
const isWebPage = ({protocol}: URL) => protocol === 'https:' || protocol === 'http:'

/** "?link=" with an address tries out a link into the app. Once it is open the browser's history knows it, also over a reload. */
const initialLink = globalThis.history?.state ? null : new URLSearchParams(globalThis.location?.search).get('link')

export const linking: Linking = {
  getInitialURL: async () => initialLink,
  async canOpenURL(url) {
    const address = new URL(url)
    return isHandover(address) || isWebPage(address)
  },
  async openURL(url) {
    const address = new URL(url)
    if (isHandover(address)) (await import('./showHandover')).showHandover(url)
    else if (isWebPage(address)) window.open(url, '_blank', 'noopener')
    else throw new Error(`Nothing opened a link to "${address.protocol}"`)
  },
  subscribe: () => () => {},
}
