import type {Market} from './types'

interface FutureStations {
  futureLines: string[]
  futureStations: string[]
}

const none: FutureStations = {futureLines: [], futureStations: []}

/** Lines and stations that are being built: a home is not near them yet. */
export const futureStations: Record<Market, FutureStations> = {
  sg: {
    futureLines: ['CR', 'JR', 'JS', 'JW', 'JE'],
    futureStations: [
      'CC30 CC31 CC32 DT36 DT37/TE31 TE30 JE1 JE2 JE3 JE4 JE6 JE7 JS2 JS3 JS4 JS5 JS6 JS7 JS9 JS10 JS11 JS12',
      'JW1 JW2 JW3 JW4 JW5 CP2 CR2 CR3 CR4 CR6 CR7 CR9 CR10 CR12',
    ].flatMap(codes => codes.split(' ')),
  },
  my: none,
  th: none,
}
