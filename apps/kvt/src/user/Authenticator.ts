import {apiEnvironment} from '@/core/config/apiEnvironment'
import {HTTPError} from '@/core/network/errors'
import {serviceAddress} from '@/core/network/serviceAddress'
import {transport} from '@/core/network/transport'
import {getUserAgent} from '@/core/network/userAgent'
import type {TokenRecord} from '@kvt/base/Tokens'

interface Pair {
  accessToken: string
  refreshToken: string
  idToken: string
}

const recordOf = ({accessToken, refreshToken, idToken}: Pair): TokenRecord => ({
  auth_at: accessToken,
  auth_rt: refreshToken,
  auth_idt: idToken,
})

/** The sign-in service. What it refuses is an error whose message is JSON with a `code`. */
export class Authenticator {
  emailLogin(email: string, password: string): Promise<TokenRecord> {
    return this.call<Pair>('emailLogin', {email, password}).then(recordOf)
  }

  otpLogin(recipient: string, otpId: string, otp: string): Promise<TokenRecord> {
    return this.call<Pair>('otpLogin', {recipient, otpId, otp}).then(recordOf)
  }

  generateOTP(recipient: string): Promise<{otpId: string}> {
    return this.call('generateOTP', {recipient})
  }

  verifyUserExist(recipient: string): Promise<{id: string; isEmailVerified: boolean}> {
    return this.call('verifyUserExist', {recipient})
  }

  private async call<Answer>(method: string, json: object): Promise<Answer> {
    try {
      const address = `${serviceAddress('auth', apiEnvironment())}/authenticator/${method}`
      return await transport.post(address, {json, headers: getUserAgent('kvt')}).json<Answer>()
    } catch (error) {
      const refusal = error instanceof HTTPError ? (error.data as {error?: string} | undefined)?.error : undefined
      throw refusal ? new Error(refusal) : error
    }
  }
}
