import {randomBytes} from 'node:crypto'
import type {Kept, Row, UserRecords} from './UserRecords.ts'

type Account = Row<'account'>

type Person = Omit<Kept['account'], 'shareProfile'>

export const demoUser: Person = {
  email: 'demo@zorvani.example',
  firstName: 'Dana',
  lastName: 'Morel',
  password: 'welcome-home',
  mobile: '90010199',
  renting: {
    budgetMin: '2000',
    budgetMax: '3500',
    leaseTerm: '1 year',
    moveInDate: '2027-02-01',
    occupantAdults: 2,
    occupation: 'Nurse',
    hasPets: false,
  },
}

/** People who have an account from the start. Anybody else is new. */
export const people: Person[] = [
  demoUser,
  {email: 'code@zorvani.example', firstName: 'Mei', lastName: 'Sandoval'},
  {email: 'agent@zorvani.example', firstName: 'Arun', lastName: 'Keller', password: 'welcome-home', roles: ['USER', 'AGENT']},
  {
    email: 'suspended@zorvani.example',
    firstName: 'Lena',
    lastName: 'Osei',
    password: 'welcome-home',
    roles: ['USER', 'AGENT'],
    status: 'Suspended',
  },
  {email: 'moved@zorvani.example', firstName: 'Siti', lastName: 'Rahman', isMoved: true},
  {email: 'deleted@zorvani.example', firstName: '', lastName: '', status: 'Deleted'},
]

/** The id that the services know a person by. */
export const ownerOf = ({id}: Pick<Account, 'id'>) => `u${7000 + id}`

export function signUp(users: UserRecords, person: Person): Account {
  const email = person.email.toLowerCase()
  const id = users.add('account', email, {...person, email, shareProfile: false})
  return users.all('account', email).find(account => account.id === id)!
}

export const accountByEmail = (users: UserRecords, email: string) =>
  users.all('account').find(account => account.email === email.toLowerCase())

/** Some providers vouch for people without telling an address. */
export const addressOf = ({email}: Pick<Account, 'email'>) => (email.includes('@') ? email : null)

export const accountOfSession = (users: UserRecords, {owner}: Row<'session'>) =>
  users.all('account').find(account => ownerOf(account) === owner)

/** A new pair of tokens. */
export function startSession(users: UserRecords, owner: string, accessToken = `access-${token()}`) {
  const session = {accessToken, refreshToken: `refresh-${token()}`, isExpired: false}
  users.add('session', owner, session)
  return session
}

const token = () => randomBytes(12).toString('hex')

/** An access token that says in plain words whose it is, as the second app wants it. */
export const tokenNaming = (umstid: string) =>
  [...[{alg: 'none'}, {umstid}].map(part => Buffer.from(JSON.stringify(part)).toString('base64url')), token()].join('.')

export function userOf(account: Account) {
  const {firstName, lastName, mobile = '', mobileCountry = mobile && '65', roles = ['USER'], status = 'Active'} = account
  return {
    id: account.id,
    umstid: ownerOf(account),
    umstId: ownerOf(account),
    userId: 7000 + account.id,
    userApiId: String(90000 + account.id),
    agentId: roles.includes('AGENT') ? 500_000 + account.id : null,
    email: addressOf(account) ?? '',
    firstName,
    lastName,
    fullName: `${firstName} ${lastName}`.trim(),
    mobile,
    mobileCountry,
    roles,
    status,
    enquiry: 0,
  }
}

/** Nothing of the person is left. */
export function forgetAccount(users: UserRecords, account: Account) {
  const kinds = ['session', 'shortlist', 'hidden', 'feedback', 'enquiry', 'enquiryToken', 'savedSearch', 'watchList', 'alert'] as const
  users.remove(account.id, ...kinds.flatMap(kind => users.all(kind, ownerOf(account))).map(({id}) => id))
}
