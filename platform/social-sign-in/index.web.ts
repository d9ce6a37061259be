/*
 * Signs in through a popup that shows the provider's page, and waits until it posts a proof or is
 * closed. Without an address for that page no provider is offered.
 */
import {buildConfig} from '@/platform/build-config'
import {addressOf} from '@/platform/build-config/addressOf'
import {serviceOrigin} from '@/platform/service-origin'
import type {SocialProof, SocialSignIn} from './types'

export type {SocialProof, SocialProvider, SocialSignIn} from './types'

const CLOSED_CHECK_MS = 300

/** The sandbox plays the providers. Real services need real ones. */
const page =
  addressOf(buildConfig, 'socialSignIn', 'Production') ?? (buildConfig.SERVICE_ADDRESSES ? '' : `${serviceOrigin}/sandbox/sign-in`)

export const socialSignIn: SocialSignIn = {
  providers: page ? ['facebook', 'google', 'apple'] : [],
  // The page knows where it was opened.
  setUpApple: async () => {},

  signIn(provider) {
    const opened = window.open(`${page}/${provider}`, 'sign-in', 'popup,width=420,height=640')
    if (!opened) return Promise.reject(new Error('The browser has kept the page from opening'))
    return new Promise(resolve => {
      // Whichever comes first, message or closing, ends the wait and removes both the timer and
      // the listener.
      const end = (proof?: SocialProof) => {
        clearInterval(timer)
        window.removeEventListener('message', hear)
        opened.close()
        resolve(proof)
      }
      const hear = ({source, origin, data}: MessageEvent<SocialProof | null>) => {
        // Other windows can post messages here too, so window and origin must both fit. A posted
        // null counts as turning back.
        if (source === opened && origin === new URL(page).origin) end(data ?? undefined)
      }
      // The closing of the popup is noticed by looking every 300 ms, and then resolves without a
      // proof.
      const timer = setInterval(() => opened.closed && end(), CLOSED_CHECK_MS)
      window.addEventListener('message', hear)
    })
  },
}
