import {encryptionKey} from '@/platform/key-value/encryptionKey'
import {connect} from './connect'
import type {OpenSqlite} from './types'

export const openSqlite: OpenSqlite = async name => {
  const database = await connect(`${name}.db`)
  const key = encryptionKey()
  if (key) await database.exec(`PRAGMA key = '${key}'`)
  return database
}
