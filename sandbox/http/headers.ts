import type {Call} from './answers.ts'
import {BadRequest} from './checks.ts'

/** Some services let in only who names himself as one of our apps. */
export function fromApp({context: {req}}: Call) {
  const missing = ['X-CLIENTID', 'X-CLIENTSECRET'].find(name => !req.header(name))
  if (missing) throw new BadRequest(`The header "${missing}" is missing`)
}

/** Others read nothing but forms. */
export function asForm({context: {req}}: Call) {
  const type = req.header('content-type')
  if (!type?.includes('application/x-www-form-urlencoded')) throw new BadRequest(`The body is sent as "${type}"; expected a form`)
}

/** Searches belong to the phone that they come from. */
export function fromPhone({context: {req}}: Call, phone = req.header('x-user-zvutid')) {
  if (!phone || phone !== req.header('x-user-zvutid')) throw new BadRequest('The header "x-user-zvutid" does not name the phone')
}
