import {Platform} from 'react-native'
import type {VersionCheck} from './types'

/** The App Store tells it in its catalogue, by the number in the page's address. */
async function inAppStore(page: string, country: string): Promise<string | undefined> {
  const [, id] = /\/id(\d+)/.exec(page) ?? []
  if (!id) return undefined
  const answer = await fetch(`https://itunes.apple.com/lookup?id=${id}&country=${country}`)
  const {results}: {results: {version?: string}[]} = await answer.json()
  return results[0]?.version
}

/** Google Play tells it only to readers of its page. */
async function inGooglePlay(page: string): Promise<string | undefined> {
  if (!/[?&]id=\w+\./.test(page)) return undefined
  const answer = await fetch(page)
  return /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(await answer.text())?.[1]
}

export const checkVersionService: VersionCheck = {
  async checkVersion({version, iosStoreURL, androidStoreURL, country}) {
    const offered = await (Platform.OS === 'ios' ? inAppStore(iosStoreURL, country) : inGooglePlay(androidStoreURL))
    if (!offered) return {}
    return {result: new Intl.Collator('en', {numeric: true}).compare(offered, version) > 0 ? 'new' : 'same'}
  },
}
