import {openRows} from '../records/openRows'
import {type DatabaseScheme, RecordDatabase} from '../records/RecordDatabase'
import {StoriesModel} from './StoriesModel'

const scheme: DatabaseScheme = {tables: [StoriesModel.scheme], steps: [], columnCase: 'snake'}

/** What the older layer keeps between runs. It opens on first use. */
export class OlderDatabase extends RecordDatabase {
  constructor(name = 'older', open = openRows) {
    super(name, [StoriesModel], open(name, scheme))
  }
}
