import {login} from '@/core/account/login'
import type {TokenRecord} from '@kvt/base/Tokens'
import {askSignInService} from './askSignInService'
import {codeOf} from './codeOf'
import {signInSetup} from './signInSetup'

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
  private readonly verified = new Set<string>()

  emailLogin(email: string, password: string): Promise<TokenRecord> {
    return this.call<Pair>('emailLogin', {email, password}).then(recordOf)
  }

  async otpLogin(recipient: string, otpId: string, otp: string): Promise<TokenRecord> {
    const pair = await this.call<Pair>('otpLogin', {recipient, otpId, otp})
    // Only its owner could read the code.
    this.verified.add(recipient)
    return recordOf(pair)
  }

  generateOTP(recipient: string): Promise<{otpId: string}> {
    return this.call('generateOTP', {recipient})
  }

  /** Whether a code is the one that was sent. Nobody is signed in by it. */
  verifyOTP(otpId: string, otp: string) {
    return this.call<object>('verifyOTP', {otpId, otp})
  }

  verifyUserExist(recipient: string): Promise<{id: string; isEmailVerified: boolean}> {
    return this.call('verifyUserExist', {recipient})
  }

  /** Whether the service knows an address to be its owner's. What it has said yes to stays so, also without a connection. */
  async isEmailVerified(email: string): Promise<boolean> {
    if (!this.verified.has(email) && (await this.verifyUserExist(email)).isEmailVerified) this.verified.add(email)
    return this.verified.has(email)
  }

  /** Who has this address; nobody, where it is new here. */
  async findAccount(recipient: string): Promise<{id: string; isEmailVerified: boolean} | undefined> {
    try {
      return await this.verifyUserExist(recipient)
    } catch (error) {
      if (codeOf(error) === 'ERR_USER_NOT_FOUND') return undefined
      throw error
    }
  }

  /** With what a provider gave somebody to prove who they are. */
  socialLogin(token: string, provider: 'APPLE' | 'GOOGLE' | 'FACEBOOK'): Promise<TokenRecord> {
    return this.call<Pair>('socialLogin', {token, provider}).then(recordOf)
  }

  /** Sends a letter whose link confirms the address. */
  signUp(email: string, password: string) {
    return this.call<object>('signUp', {email, password})
  }

  verifyEmail(token: string) {
    return this.call<object>('verifyEmail', {token})
  }

  /** Sends a letter whose link leads to a new password. */
  resetPassword(email: string) {
    return this.call<object>('resetPassword', {email})
  }

  verifyResetPasswordToken(token: string) {
    return this.call<object>('verifyResetPasswordToken', {token})
  }

  updatePassword(token: string, password: string) {
    return this.call<object>('updatePassword', {token, password})
  }

  /** Only the account that the login belongs to. */
  deleteAccount(id: string) {
    return this.call<object>('deleteAccount', {id}, {Authorization: `Bearer ${login.tokens()?.accessToken}`})
  }

  private call<Answer>(method: string, json: object, headers?: Record<string, string>): Promise<Answer> {
    return askSignInService(signInSetup(), method, json, headers)
  }
}
