/*
 * Joins the older layer's models into one database. The scheme is derived from the list of models,
 * so a model added there brings its table along.
 */
import {openRows} from '../records/openRows'
import {personal} from '../records/PersonalRows'
import {type DatabaseScheme, RecordDatabase} from '../records/RecordDatabase'
import {EnquiriesModel} from './EnquiriesModel'
import {ListingHideModel} from './ListingHideModel'
import {ShortlistModel} from './ShortlistModel'
import {StoriesModel} from './StoriesModel'

const models = [ListingHideModel, ShortlistModel, EnquiriesModel, StoriesModel]

export const SchemaMigration: DatabaseScheme['steps'] = []
export const AppSchema: DatabaseScheme = {tables: models.map(({scheme}) => scheme), steps: SchemaMigration, columnCase: 'snake'}

/** What the older layer keeps between runs. It opens on first use. */
export class OlderDatabase extends RecordDatabase {
  /**
   * Tests pass an opener of their own, `nodeRows()`, in place of `openRows`.
   */
  constructor(name = 'older', open = openRows) {
    super(name, models, personal(name, AppSchema, open))
  }
}
