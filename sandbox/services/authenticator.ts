/*
 * Signs people in to the second app and looks after their passwords and addresses. Failures mostly
 * leave through `refuse` with a code the app reads, and logins that succeed end in `tokensOf`,
 * which starts a session. Confirming an address and choosing a new password take two calls or
 * more: one sends a letter with a token, a later one finds the letter by that token and marks it
 * used. Accounts, letters and codes are kept in the world's user records, where one call leaves
 * them for the next.
 */
import {randomBytes} from 'node:crypto'
import {type Answers, type Call, Refusal} from '../http/answers.ts'
import {oneOf, record, text} from '../http/checks.ts'
import {accountByEmail, forgetAccount, ownerOf, signUp, startSession, tokenNaming} from '../state/accounts.ts'
import {redeemCode, sendCode} from '../state/codes.ts'
import {provenAddress} from '../state/provenAddress.ts'
import type {Row} from '../state/UserRecords.ts'

/** The codes of failures, as the second app reads them. */
type Code =
  | 'ERR_INVALID_CREDENTIAL'
  | 'ERR_USER_NOT_FOUND'
  | 'ERR_INVALID_OTP'
  | 'ERR_EXPIRED_OTP'
  | 'ERR_EMAIL_REGISTERED'
  | 'ERR_PENDING_CONFIRMATION'
  | 'ERR_DUPLICATED_EMAIL_SIGNUP_CONFIRM'
  | 'ERR_MIGRATED_USER'
  | 'ERR_INVALID_TOKEN'
  | 'ERR_USED_TOKEN'

/**
 * The code travels as JSON inside the message of the refusal. Since it returns `never`, it can
 * stand after `??` or in a conditional without adding anything to the type of the result.
 */
const refuse = (code: Code): never => {
  throw new Refusal(400, JSON.stringify({code}))
}

function tokensOf({world: {users}}: Call, account: Row<'account'>) {
  const owner = ownerOf(account)
  const {accessToken, refreshToken} = startSession(users, owner, tokenNaming(owner))
  return {accessToken, refreshToken, idToken: `id-${owner}`}
}

/**
 * The names stay empty because these ways of signing up ask for none.
 */
const newcomer = (email: string) => ({email, firstName: '', lastName: '', firstLoginOn: new Date().toISOString()})

/** A letter whose link leads into the app. */
function sendLink({world, context}: Call, email: string, section: 'reset-password' | 'confirm', subject: string) {
  // Eight random bytes make 16 hex digits. The token is stored with the letter before the link
  // goes out, so that the link can be redeemed as soon as it arrives.
  const token = randomBytes(8).toString('hex')
  world.users.add('letter', email, {email, section, token, isUsed: false})
  const link = `vedidazev://app/user/${section}/confirmation/${token}`
  // In a browser the app takes a link from its address.
  world.deliver(email, subject, `${new URL(context.req.url).origin}/?link=${encodeURIComponent(link)}`)
}

/**
 * An unknown token is told apart from a used one. The caller may pick the code for a used one, as
 * the confirmation of an address does. The letter is only looked up here; marking it used is left
 * to the caller.
 */
function letterOf({world}: Call, token: string, used: Code = 'ERR_USED_TOKEN') {
  const letter = world.users.all('letter').find(sent => sent.token === token) ?? refuse('ERR_INVALID_TOKEN')
  return letter.isUsed ? refuse(used) : letter
}

function redeem({world}: Call, otpId: string, otp: string, recipient?: string) {
  const judgement = redeemCode(world, otpId, otp, recipient)
  // Only expiry has a code of its own; any other judgement but success is told as an invalid
  // one-time password.
  if (judgement !== 'SUCCESS') refuse(judgement === 'EXPIRED' ? 'ERR_EXPIRED_OTP' : 'ERR_INVALID_OTP')
}

/** Signs people in to the second app. */
export const authenticator: Answers = {
  'POST /authenticator/emailLogin': call => {
    const {email, password} = call.body(record({email: text, password: text}))
    const account = accountByEmail(call.world.users, email)
    // Stands before the password check, so an account that was moved is refused even with the
    // right password. Choosing a new password in `updatePassword` lifts this.
    if (account?.isMoved) refuse('ERR_MIGRATED_USER')
    return account?.password && account.password === password ? tokensOf(call, account) : refuse('ERR_INVALID_CREDENTIAL')
  },

  'POST /authenticator/verifyUserExist': call => {
    const {recipient} = call.body(record({recipient: text}))
    const account = accountByEmail(call.world.users, recipient) ?? refuse('ERR_USER_NOT_FOUND')
    // An account without this mark counts as confirmed. Signing up with a password is what sets it
    // to false here.
    return {id: String(account.id), isEmailVerified: account.isEmailVerified ?? true}
  },

  'POST /authenticator/generateOTP': call => {
    const {recipient} = call.body(record({recipient: text}))
    return {otpId: sendCode(call.world, recipient, 5)}
  },

  'POST /authenticator/verifyOTP': call => {
    const {otpId, otp} = call.body(record({otpId: text, otp: text}))
    redeem(call, otpId, otp)
    return {}
  },

  'POST /authenticator/otpLogin': call => {
    const {recipient, otpId, otp} = call.body(record({recipient: text, otpId: text, otp: text}))
    // Throws unless the code is right for this recipient, so the line that may create an account
    // is reached by proven addresses alone.
    redeem(call, otpId, otp, recipient)
    const {users} = call.world
    return tokensOf(call, accountByEmail(users, recipient) ?? signUp(users, newcomer(recipient)))
  },

  'POST /authenticator/socialLogin': call => {
    const {token, provider} = call.body(record({token: text, provider: oneOf('APPLE', 'GOOGLE', 'FACEBOOK')}))
    const email = provenAddress(provider, token) ?? refuse('ERR_INVALID_TOKEN')
    const {users} = call.world
    return tokensOf(call, accountByEmail(users, email) ?? signUp(users, newcomer(email)))
  },

  'POST /authenticator/signUp': call => {
    const {email, password} = call.body(record({email: text, password: text}))
    const {users} = call.world
    const known = accountByEmail(users, email)
    // Compared with false and not just negated: an account that has no mark at all is a registered
    // one, not one that waits for its confirmation.
    if (known) refuse(known.isEmailVerified === false ? 'ERR_PENDING_CONFIRMATION' : 'ERR_EMAIL_REGISTERED')
    // The account exists from here on, before the address is confirmed. A second try with the same
    // address therefore gets "ERR_PENDING_CONFIRMATION" until the letter is answered.
    users.change(signUp(users, newcomer(email)), {password, isEmailVerified: false})
    sendLink(call, email, 'confirm', 'Confirm your address')
    return {}
  },

  'POST /authenticator/verifyEmail': call => {
    const letter = letterOf(call, call.body(record({token: text})).token, 'ERR_DUPLICATED_EMAIL_SIGNUP_CONFIRM')
    const {users} = call.world
    // Once marked, opening the same link again is answered with
    // "ERR_DUPLICATED_EMAIL_SIGNUP_CONFIRM".
    users.change(letter, {isUsed: true})
    users.change(accountByEmail(users, letter.email)!, {isEmailVerified: true})
    return {}
  },

  'POST /authenticator/resetPassword': call => {
    const {email} = call.body(record({email: text}))
    if (!accountByEmail(call.world.users, email)) refuse('ERR_USER_NOT_FOUND')
    sendLink(call, email, 'reset-password', 'Choose a new password')
    return {}
  },

  'POST /authenticator/verifyResetPasswordToken': call => {
    // Looks at the token without using it up, because `updatePassword` needs the same one
    // afterwards.
    letterOf(call, call.body(record({token: text})).token)
    return {}
  },

  'POST /authenticator/updatePassword': call => {
    const {token, password} = call.body(record({token: text, password: text}))
    const letter = letterOf(call, token)
    const {users} = call.world
    users.change(letter, {isUsed: true})
    // The letter says whose password changes; the request itself names no address. Clearing
    // `isMoved` opens `emailLogin` to this account again.
    users.change(accountByEmail(users, letter.email)!, {password, isMoved: false})
    return {}
  },

  'POST /authenticator/deleteAccount': call => {
    const {id} = call.body(record({id: text}))
    // Ids are numbers in the records and texts in the requests, as `verifyUserExist` hands them
    // out, hence the conversion before comparing.
    if (String(call.person.id) !== id) throw new Refusal(403, 'This is somebody else’s account')
    forgetAccount(call.world.users, call.person)
    return {}
  },
}
