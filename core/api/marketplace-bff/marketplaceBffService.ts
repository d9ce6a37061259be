import {defineService} from '../defineService'

export const {
  clientId: marketplaceBffApiClientId,
  ApiModule: MarketplaceBffApiModule,
  InternalApiModule: InternalMarketplaceBffApiModule,
} = defineService('marketplaceBff')
