/*
 * Asks the enquiry bot service for the token that goes with an enquiry about one target. The
 * request travels whole as the JSON body, while market and brand are also put in the query.
 */
import {type BuildProfile, buildProfileId, marketOf} from '@/core/config/BuildProfile'
import {inject, injectable} from '@/core/container/injectable'
import {ENQUIRY_TOKEN_TIMEOUT, type EnquiryTokenType} from '@/core/enquiry/enquiryTypes'
import {HttpClient} from '@/core/network/HttpClient'
import {enquiryBotApiClientId} from './enquiryBotService'

export interface EnquiryTokenRequest {
  type: EnquiryTokenType
  targetId: string
  context: {leadIntent: string; leadSourcePlatform: string; leadSourcePage?: string; [preference: string]: unknown}
  /** The marketplace for homes, or the one for commercial property. */
  brand: 'zv' | 'wdx'
}

@injectable('Singleton')
export class EnquiriesTokenApi {
  constructor(
    @inject(enquiryBotApiClientId) private readonly client: HttpClient,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
  ) {}

  getEnquiryToken(request: EnquiryTokenRequest) {
    // The country is the market and not the profile: `kvt` gives `my`.
    const searchParams = {country: marketOf(this.buildProfile), brand: request.brand}
    const options = {searchParams, json: request, timeout: ENQUIRY_TOKEN_TIMEOUT}
    // The token is optional in the answer, so a successful call doesn't guarantee one.
    return this.client.post('v1/enquiries/tokens', options).json<{enquiryAuthorizationToken?: string}>()
  }
}
