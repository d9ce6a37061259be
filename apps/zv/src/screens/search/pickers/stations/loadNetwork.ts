import type {Market, StationLine} from '@/core/market-data/types'
import {fontWithin} from '@/platform/fonts'
import {PLAN_FONT} from './planStyle'

/** What `npm run networks` draws of a market's lines. */
interface NetworkPlan {
  width: number
  height: number
  /** By the code of the line. With a star it is still being built, without a code people walk. */
  lines: Record<string, string>
  /** By the id that listings know: how far from the left and the top, and the side of the name. */
  stations: Record<string, number[]>
}

export interface Network {
  plan: NetworkPlan
  stationLines: StationLine[]
  /** Styles with the font of the names. */
  font: string
}

const files: Record<Market, () => Promise<[{default: NetworkPlan}, Pick<Network, 'stationLines'>]>> = {
  sg: () => Promise.all([import('@/core/market-data/networks/sg.json'), import('@/core/market-data/stations/sg')]),
  my: () => Promise.all([import('@/core/market-data/networks/my.json'), import('@/core/market-data/stations/my')]),
  th: () => Promise.all([import('@/core/market-data/networks/th.json'), import('@/core/market-data/stations/th')]),
}

export async function loadNetwork(market: Market): Promise<Network> {
  const [[{default: plan}, {stationLines}], font] = await Promise.all([files[market](), fontWithin(PLAN_FONT)])
  return {plan, stationLines, font}
}
