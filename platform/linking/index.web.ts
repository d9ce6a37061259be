import type {Linking} from './types'

export type {Linking} from './types'

const handedOver = ['tel:', 'mailto:', 'sms:']

/** A page can't start another app: chats open on the messenger's own site. */
function addressOf(url: string): string | undefined {
  const {protocol, searchParams} = new URL(url)
  if (protocol === 'whatsapp:') {
    const text = searchParams.get('text')
    return `https://wa.me/${searchParams.get('phone') ?? ''}${text ? `?text=${encodeURIComponent(text)}` : ''}`
  }
  return protocol === 'https:' || protocol === 'http:' ? url : undefined
}

export const linking: Linking = {
  /** "?link=" with an address tries out a link into the app. */
  getInitialURL: async () => new URLSearchParams(globalThis.location?.search).get('link'),
  canOpenURL: async url => handedOver.includes(new URL(url).protocol) || addressOf(url) !== undefined,
  async openURL(url) {
    if (handedOver.includes(new URL(url).protocol)) {
      globalThis.location.href = url
      return
    }
    const address = addressOf(url)
    if (!address) throw new Error(`Nothing opened a link to "${url.split(':')[0]}"`)
    window.open(address, '_blank', 'noopener')
  },
  subscribe: () => () => {},
}
