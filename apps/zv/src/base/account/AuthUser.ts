export const AuthUserRole = {User: 'USER', Agent: 'AGENT'} as const
export type AuthUserRole = (typeof AuthUserRole)[keyof typeof AuthUserRole]

export const AuthUserStatus = {
  Active: 'Active',
  Expired: 'Expired',
  ConfirmationPending: 'ConfirmationEmailSent',
  Suspended: 'Suspended',
  Scrapped: 'Scrapped',
  Inactive: 'Inactive',
} as const
export type AuthUserStatus = (typeof AuthUserStatus)[keyof typeof AuthUserStatus]

/** What the services say of an address before anybody has signed in with it. */
export type UserStatus = 'Active' | 'Deleted' | 'Not_Found'

/** The signed-in user as the auth service tells it. Names may carry a text for each language. */
export interface AuthUser {
  id: number
  /** The id that the modular layer knows the user by. */
  umstid: string
  userId: number
  userApiId: number
  agentId?: number | null
  email: string
  firstName?: string
  lastName?: string
  fullName?: string
  mobile?: string
  mobileCountry?: string
  /** Not every answer to a login tells them. */
  roles?: AuthUserRole[]
  status: AuthUserStatus
  enquiry?: number
}

export interface AuthData {
  accessToken: string
  refreshToken: string
  user?: AuthUser
}
