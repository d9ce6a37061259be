import {encryptionKey} from '@/platform/key-value/encryptionKey'
import type {OpenSqlite} from './types'

/** Loads the database engine when it is first needed: no first screen waits for it. */
export const openSqlite: OpenSqlite = async name => {
  const {deleteDatabaseAsync, openDatabaseAsync} = await import('expo-sqlite')
  const open = async () => {
    const database = await openDatabaseAsync(`${name}.db`)
    await database.execAsync(`PRAGMA key = '${encryptionKey().secret}'`)
    return database
  }
  let database = await open()
  try {
    await database.getAllAsync('PRAGMA user_version')
  } catch (error) {
    if (!String(error).includes('not a database')) throw error
    // Its key is lost, perhaps since an earlier run.
    await database.closeAsync()
    await deleteDatabaseAsync(`${name}.db`)
    database = await open()
  }
  return {
    exec: statements => database.execAsync(statements),
    async run(statement, ...values) {
      await database.runAsync(statement, values)
    },
    all: query => database.getAllAsync(query),
  }
}
