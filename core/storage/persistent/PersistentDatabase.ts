import {openRows} from '../records/openRows'
import {personal} from '../records/PersonalRows'
import {type DatabaseScheme, RecordDatabase} from '../records/RecordDatabase'
import {FinancialFormEntity} from './FinancialFormEntity'
import {SavedPlacesEntity} from './SavedPlacesEntity'

const recordClasses = [FinancialFormEntity, SavedPlacesEntity]
const scheme: DatabaseScheme = {tables: recordClasses.map(({scheme}) => scheme), steps: []}

/** What the user has told the app and expects to find again. It opens on first use, and nothing but the user deletes from it. */
export class PersistentDatabase extends RecordDatabase {
  constructor(name: string, open = openRows) {
    super(
      name,
      recordClasses,
      personal(name, scheme, open, ({id, placeId = id}) => placeId),
    )
  }
}
