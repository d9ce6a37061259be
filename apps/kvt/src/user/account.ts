import {outcomeOf} from '@/core/loading/outcomeOf'
import {graphql, GraphQLError} from '@kvt/base/graphql'

const USER_QUERY = `query {
  user: viewer {
    id comId displayName avatarFullPath email firstLoginDate isCustomer
    firstName { enGB }
    lastName { enGB }
    contact { phone: consumerPrimaryPhone { isVerified number code: phoneCode { value: description } } }
  }
}`

const UPDATE_PROFILE = `mutation ($input: UpdateViewerInput!) { updateProfile(input: $input) { id } }`

interface Viewer {
  id: string
  comId: string
  displayName: string
  avatarFullPath?: string
  /** Some providers vouch for people without telling it. */
  email?: string | null
  firstLoginDate?: string
  isCustomer: boolean
  firstName?: {enGB: string}
  lastName?: {enGB: string}
  contact?: {phone?: {isVerified: boolean; number: string; code?: {value: string}}}
}

/** Minutes after the first login in which somebody is new. */
const NEW_MINUTES = 7

export type Account = ReturnType<typeof accountOf>

function accountOf(viewer: Viewer) {
  const {id, comId, displayName, email, isCustomer, firstName, lastName, avatarFullPath: avatarUrl, contact} = viewer
  const phone = contact?.phone
  const minutes = Math.floor((Date.now() - Date.parse(viewer.firstLoginDate ?? '')) / 60_000)
  return {
    id,
    comId,
    displayName,
    email: email ?? undefined,
    isCustomer,
    avatarUrl,
    firstName: firstName?.enGB,
    lastName: lastName?.enGB,
    phoneCode: phone?.code?.value,
    phone: phone?.number,
    hasVerifiedPhoneNumber: phone?.isVerified,
    isPhoneVerified: phone?.isVerified,
    isNewUser: minutes <= NEW_MINUTES,
  }
}

export async function queryUserAccount(signal?: AbortSignal): Promise<Account> {
  return accountOf((await graphql<{user: Viewer}>(USER_QUERY, {}, signal)).user)
}

export interface ProfileChange {
  firstName?: {enGB: string}
  lastName?: {enGB: string}
  contact?: {consumerPrimaryPhone: {number: string; phoneCode: string; isVerified: boolean}}
}

/** Whether the service has taken the change. */
export const updateUser = (input: ProfileChange) =>
  graphql(UPDATE_PROFILE, {input}).then(
    () => true,
    () => false,
  )

/** Whether an account that had no address has it now. Not every service lets one take any. */
export const addEmail = (email: string) =>
  graphql(UPDATE_PROFILE, {input: {email}}).then(
    () => true,
    error => {
      if (outcomeOf(error) === 'refused' || isUnknownField(error)) return false
      throw error
    },
  )

/** A service whose accounts have no such field names it, and has no status for that. */
const isUnknownField = (error: unknown) => error instanceof GraphQLError && !error.status && /\bemail\b/.test(error.message)
