import type {SqlDatabase} from './types'

/** Loads the database engine when it is first needed: no first screen waits for it. */
export async function connect(name: string): Promise<SqlDatabase> {
  const {openDatabaseAsync} = await import('expo-sqlite')
  const database = await openDatabaseAsync(name)
  return {
    exec: statements => database.execAsync(statements),
    run: async (statement, ...values) => void (await database.runAsync(statement, values)),
    all: query => database.getAllAsync(query),
  }
}
