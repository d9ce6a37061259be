import {Container} from '@/core/container/Container'
import {AgentProfileDao} from './in-memory/daos/AgentProfileDao'
import {AgentRatingDao} from './in-memory/daos/AgentRatingDao'
import {ListingDao} from './in-memory/daos/ListingDao'
import {ListingFeedbackDao} from './in-memory/daos/ListingFeedbackDao'
import {ListingHideDao} from './in-memory/daos/ListingHideDao'
import {PastTransactionsDao} from './in-memory/daos/PastTransactionsDao'
import {PoiDao} from './in-memory/daos/PoiDao'
import {ProjectDao} from './in-memory/daos/ProjectDao'
import {RenterProfileDao} from './in-memory/daos/RenterProfileDao'
import {ShortlistDao} from './in-memory/daos/ShortlistDao'
import {UserDao} from './in-memory/daos/UserDao'
import {NonPersistentDatabase} from './in-memory/NonPersistentDatabase'
import {FinancialFormDao} from './persistent/FinancialFormDao'
import {PersistentDatabase} from './persistent/PersistentDatabase'
import {SavedPlacesDao} from './persistent/SavedPlacesDao'
import {StorageModule} from './StorageModule'

const container = new Container()
container.load(StorageModule)

const lastingOneRun = [
  AgentProfileDao,
  AgentRatingDao,
  ListingDao,
  ListingFeedbackDao,
  ListingHideDao,
  PastTransactionsDao,
  PoiDao,
  ProjectDao,
  RenterProfileDao,
  ShortlistDao,
  UserDao,
]

test.each([
  ...lastingOneRun.map(dao => [dao.name, dao, NonPersistentDatabase] as const),
  ...[FinancialFormDao, SavedPlacesDao].map(dao => [dao.name, dao, PersistentDatabase] as const),
])('%s gets its database from the container', (_, dao, database) => {
  expect(Object.values(container.get<object>(dao))).toEqual([container.get<object>(database)])
})
