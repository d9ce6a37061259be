/*
 * Signs people in and renews, proves and ends what they signed in with. The three kinds of login
 * differ in how an address is proved, and then meet in `signedIn`, which starts a session and
 * answers with its two tokens and the user. One-time codes are made by one call and used by a
 * later one, tied together by the id given out with the code. Sessions, accounts and codes live in
 * the world, so the handlers work on the same records.
 */
import {type Answers, type Call, Refusal} from '../http/answers.ts'
import {BadRequest, oneOf, record, recordWith, text} from '../http/checks.ts'
import {asForm, fromApp} from '../http/headers.ts'
import {accountByEmail, accountOfSession, forgetAccount, ownerOf, signUp, startSession, userOf} from '../state/accounts.ts'
import {redeemCode, judgeCode, sendCode} from '../state/codes.ts'
import {provenAddress} from '../state/provenAddress.ts'
import type {Row} from '../state/UserRecords.ts'

/**
 * Required with each kind of login, though nothing here is chosen by it.
 */
const scope = oneOf('singapore', 'malaysia', 'thailand')

const grants = {
  password: record({grant_type: text, scope, username: text, password: text}),
  otp_login: record({grant_type: text, scope, username: text, otp_token: text, otp_id: text}),
  social_login: record({grant_type: text, scope, access_token: text, provider: oneOf('google', 'facebook', 'apple')}),
}

function signedIn({world}: Call, account: Row<'account'>) {
  const {accessToken, refreshToken} = startSession(world.users, ownerOf(account))
  return {accessToken, refreshToken, user: userOf(account)}
}

/** Who proves an address is let in, with a new account when it has none. */
const accountFor = ({world}: Call, email: string) =>
  accountByEmail(world.users, email) ?? signUp(world.users, {email, firstName: email.split('@')[0], lastName: ''})

/** Codes go to an e-mail address, or to a number that begins with its country. */
const canBeReached = (recipient: string) => /^(\S+@\S+|\d+)$/.test(recipient)

export const auth: Answers = {
  'POST /v1/jwt/login': call => {
    fromApp(call)
    asForm(call)
    call.query({})
    // The body is checked twice: first for the kind of login alone, then against the record in
    // `grants` that belongs to that kind.
    const {grant_type: grant} = call.body(recordWith({grant_type: oneOf('password', 'otp_login', 'social_login')}))
    if (grant === 'password') {
      const {username, password} = call.body(grants.password)
      const account = accountByEmail(call.world.users, username)
      // An account that came about by a code or a provider may have no password and can't be
      // entered this way. An unknown address and a wrong password get the same words.
      if (!account?.password || account.password !== password) throw new Refusal(401, 'The e-mail address or the password is wrong')
      return signedIn(call, account)
    }
    if (grant === 'otp_login') {
      const {username, otp_token: code, otp_id: id} = call.body(grants.otp_login)
      // Stands before `accountFor`, which may create an account: a wrong code must not leave one
      // behind. The address is handed over with the code, as it is the one that will be signed in.
      if (redeemCode(call.world, id, code, username) !== 'SUCCESS') throw new Refusal(400, 'The one-time code is wrong')
      return signedIn(call, accountFor(call, username))
    }
    const {provider, access_token: token} = call.body(grants.social_login)
    const email = provenAddress(provider, token)
    if (email) return signedIn(call, accountFor(call, email))
    // Who asks a provider about a token passes on its words, whatever they are.
    if (provider === 'google') return call.context.text('invalid_token')
    throw new Refusal(401, 'This is no token of the provider')
  },

  'POST /v1/jwt/refresh-token': call => {
    fromApp(call)
    asForm(call)
    call.query({})
    const {refresh_token: token} = call.body(record({grant_type: oneOf('refresh_token'), refresh_token: text}))
    const {users, switches} = call.world
    const session = users.all('session').find(({refreshToken}) => refreshToken === token)
    const account = session && accountOfSession(users, session)
    // The setting refuses a renewal even if the token is good. As this comes before the removal,
    // the session survives and the token can be tried again once the setting is off.
    if (!session || !account || switches.settings.refusedRefresh) throw new Refusal(400, 'This login can not be renewed')
    // A refresh token works once.
    users.remove(session.id)
    // The old session is gone by now, so this answer carries the only tokens that replace it.
    return signedIn(call, account)
  },

  'POST /otp/generate': call => {
    call.query({})
    const {recipient} = call.body(record({recipient: text, id: text}))
    // A recipient that can't be reached is no error in the status line: the answer is an ordinary
    // one with "FAILURE" in it and no id.
    return canBeReached(recipient) ? {status: 'SUCCESS', otp_id: sendCode(call.world, recipient)} : {status: 'FAILURE'}
  },

  'POST /otp/verify': call => {
    call.query({})
    const {otp, otp_id: id} = call.body(record({otp: text, otp_id: text}))
    const status = judgeCode(call.world, id, otp)
    // A wrong code is told in two ways, in turns.
    const sent = call.world.users.all('code').find(({otpId}) => otpId === id)
    // After a failure an even number of wrong tries gives a 400, an odd one an ordinary answer
    // with the status "FAILURE". An id that no code has always gets the ordinary answer.
    if (status === 'FAILURE' && sent && sent.wrongTries % 2 === 0) throw new Refusal(400, 'The one-time code is wrong')
    return {status}
  },

  'POST /v1/vendor-token': call => {
    fromApp(call)
    call.query({})
    call.body(record({code: text, vendorClientId: text}))
    return {refreshToken: 'sandbox-vendor-token'}
  },

  'DELETE /v1/user/deleteAccount': call => {
    fromApp(call)
    const {userId} = call.query({userId: text})
    const {users} = call.world
    const {req} = call.context
    const [accessToken, refreshToken] = ['accesstoken', 'refresh-token'].map(name => req.header(name))
    // Each `!` turns a header into whether it is missing, so the two differ exactly when one came
    // without the other. Both or neither is accepted.
    if (!req.header('vendor-refresh-token') !== !req.header('vendor-client-id'))
      throw new BadRequest('Of the headers "vendor-refresh-token" and "vendor-client-id" one is missing')
    const session = users.all('session').find(session => session.accessToken === accessToken)
    // Both tokens must belong to the same session, and it must not have expired. The account to
    // delete is taken from that session; the `userId` of the query merely has to agree with it.
    if (!session || session.isExpired || session.refreshToken !== refreshToken) throw new Refusal(401, 'Sign in first')
    const account = accountOfSession(users, session)!
    if (userOf(account).userApiId !== userId) throw new Refusal(403, 'This is somebody else’s account')
    forgetAccount(users, account)
  },
}
