import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import {authApiClientId} from './authService'

@injectable('Singleton')
export class JwtApi {
  constructor(@inject(authApiClientId) readonly client: HttpClient) {}

  /** Sends the fields in the order given. The caller reads the answer as JSON. */
  login(fields: Record<string, string>) {
    return this.client.post('v1/jwt/login', {
      headers: {'Content-Type': 'application/x-www-form-urlencoded'},
      body: new URLSearchParams(fields).toString(),
    })
  }
}
