/*
 * Puts one Hono app together that answers for many services out of a single World, which holds the
 * state they share. The app is built in a fixed order: the world and its settings, the middleware,
 * the control routes, the services of the table, and at the end the browser build if a folder is
 * given. What no route answers and what a handler throws both end as JSON with an "error" text.
 * The caller gets the app back and has to serve it.
 */
import {join} from 'node:path'
import {Hono} from 'hono'
import {cors} from 'hono/cors'
import {browserBuild} from './browser-build/browserBuild.ts'
import {graphqlService} from './graphql/graphqlService.ts'
import {type Answers, answer, Refusal} from './http/answers.ts'
import {BadRequest} from './http/checks.ts'
import {compressed} from './http/compression.ts'
import {tiles} from './map/tiles.ts'
import {pictures} from './pictures/pictures.ts'
import {agentNotifications} from './services/agentNotifications.ts'
import {alerts} from './services/alerts.ts'
import {auth} from './services/auth.ts'
import {authenticator} from './services/authenticator.ts'
import {autoComplete} from './services/autoComplete.ts'
import {configurationService} from './services/configuration.ts'
import {control} from './services/control.ts'
import {agentPerformance, listingFeedback, listingHide} from './services/feedback.ts'
import {finance} from './services/finance.ts'
import {ads, engagement, marketing} from './services/homePage.ts'
import {listings} from './services/listings.ts'
import {maps} from './services/maps.ts'
import {marketplaceBff} from './services/marketplaceBff.ts'
import {media} from './services/media.ts'
import {mobileBff} from './services/mobileBff.ts'
import {analytics, developerMarketplace, enquiryBot, ipGeolocation, premiumSearch} from './services/others.ts'
import {savedSearch} from './services/savedSearch.ts'
import {sitePages} from './services/sitePages.ts'
import type {ServiceName} from './state/Switches.ts'
import {World} from './state/World.ts'

/**
 * Routes are mounted in this order. A name can stand twice: alerts share 'listings', the
 * authenticator shares 'auth' and the tiles share 'pictures', so what goes by service name can't
 * tell the two of such a pair apart.
 */
const services: [ServiceName, Answers][] = [
  ['mobileBff', mobileBff],
  ['marketplaceBff', marketplaceBff],
  ['listings', listings],
  ['listings', alerts],
  ['autoComplete', autoComplete],
  ['auth', auth],
  ['auth', authenticator],
  ['savedSearch', savedSearch],
  ['agentNotifications', agentNotifications],
  ['listingFeedback', listingFeedback],
  ['listingHide', listingHide],
  ['agentPerformance', agentPerformance],
  ['finance', finance],
  ['graphql', graphqlService],
  ['maps', maps],
  ['enquiryBot', enquiryBot],
  ['ads', ads],
  ['engagement', engagement],
  ['marketing', marketing],
  ['developerMarketplace', developerMarketplace],
  ['ipGeolocation', ipGeolocation],
  ['premiumSearch', premiumSearch],
  ['media', media],
  ['analytics', analytics],
  ['configuration', configurationService],
  ['pages', sitePages],
  ['pictures', pictures],
  ['pictures', tiles],
]

export interface SandboxOptions {
  /** Folder of the exported browser build, served beside the answers. */
  dist?: string
  /** Where compressed files, pictures and the users' database are kept. */
  cacheFolder?: string
  /** Forget what users did when the process ends. */
  inMemory?: boolean
  /** How many homes each market has until the first reset. */
  homes?: number
  /** How many pixels a picture has at most for one of the page's. Fewer are drawn in less time. */
  pixels?: number
  /** Each answer takes up to so many milliseconds longer, some hardly, others all of them. */
  late?: number
}

export async function createSandbox({dist, cacheFolder = '.cache', inMemory, homes, pixels, late}: SandboxOptions = {}): Promise<Hono> {
  const world = new World(cacheFolder, {inMemory, homes, pixels})
  world.switches.late = late ?? 0
  const app = new Hono()
  // Hono runs middleware only for routes added after it, so this has to stay above them. Scripts
  // of a page from another origin can't read "etag" or "cf-ray" unless they are exposed.
  app.use(cors({origin: '*', exposeHeaders: ['etag', 'cf-ray']}), compressed)
  app.route('/', control(world))
  for (const [service, answers] of services) app.route('/', answer(world, service, answers))
  // Comes after the services, so that a path both could answer goes to the service.
  if (dist) app.route('/', await browserBuild(dist, join(cacheFolder, 'code')))
  app.notFound(c => c.json({error: `The sandbox has no answer for ${c.req.method} ${c.req.path}`}, 404))
  app.onError((error, c) => {
    // Both kinds are expected and tell the caller what was wrong, with 400 or the status the
    // refusal carries. Anything else is logged and becomes a 500.
    if (error instanceof BadRequest) return c.json({error: error.message}, 400)
    if (error instanceof Refusal) return c.json({error: error.message}, error.status)
    console.error(error)
    return c.json({error: String(error)}, 500)
  })
  return app
}
