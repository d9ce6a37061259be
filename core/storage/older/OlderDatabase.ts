import {openRows} from '../records/openRows'
import {RecordDatabase} from '../records/RecordDatabase'
import {AppSchema} from './AppSchema'
import {EnquiriesModel} from './EnquiriesModel'
import {ListingHideModel} from './ListingHideModel'
import {ShortlistModel} from './ShortlistModel'
import {StoriesModel} from './StoriesModel'

/** What the older layer keeps between runs. It opens on first use. Whoever needs it first makes it among the `databases`: sign-out empties those. */
export class OlderDatabase extends RecordDatabase {
  constructor(name = 'older', open = openRows) {
    super(name, [ListingHideModel, ShortlistModel, EnquiriesModel, StoriesModel], open(name, AppSchema))
  }
}
