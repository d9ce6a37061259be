import {RecordDatabase} from '../records/RecordDatabase'
import {AgentProfileEntity} from './tables/AgentProfileEntity'
import {AgentRatingEntity} from './tables/AgentRatingEntity'
import {ListingEntity} from './tables/ListingEntity'
import {ListingFeedbackEntity} from './tables/ListingFeedbackEntity'
import {ListingHideEntity} from './tables/ListingHideEntity'
import {PastTransactionsEntity} from './tables/PastTransactionsEntity'
import {PoiEntity} from './tables/PoiEntity'
import {ProjectEntity} from './tables/ProjectEntity'
import {RenterProfileEntity} from './tables/RenterProfileEntity'
import {ShortlistEntity} from './tables/ShortlistEntity'
import {UserEntity} from './tables/UserEntity'

const ofTheUser = [ListingFeedbackEntity, ListingHideEntity, RenterProfileEntity, ShortlistEntity, UserEntity]
const ofEverybody = [AgentProfileEntity, AgentRatingEntity, ListingEntity, PastTransactionsEntity, PoiEntity, ProjectEntity]

/** What the app has learnt in this run. It lives in memory, so each start finds it empty and waits for no file. */
export class NonPersistentDatabase extends RecordDatabase {
  constructor(name: string) {
    super(name, [...ofTheUser, ...ofEverybody])
  }

  protected override forgetUser() {
    return this.reset(ofTheUser)
  }

  /** Empties what was told in the language of that time and is fetched only once. */
  forgetLanguage() {
    return this.reset([ListingEntity, PoiEntity, ProjectEntity])
  }
}
