import {DatabaseSync} from 'node:sqlite'
import type {OpenSqlite} from '@/platform/sqlite/types'
import type {OpenRows} from '../records/RecordDatabase'
import {SqliteStore} from '../records/SqliteStore'

/** Files for tests. What one database stores under a name, the next one with that name finds. */
export function nodeSqlite(): OpenSqlite {
  const files = new Map<string, DatabaseSync>()
  return async name => {
    const file = files.get(name) ?? new DatabaseSync(':memory:')
    files.set(name, file)
    return {
      exec: async statements => file.exec(statements),
      run: async (statement, ...values) => void file.prepare(statement).run(...values),
      all: async query => file.prepare(query).all() as never,
    }
  }
}

/** The same for a whole database. */
export function nodeRows(): OpenRows {
  const open = nodeSqlite()
  return (name, scheme) => new SqliteStore(name, scheme, open)
}
