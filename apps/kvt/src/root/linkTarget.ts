import {buildConfig} from '@/platform/build-config'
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

/** What a link of ours opens; nothing for any other. Of what comes with it only ids count: whoever made it may have added anything. */
export function linkTarget(link: string): Target | undefined {
  const prefix = linkPrefixes.find(start => link.startsWith(`${start}/`))
  if (!prefix) return undefined
  const [path, query = ''] = link.slice(prefix.length + 1).split(/[?#]/)
  const words = path.split('/').filter(Boolean).map(decoded)
  const [place, id, ...more] = words
  if (place === site) return searchOf(id, query)
  // A longer path is another page of the site.
  if (place === 'property' && words.length === 2) return {screen: 'PropertyDetails', params: {id}}
  if (place === 'new-property' && words.length === 2) return {screen: 'ProjectProfile', params: {id}}
  if (place === 'great-property-deals' && words.length === 1) return {screen: 'GreatDeals'}
  // A letter's link may say what it is about: "user/reset-password/confirmation/TOKEN".
  if (place === 'user' && id === 'confirmation' && words.length < 4) return {screen: 'Confirmation', params: {token: more[0]}}
  if (place === 'user' && more[0] === 'confirmation' && words.length < 5)
    return {screen: 'Confirmation', params: {section: id, token: more[1]}}
  return undefined
}

/** A developer's homes, or without one all that is for sale or for rent. What the developer is called the service says. */
function searchOf(channel: string, query: string): Target {
  const developerId = new URLSearchParams(query).getAll('developerId').at(-1)
  const developer = developerId ? {developerId, organisationId: developerId, title: ''} : null
  const search = newSearch(channel === 'sale' ? 'buy' : 'rent', developer ? {type: 'developer', developer} : {})
  return {screen: 'SearchResults', params: {search}}
}
