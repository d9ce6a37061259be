import {appLanguage} from '@/platform/app-language'
import {buildConfig} from '@/platform/build-config'
import {serviceOrigin} from '@/platform/service-origin'
import type {AdServer, Banner, NativeAd} from './types'

export type * from './types'

const market = () => ({region: buildConfig.COUNTRY, locale: appLanguage.current})

async function ask<Answer>(path: string, query: Record<string, string>, body?: object): Promise<Answer> {
  const request = body && {method: 'POST', headers: {'content-type': 'application/json'}, body: JSON.stringify(body)}
  const answer = await fetch(`${serviceOrigin}/ads/${path}?${new URLSearchParams(query)}`, request)
  if (!answer.ok) throw new Error(`The ad server answered ${answer.status}`)
  return answer.json()
}

/** The sandbox has samples. */
export const adServer: AdServer = {
  async loadMastheadImage({customTarget, ...request}) {
    const ad = await ask<Partial<NativeAd>>('masthead', {...market(), ...request, ...customTarget})
    return ad.index === undefined ? undefined : {...ad, index: ad.index}
  },
  async loadBanner({adUnitId, env, width, height}) {
    const banner = await ask<Partial<Banner>>('banner', {...market(), adUnitId, env, size: `${width}x${height}`})
    return banner.picture && banner.link ? {picture: banner.picture, link: banner.link} : undefined
  },
  async performClick(index, part) {
    return (await ask<{link?: string}>('masthead/clicks', market(), {index, part})).link
  },
}
