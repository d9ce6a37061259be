import {firstScreenIsWhole} from '@/core/first-screen/firstScreen'
import {criteriaMembers} from '@zv/criteria/criteriaMembers'
import {MapsRepository} from './maps/MapsRepository'
import {MRTDataService} from './stations/MRTDataService'

/** Where homes can be looked for. The search field needs no more, and waits for no code that reads homes. */
export const placeMembers = criteriaMembers.with({
  // Few searches have to do with stations: the field that begins all of them doesn't wait for the list, nor do the first results.
  mrtDataService: ({appState}) =>
    new MRTDataService({
      appState,
      mrtReferenceSource: firstScreenIsWhole()
        .then(() => import('./stations/mrtLines'))
        .then(({MRT_LINES}) => MRT_LINES),
    }),
  mapsRepository: ({networkService, urlService, appState}) => new MapsRepository({networkService, urlService, appState}),
})
