import type {Market} from '../../core/market-data/types.ts'
import type {Answers, Call} from '../http/answers.ts'
import {number, optional, record, text} from '../http/checks.ts'

/** This is only what differs from the app's own defaults. */
const everywhere = {newSRPCardsEnabled: true, agentProfileV2Enabled: true}

const configuration: Record<Market, Record<string, unknown>> = {
  sg: {promotionalServicesEnabled: true, projectLocationInsightEnabled: true},
  my: {},
  th: {},
}

const experiments: Record<Market, Record<string, string>> = {
  sg: {sg_app_room_rentals_new: 'control', srp_fdl_slot_1: 'Control'},
  my: {},
  th: {},
}

/** Remote configuration as an app receives it. */
export const configurationOf = (market: Market, changed: Record<string, unknown>) => ({...everywhere, ...configuration[market], ...changed})

/** The oldest builds of the second app that may still be used. */
const oldestBuilds = ({context: {req}, world, sentQuery}: Call) => {
  // Phones add the time once more, under a name of their own.
  record({timestamp: number, _: optional(number)})(sentQuery, '')
  const build = Number(world.configuration.oldestBuild ?? 1)
  const etag = `"${build}"`
  if (req.header('if-none-match') === etag) return new Response(null, {status: 304, headers: {etag}})
  // Whoever writes the file doesn't mind quotes.
  return Response.json({android: String(build), ios: build, web: build}, {headers: {etag}})
}

export const configurationService: Answers = {
  'GET /mobile/forceupdate/consumer/malaysia.json': oldestBuilds,
  'GET /mobile/forceupdate/consumer/malaysia-internal.json': oldestBuilds,

  'GET /remote-config': call => {
    call.query({})
    return configurationOf(call.market, call.world.configuration)
  },
  'GET /experiments': call => {
    call.query({userID: text, country: text, platform: text})
    return experiments[call.market]
  },
}
