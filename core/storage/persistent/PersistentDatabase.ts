import {openRows} from '../records/openRows'
import {RecordDatabase} from '../records/RecordDatabase'
import {FinancialFormEntity} from './FinancialFormEntity'
import {SavedPlacesEntity} from './SavedPlacesEntity'

const recordClasses = [FinancialFormEntity, SavedPlacesEntity]
const scheme = {tables: recordClasses.map(({scheme}) => scheme), steps: []}

/** What the user has told the app and expects to find again. It opens on first use, and nothing but the user deletes from it. */
export class PersistentDatabase extends RecordDatabase {
  constructor(name: string, open = openRows) {
    super(name, recordClasses, open(name, scheme))
  }
}
