import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import {mobileBffApiClientId} from './mobileBffService'

export interface RenterProfileAnswer {
  shareProfile: boolean
  renting: {
    budgetMax: number
    budgetMin: number
    furnishingPreference: string
    hasPets: boolean
    leaseTerm: string
    messageFromEnquirer: string
    moveInDate: string
    occupation: string
    /** Whole numbers, possibly as text. */
    occupantAdults: number | string
    occupantChildren: number | string
    tenantType: string
    typeOfPass: string
  }
}

@injectable('Singleton')
export class UserProfileApi {
  constructor(@inject(mobileBffApiClientId) private readonly client: HttpClient) {}

  /** Asked in English whatever the app's language: the answers are stored as codes. */
  profile() {
    return this.client.get('v1/user/profile', {searchParams: {locale: 'en'}}).json<RenterProfileAnswer>()
  }

  updateProfile(shareProfile: boolean) {
    return this.client.patch('v1/user/profile', {json: {shareProfile}}).json<unknown>()
  }
}
