import type {Market} from '../../core/market-data/types.ts'
import type {Answers} from '../http/answers.ts'
import {text} from '../http/checks.ts'

/** This is only what differs from the app's own defaults. */
const everywhere = {newSRPCardsEnabled: true, agentProfileV2Enabled: true}

const configuration: Record<Market, Record<string, unknown>> = {sg: {promotionalServicesEnabled: true}, my: {}, th: {}}

const experiments: Record<Market, Record<string, string>> = {
  sg: {sg_app_room_rentals_new: 'control', srp_fdl_slot_1: 'Control'},
  my: {},
  th: {},
}

/** Remote configuration as an app receives it. */
export const configurationOf = (market: Market, changed: Record<string, unknown>) => ({...everywhere, ...configuration[market], ...changed})

export const configurationService: Answers = {
  'GET /remote-config': call => {
    call.query({})
    return configurationOf(call.market, call.world.configuration)
  },
  'GET /experiments': call => {
    call.query({userID: text, country: text, platform: text})
    return experiments[call.market]
  },
}
