import {analyticsSink} from '@/platform/analytics-sink'
import {screen} from './event'
import {shopClient} from './segmentClient'
import {
  type Action,
  type Category,
  type EventName,
  type Label,
  type Method,
  type ScreenName,
  screenName,
  type Source,
  spoken,
  type Target,
} from './vocabulary'

interface Told {
  category: Category
  action: Action | Source
  source: Source
  /** Where it says more than the source. */
  label?: Label | Source
  /** The action, where nothing else is told. */
  target?: Target
  method?: Method
  content?: 'Agent' | 'Developer' | 'Listing' | 'Article'
}

/** Facts of a listing, a search and the like, in the service's own names; later ones win. */
type Facts = object | undefined

const worded = (word: Source | Action | Label) => spoken[word as Source] ?? word

/** Screens that the product's own analytics counts, too. */
const countedTwice: readonly ScreenName[] = [
  'property',
  'project',
  'mortgage',
  'propertySearchResult',
  'propertyOrbix',
  'transactionCountry',
  'transactionArea',
  'transactionDistrict',
  'transactionTownship',
  'transactionBuilding',
  'transactionAll',
]

/** What isn't known goes nowhere, however deep it stands. */
const known = (facts: object): object => JSON.parse(JSON.stringify(facts, (_, value: unknown) => value ?? undefined))

function tell(name: string, facts: object) {
  analyticsSink.log(name, facts)
  shopClient?.track(name, facts)
}

/** Tells the analytics service what somebody did. It never fails, and nobody waits for it. */
export function logEvent(name: EventName, {category, action, source, label = source, target, method, content}: Told, ...facts: Facts[]) {
  const told = {
    event_category: category,
    event_action: worded(action),
    event_label: worded(label),
    event_source: worded(source),
    event_target: target ?? worded(action),
    content_type: content === 'Developer' ? 'Agent' : content,
    method,
  }
  tell(name, known(Object.assign(told, ...facts)))
}

/** Tells it what somebody sees. */
export function logScreen(name: ScreenName, source: Source | '' = '', ...facts: Facts[]) {
  if (countedTwice.includes(name)) screen(screenName[name])
  const told = {screen_name: screenName[name], screen_class: screenName[name], event_source: source && worded(source)}
  tell('screen_view', known(Object.assign(told, ...facts)))
}
