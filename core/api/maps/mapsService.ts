import {defineService} from '../defineService'

export const {clientId: gmapsApiClientId, ApiModule: GmapsApiModule, InternalApiModule: InternalGmapsApiModule} = defineService('maps')
