import {randomBytes} from 'node:crypto'
import type {Kept, Row, UserRecords} from './UserRecords.ts'

type Account = Row<'account'>

/** Signs in with this password, or with any six digits as one-time code. */
export const demoUser = {email: 'demo@zorvani.example', firstName: 'Dana', lastName: 'Morel', password: 'welcome-home', mobile: '90010199'}

/** The id that the services know a person by. */
export const ownerOf = ({id}: Pick<Account, 'id'>) => `u${7000 + id}`

export function signUp(users: UserRecords, person: Omit<Kept['account'], 'shareProfile'>): Account {
  const id = users.add('account', person.email, {...person, shareProfile: false})
  return users.all('account', person.email).find(account => account.id === id)!
}

export const accountByEmail = (users: UserRecords, email: string) => users.all('account', email).at(0)

export const accountOfSession = (users: UserRecords, {owner}: Row<'session'>) =>
  users.all('account').find(account => ownerOf(account) === owner)

/** A new pair of tokens. */
export function startSession(users: UserRecords, owner: string) {
  const session = {accessToken: `access-${token()}`, refreshToken: `refresh-${token()}`, isExpired: false}
  users.add('session', owner, session)
  return session
}

const token = () => randomBytes(12).toString('hex')

export function userOf(account: Account) {
  const {email, firstName, lastName, mobile = ''} = account
  return {
    id: account.id,
    umstid: ownerOf(account),
    umstId: ownerOf(account),
    userId: 7000 + account.id,
    userApiId: 90000 + account.id,
    agentId: null,
    email,
    firstName,
    lastName,
    fullName: `${firstName} ${lastName}`.trim(),
    mobile,
    mobileCountry: mobile && '65',
    roles: ['USER'],
    status: 'Active',
    enquiry: 0,
  }
}
