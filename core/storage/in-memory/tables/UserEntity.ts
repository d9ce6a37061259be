/*
 * Declares the `user_info` row and the record class built from it.
 */
import {boolean, number, optional, text} from '../../records/columns'
import {recordOf, tableScheme} from '../../records/StoredRecord'

/**
 * `userId` is a number and an ordinary column; rows are found by `umstId`, so don't pass `userId`
 * as the id.
 */
const userTableScheme = tableScheme('user_info', {
  brand: text(),
  country: text(),
  countryCode: text(),
  email: text(),
  firstname: optional(text()),
  fullName: optional(text()),
  isAgentActive: boolean(),
  lastname: optional(text()),
  mobile: optional(text()),
  mobileCountry: optional(text()),
  region: text(),
  status: text(),
  umstId: text(),
  userApiId: text(),
  userId: number(),
})

/** The signed-in user; the id is the user's `umstId`. */
export class UserEntity extends recordOf(userTableScheme) {}
