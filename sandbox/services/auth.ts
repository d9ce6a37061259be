import {type Answers, type Call, Refusal} from '../http/answers.ts'
import {oneOf, optional, record, recordWith, text, wholeNumber} from '../http/checks.ts'
import {accountByEmail, accountOfSession, forgetAccount, ownerOf, signUp, startSession, userOf} from '../state/accounts.ts'
import {redeemCode, judgeCode, sendCode} from '../state/codes.ts'
import {provenAddress} from '../state/provenAddress.ts'
import type {Row} from '../state/UserRecords.ts'

const scope = optional(oneOf('singapore', 'malaysia', 'thailand'))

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

export const auth: Answers = {
  'POST /v1/jwt/login': call => {
    const {grant_type: grant} = call.body(recordWith({grant_type: oneOf('password', 'otp_login', 'social_login')}))
    if (grant === 'password') {
      const {username, password} = call.body(grants.password)
      const account = accountByEmail(call.world.users, username)
      if (!account?.password || account.password !== password) throw new Refusal(400, 'The e-mail address or the password is wrong')
      return signedIn(call, account)
    }
    if (grant === 'otp_login') {
      const {username, otp_token: code, otp_id: id} = call.body(grants.otp_login)
      if (!redeemCode(call.world, id, code, username)) throw new Refusal(400, 'The one-time code is wrong')
      return signedIn(call, accountFor(call, username))
    }
    const {provider, access_token: token} = call.body(grants.social_login)
    const email = provenAddress(provider, token)
    if (!email) throw new Refusal(401, 'This is no token of the provider')
    return signedIn(call, accountFor(call, email))
  },

  'POST /v1/jwt/refresh-token': call => {
    const {refresh_token: token} = call.body(recordWith({grant_type: oneOf('refresh_token'), refresh_token: text}))
    const {users, switches} = call.world
    const session = users.all('session').find(({refreshToken}) => refreshToken === token)
    const account = session && accountOfSession(users, session)
    if (!session || !account || switches.settings.refusedRefresh) throw new Refusal(400, 'This login can not be renewed')
    // A refresh token works once.
    users.remove(session.id)
    return signedIn(call, account)
  },

  'POST /otp/generate': call => {
    const {recipient} = call.body(record({recipient: text, id: optional(text)}))
    return {status: 'SUCCESS', otp_id: sendCode(call.world, recipient)}
  },

  'POST /otp/verify': call => {
    const {otp, otp_id: id} = call.body(record({otp: text, otp_id: text}))
    return {status: judgeCode(call.world, id, otp)}
  },

  'POST /v1/vendor-token': call => {
    call.body(record({code: text, vendorClientId: text}))
    return {refreshToken: 'sandbox-vendor-token'}
  },

  'DELETE /v1/user/deleteAccount': call => {
    const {userId} = call.query({userId: wholeNumber})
    const {users} = call.world
    const [accessToken, refreshToken] = ['accesstoken', 'refresh-token'].map(name => call.context.req.header(name))
    const session = users.all('session').find(session => session.accessToken === accessToken)
    if (!session || session.isExpired || session.refreshToken !== refreshToken) throw new Refusal(401, 'Sign in first')
    const account = accountOfSession(users, session)!
    if (userOf(account).userApiId !== userId) throw new Refusal(403, 'This is somebody else’s account')
    forgetAccount(users, account)
  },
}
