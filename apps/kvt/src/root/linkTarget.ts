import {buildConfig} from '@/platform/build-config'
import type {KelmoraPage} from '@/platform/build-config/siteLinks'
import {linkPrefixes} from '@kvt/base/appLinks'
import {newSearch} from '@kvt/search/Search'

export interface Target {
  screen: string
  params?: object
}

const decoded = (text = '') => {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/** Some links of the app's own kind carry a search of the web site: "vedidazev://app/kelmora.example/sale". */
const site = new URL(buildConfig.WEB_URL).host.replace(/^www\./, '')

/** What the pages that `siteLinks` names open, with their ids. One that only this table or that list has doesn't compile. */
const targets: Record<KelmoraPage, (...ids: string[]) => Target> = {
  'great-property-deals': () => ({screen: 'GreatDeals'}),
  'property/*': id => ({screen: 'PropertyDetails', params: {id}}),
  'new-property/*': id => ({screen: 'ProjectProfile', params: {id}}),
  'user/confirmation': () => ({screen: 'Confirmation', params: {}}),
  'user/confirmation/*': token => ({screen: 'Confirmation', params: {token}}),
  // A letter's link may say what it is about: "user/reset-password/confirmation/TOKEN".
  'user/*/confirmation': section => ({screen: 'Confirmation', params: {section}}),
  'user/*/confirmation/*': (section, token) => ({screen: 'Confirmation', params: {section, token}}),
}

/** What a link of ours opens; nothing for any other. Of what comes with it only ids count: whoever made it may have added anything. */
export function linkTarget(link: string): Target | undefined {
  const prefix = linkPrefixes.find(start => link.startsWith(`${start}/`))
  if (!prefix) return undefined
  const [path, query = ''] = link.slice(prefix.length + 1).split(/[?#]/)
  const words = path.split('/').filter(Boolean).map(decoded)
  if (words[0] === site) return searchOf(words[1], query)
  for (const [page, open] of Object.entries(targets)) {
    const names = page.split('/')
    // A longer path is another page of the site.
    if (names.length === words.length && names.every((name, index) => name === '*' || name === words[index]))
      return open(...words.filter((_, index) => names[index] === '*'))
  }
  return undefined
}

/** A developer's homes, or without one all that is for sale or for rent. What the developer is called the service says. */
function searchOf(channel: string, query: string): Target {
  const developerId = new URLSearchParams(query).getAll('developerId').at(-1)
  const developer = developerId ? {developerId, organisationId: developerId, title: ''} : null
  const search = newSearch(channel === 'sale' ? 'buy' : 'rent', developer ? {type: 'developer', developer} : {})
  return {screen: 'SearchResults', params: {search}}
}
