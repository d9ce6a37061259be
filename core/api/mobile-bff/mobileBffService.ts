import {defineService} from '../defineService'

export const {
  clientId: mobileBffApiClientId,
  ApiModule: MobileBffApiModule,
  InternalApiModule: InternalMobileBffApiModule,
} = defineService('mobileBff')
