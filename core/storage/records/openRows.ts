import {openSqlite} from '@/platform/sqlite'
import type {OpenRows} from './RecordDatabase'
import {SqliteStore} from './SqliteStore'

export const openRows: OpenRows = (name, scheme) => new SqliteStore(name, scheme, openSqlite)
