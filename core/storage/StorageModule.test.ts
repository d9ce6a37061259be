import {Container} from '@/core/container/Container'
import {AgentProfileDao} from './app/daos/AgentProfileDao'
import {AgentRatingDao} from './app/daos/AgentRatingDao'
import {ListingDao} from './app/daos/ListingDao'
import {ListingFeedbackDao} from './app/daos/ListingFeedbackDao'
import {ListingHideDao} from './app/daos/ListingHideDao'
import {PastTransactionsDao} from './app/daos/PastTransactionsDao'
import {PoiDao} from './app/daos/PoiDao'
import {ProjectDao} from './app/daos/ProjectDao'
import {RenterProfileDao} from './app/daos/RenterProfileDao'
import {ShortlistDao} from './app/daos/ShortlistDao'
import {UserDao} from './app/daos/UserDao'
import {NonPersistentDatabase} from './app/NonPersistentDatabase'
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
