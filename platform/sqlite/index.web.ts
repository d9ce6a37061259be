import {buildConfig} from '@/platform/build-config'
import {connect} from './connect'
import type {OpenSqlite, SqlDatabase} from './types'

let lastOpening: Promise<unknown> = Promise.resolve()

/** One after another: databases that open at the same time get each other's connection. */
export const openSqlite: OpenSqlite = name => {
  // All products may be served from one address, where they share their files.
  const open = () => connect(`${buildConfig.BUILD_PROFILE}.${name}.db`).catch(explain)
  const opening: Promise<SqlDatabase> = lastOpening.then(open, open)
  lastOpening = opening
  return opening
}

function explain(error: unknown): never {
  if (/access handle/i.test(String(error))) throw new Error('the app is open in another tab, and only one can use it', {cause: error})
  throw error
}
