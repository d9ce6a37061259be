import {NonPersistentDatabase} from './in-memory/NonPersistentDatabase'
import {OlderDatabase} from './older/OlderDatabase'
import {PersistentDatabase} from './persistent/PersistentDatabase'

/** One of each for the life of the app. They are all named here, so that sign-out finds them. */
export const databases = {
  app: new NonPersistentDatabase('app'),
  older: new OlderDatabase(),
  persistent: new PersistentDatabase('app.persistent'),
}
