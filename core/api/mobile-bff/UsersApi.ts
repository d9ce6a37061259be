import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import {mobileBffApiClientId} from './mobileBffService'

export interface UserAnswer {
  umstId: string
  userId: string
  userApiId: string
  brand: string
  country: string
  countryCode: string
  region: string
  email: string
  firstName: string
  lastName: string
  fullName: string
  mobile: string
  mobileCountry: string
  status: string
  roles: string[]
}

@injectable('Singleton')
export class UsersApi {
  constructor(@inject(mobileBffApiClientId) private readonly client: HttpClient) {}

  me() {
    return this.client.get('users/me').json<UserAnswer>()
  }
}
