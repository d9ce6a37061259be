import {Platform} from 'react-native'
import {defineService} from '../defineService'
import {refererOf} from './refererOf'

/** The maps proxy wants to know which app is calling, and nothing of its user. */
export const {
  clientId: gmapsApiClientId,
  ApiModule: GmapsApiModule,
  InternalApiModule: InternalGmapsApiModule,
} = defineService('maps', () => ({headers: refererOf(Platform.OS), context: {isAnonymous: true}}))
