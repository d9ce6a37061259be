import {encryptionKey} from '@/platform/key-value/encryptionKey'
import type {OpenSqlite} from './types'

/** Loads the database engine when it is first needed: no first screen waits for it. */
export const openSqlite: OpenSqlite = async name => {
  const {openDatabaseAsync} = await import('expo-sqlite')
  const database = await openDatabaseAsync(`${name}.db`)
  await database.execAsync(`PRAGMA key = '${encryptionKey()}'`)
  return {
    exec: statements => database.execAsync(statements),
    async run(statement, ...values) {
      await database.runAsync(statement, values)
    },
    all: query => database.getAllAsync(query),
  }
}
