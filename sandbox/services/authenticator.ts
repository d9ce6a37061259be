import {accountByEmail, ownerOf, signUp, startSession, tokenNaming} from '../state/accounts.ts'
import type {Row} from '../state/UserRecords.ts'
import {type Answers, type Call, Refusal} from '../http/answers.ts'
import {record, text} from '../http/checks.ts'
import {redeemCode, sendCode} from '../state/codes.ts'

/** The codes of failures, as the second app reads them. */
type Code = 'ERR_INVALID_CREDENTIAL' | 'ERR_USER_NOT_FOUND' | 'ERR_INVALID_OTP'

const refuse = (code: Code): never => {
  throw new Refusal(400, JSON.stringify({code}))
}

function tokensOf({world: {users}}: Call, account: Row<'account'>) {
  const owner = ownerOf(account)
  const {accessToken, refreshToken} = startSession(users, owner, tokenNaming(owner))
  return {accessToken, refreshToken, idToken: `id-${owner}`}
}

/** Signs people in to the second app. */
export const authenticator: Answers = {
  'POST /authenticator/emailLogin': call => {
    const {email, password} = call.body(record({email: text, password: text}))
    const account = accountByEmail(call.world.users, email)
    return account?.password && account.password === password ? tokensOf(call, account) : refuse('ERR_INVALID_CREDENTIAL')
  },

  'POST /authenticator/verifyUserExist': call => {
    const {recipient} = call.body(record({recipient: text}))
    const account = accountByEmail(call.world.users, recipient) ?? refuse('ERR_USER_NOT_FOUND')
    return {id: String(account.id), isEmailVerified: true}
  },

  'POST /authenticator/generateOTP': call => {
    const {recipient} = call.body(record({recipient: text}))
    return {otpId: sendCode(call.world, recipient)}
  },

  'POST /authenticator/otpLogin': call => {
    const {recipient, otpId, otp} = call.body(record({recipient: text, otpId: text, otp: text}))
    if (!redeemCode(call.world, otpId, otp, recipient)) refuse('ERR_INVALID_OTP')
    const {users} = call.world
    return tokensOf(call, accountByEmail(users, recipient) ?? signUp(users, {email: recipient, firstName: '', lastName: ''}))
  },
}
