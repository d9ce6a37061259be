import {openSqlite} from '@/platform/sqlite'
import {RecordDatabase} from '../records/RecordDatabase'
import {SqliteStore} from '../records/SqliteStore'
import {AppSchema} from './AppSchema'
import {EnquiriesModel} from './EnquiriesModel'
import {ListingHideModel} from './ListingHideModel'
import {ShortlistModel} from './ShortlistModel'
import {StoriesModel} from './StoriesModel'

/** What the older layer keeps between runs. It opens on first use. */
export class OlderDatabase extends RecordDatabase {
  constructor(name = 'older', open = openSqlite) {
    super(name, [ListingHideModel, ShortlistModel, EnquiriesModel, StoriesModel], new SqliteStore(name, AppSchema, open))
  }
}
