import {join} from 'node:path'
import type {Market} from '../../core/market-data/types.ts'
import {agentsOf, unusualListers} from '../data/agents.ts'
import {DEFAULT_COUNT, makeListings, type MarketListings} from '../data/listings.ts'
import type {Agent, Listing} from '../data/types.ts'
import {type UnusualName, unusualHomes} from '../data/unusual.ts'
import {flag, list, oneOf, optional, record, recordWith, wholeNumber} from '../http/checks.ts'
import {PictureStore} from '../pictures/PictureStore.ts'
import {ownerOf, people, signUp} from './accounts.ts'
import {sampleEnquiries} from './sampleEnquiries.ts'
import {Switches} from './Switches.ts'
import {UserRecords} from './UserRecords.ts'

export const markets: Market[] = ['sg', 'my', 'th']

const homeNames = optional(list(oneOf(...(Object.keys(unusualHomes) as UnusualName[]))))

const configurationCheck = recordWith({})

const ingredientsCheck = record({
  /** How many homes each market has. */
  homes: optional(wholeNumber),
  /** Homes whose pages are gone, though searches still find them. */
  gone: homeNames,
  /** What the demo user keeps, in every market. */
  shortlist: homeNames,
  hidden: homeNames,
  /** How many homes the demo user has asked about, in every market. */
  enquiries: optional(wholeNumber),
  /** The demo user has saved a search on the web site, in every market. */
  webSearch: optional(flag),
  /** Remote-configuration values other than the usual ones. */
  configuration: optional(configurationCheck),
})
type Ingredients = Partial<ReturnType<typeof ingredientsCheck>>

/** The web site has words of its own for rooms and features, escapes names, and knows no place by the app's. */
const webSearch = (market: Market) => ({
  market,
  status: 'ACT',
  alertName: 'Condos &amp; apartments',
  createdOn: new Date().toISOString(),
  searchParams: {
    listing_type: 'sale',
    market: 'residential',
    property_type: 'N',
    minbed: 2,
    maxbed: 3,
    minbath: 2,
    with_floorplans: 1,
    freetext: 'pool',
  },
})

/** All that the answers are made from. */
export class World {
  readonly switches = new Switches()
  readonly users: UserRecords
  readonly pictures: PictureStore
  markets!: Record<Market, MarketListings>
  /** What analytics and ads have reported, newest last. */
  events: unknown[] = []
  configuration: Record<string, unknown> = {}
  /** How often it began anew. */
  resets = 0
  private byId = new Map<number, Listing>()
  private gone = new Set<number>()

  /** Users are forgotten with the server when it is `inMemory`. */
  constructor(folder: string, {inMemory, homes, pixels}: {inMemory?: boolean; homes?: number; pixels?: number}) {
    this.users = new UserRecords(inMemory ? ':memory:' : join(folder, 'sandbox.db'))
    this.pictures = new PictureStore(this, join(folder, 'pictures'), pixels)
    this.fill({homes})
    if (this.users.all('account').length === 0) this.enquire(this.settle(), inMemory ? 0 : 45)
  }

  /** A home on offer. */
  listing(id: number): Listing | undefined {
    return this.gone.has(id) ? undefined : this.byId.get(id)
  }

  /** Finds one that is gone as well: its pictures are still around. */
  everListing = (id: number) => this.byId.get(id)

  agent = (id: number): Agent | undefined => {
    return markets.flatMap(market => [...agentsOf(market), ...Object.values(unusualListers(market))]).find(agent => agent.id === id)
  }

  idsOf(names: UnusualName[] = []): {market: Market; id: number}[] {
    return markets.flatMap(market => names.map(name => ({market, id: this.markets[market].named[name]})))
  }

  /** A known state: nobody signed in, all switches normal, and the ingredients asked for. */
  reset(asked: unknown) {
    const ingredients: Ingredients = ingredientsCheck(asked ?? {}, '')
    this.resets++
    this.users.clear()
    this.switches.set({})
    this.events = []
    // Nobody is about to see the homes there were.
    this.pictures.getReady([])
    this.fill(ingredients)
    const owner = this.settle()
    for (const {market, id} of this.idsOf(ingredients.shortlist)) {
      this.users.add('shortlist', owner, {listingId: id, market, savedAt: new Date().toISOString()})
    }
    this.enquire(owner, ingredients.enquiries ?? 0)
    if (ingredients.webSearch) for (const market of markets) this.users.add('savedSearch', owner, webSearch(market))
    for (const {id} of this.idsOf(ingredients.hidden)) {
      this.users.add('hidden', owner, {listingId: id, reasons: [], freeText: '', createdOn: new Date().toISOString()})
    }
  }

  /** To the outbox, where people and journeys read it. */
  readonly deliver = (to: string, subject: string, text: string) => {
    this.users.add('message', to, {to, subject, text, sentAt: new Date().toISOString()})
  }

  /** Remote-configuration values other than the usual ones, for whoever asks from now on. */
  setConfiguration(values: unknown) {
    this.configuration = configurationCheck(values, '')
  }

  setSwitches(settings: unknown) {
    this.switches.set(settings)
    if (!this.switches.settings.expiredToken) return
    for (const session of this.users.all('session')) this.users.change(session, {isExpired: true})
  }

  /** Gives the known people their accounts; the demo user is the first. */
  private settle(): string {
    return people.map(person => ownerOf(signUp(this.users, person)))[0]
  }

  private enquire(owner: string, count: number) {
    for (const market of markets) {
      for (const enquiry of sampleEnquiries(this.markets[market].listings, count)) this.users.add('enquiry', owner, enquiry)
    }
  }

  private fill({homes = DEFAULT_COUNT, gone, configuration = {}}: Ingredients) {
    this.markets = {sg: makeListings('sg', homes), my: makeListings('my', homes), th: makeListings('th', homes)}
    this.byId = new Map(markets.flatMap(market => this.markets[market].listings.map(listing => [listing.id, listing])))
    this.gone = new Set(this.idsOf(gone).map(({id}) => id))
    this.configuration = configuration
  }
}
