/*
 * Builds the routes under /sandbox through which a running world is looked at and changed. They
 * all close over the one world passed in, so a change made by one shows in the answers of the
 * others. A route that changes settings answers with the settings as they are afterwards.
 */
import {Hono} from 'hono'
import type {SocialProvider} from '../../platform/social-sign-in/types.ts'
import {serviceNames} from '../state/Switches.ts'
import {markets} from '../state/World.ts'
import type {World} from '../state/World.ts'
import {configurationOf} from './configuration.ts'
import {outboxPage} from './outbox.ts'
import {signInPage} from './signInPage.ts'

const homePages = (world: World) => Object.fromEntries(markets.map(market => [market, world.markets[market].named]))

/** How developers and journeys steer the sandbox. */
export function control(world: World): Hono {
  return new Hono()
    .get('/sandbox/health', c => c.json({ok: true}))
    .get('/sandbox/homes', c => c.json(homePages(world)))
    .post('/sandbox/reset', async c => {
      // Read as text first, because an empty body isn't valid JSON and would throw; it counts as
      // an empty object.
      world.reset(JSON.parse((await c.req.text()) || '{}'))
      // Worked out again after the reset, so the caller gets the homes of the new state.
      return c.json({homes: homePages(world)})
    })
    .get('/sandbox/switches', c => c.json(world.switches.settings))
    .post('/sandbox/switches', async c => {
      world.setSwitches(await c.req.json())
      return c.json(world.switches.settings)
    })
    .post('/sandbox/configuration', async c => {
      world.setConfiguration(await c.req.json())
      return c.json(world.configuration)
    })
    .get('/sandbox/state', c => {
      const {switches, configuration} = world
      // What each market's app receives, with the defaults merged in; `configuration` beside it
      // holds the changes alone.
      const sent = Object.fromEntries(markets.map(market => [market, configurationOf(market, configuration)]))
      return c.json({switches: switches.settings, configuration, sent, services: serviceNames})
    })
    .get('/sandbox/events', c => c.json(world.events))
    .delete('/sandbox/events', c => {
      world.events = []
      return c.json({ok: true})
    })
    .get('/sandbox/outbox', c => c.html(outboxPage(world)))
    .get('/sandbox/sign-in/:provider{facebook|google|apple}', c => c.html(signInPage(c.req.param('provider') as SocialProvider)))
    .get('/sandbox/messages', c => c.json(world.users.all('message')))
    .get('/sandbox/shortlist', c => c.json(world.users.all('shortlist')))
    .get('/sandbox/enquiries', c => c.json({enquiries: world.users.all('enquiry'), tokens: world.users.all('enquiryToken')}))
}
