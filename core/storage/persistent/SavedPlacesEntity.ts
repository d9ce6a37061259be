import {number, text} from '../records/columns'
import {recordOf, tableScheme} from '../records/StoredRecord'

const savedPlacesTableScheme = tableScheme('saved_places', {
  address: text(),
  latitude: number(),
  longitude: number(),
  name: text(),
  placeId: text(),
  /** The saved place's own id, by which it is edited and deleted. */
  recordId: text(),
})

/** A place from which the user wants to know the way to a listing. */
export class SavedPlacesEntity extends recordOf(savedPlacesTableScheme) {}
