/*
 * Keeps what a user has said of a listing, be it a report with reasons or a rating. Both ways of
 * saving end in one private method, which looks for the pair of user and listing and then updates
 * its record or creates one. The report checks, counts and status go by the mere existence of a
 * record, so feedback saved either way counts alike.
 */
import {map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {NonPersistentDatabase} from '../NonPersistentDatabase'
import {ListingFeedbackEntity} from '../tables/ListingFeedbackEntity'

interface Feedback {
  _id: string
  agentId: string
  rating: number
  reviewEnum: string[]
  isLiked: boolean
  reviewStr: string
  createdOn?: string
}

/** A user has one record at most for each listing. */
@injectable()
export class ListingFeedbackDao {
  constructor(@inject(NonPersistentDatabase) private readonly database: NonPersistentDatabase) {}

  private get feedback() {
    return this.database.table(ListingFeedbackEntity)
  }

  /** The newest first. */
  async getFeedbackByUserId(userId: string): Promise<ListingFeedbackEntity[]> {
    const found = await this.feedback.fetch({userId})
    // Dates are stored as text and have to be parsed to compare. The sort is stable, so reversing
    // first puts the later fetched of two records with equal times ahead.
    return found.reverse().sort((a, b) => Date.parse(b.createdOn) - Date.parse(a.createdOn))
  }

  /** Unlike everywhere else here, the user comes first. */
  async getFeedbackByUserAndListing(userId: string, listingId: string): Promise<ListingFeedbackEntity | null> {
    return (await this.feedback.fetch({userId, listingId}))[0] ?? null
  }

  async isListingReported(listingId: string, userId: string): Promise<boolean> {
    return (await this.getFeedbackByUserAndListing(userId, listingId)) !== null
  }

  async canUserReport(listingId: string, userId: string): Promise<boolean> {
    return !(await this.isListingReported(listingId, userId))
  }

  /** 0 while the user has not reported the listing. */
  observeListingReportedStatus(listingId: string, userId: string): Observable<number> {
    return this.feedback.observeCount({listingId, userId})
  }

  /** What the user has said of the listing, once they have. */
  observeFeedback(listingId: string, userId: string): Observable<ListingFeedbackEntity | undefined> {
    return this.feedback.observe({listingId, userId}).pipe(map(([feedback]) => feedback))
  }

  async getReportedListingIdsByUserId(userId: string): Promise<string[]> {
    return (await this.getFeedbackByUserId(userId)).map(({listingId}) => listingId)
  }

  getFeedbackCount(userId: string): Promise<number> {
    return this.feedback.count({userId})
  }

  /**
   * An existing record gets only the reasons and the text, so its rating, like and _id stay. A new
   * one starts with rating 0 and no like; listing 12 and user u7 give it an _id such as
   * 12_u7_1700000000000.
   */
  submitReportWithReasons(listingId: string, userId: string, reasons: string[], reviewStr = ''): Promise<ListingFeedbackEntity> {
    const report = {reviewEnum: reasons, reviewStr}
    const _id = `${listingId}_${userId}_${Date.now()}`
    return this.store(listingId, userId, report, {...report, _id, agentId: '', rating: 0, isLiked: false})
  }

  saveFeedback(
    _id: string,
    listingId: string,
    userId: string,
    agentId: string,
    rating: number,
    reviewEnum: string[],
    isLiked: boolean,
    reviewStr: string,
    /** When they said so, if that was in an earlier run. */
    createdOn?: string,
  ): Promise<ListingFeedbackEntity> {
    const feedback = {_id, agentId, rating, reviewEnum, isLiked, reviewStr}
    // createdOn is among the creation values only, so an existing record keeps the time it had.
    return this.store(listingId, userId, feedback, {...feedback, createdOn})
  }

  /** Fails when there is no such record. */
  updateFeedbackAction(id: string, feedback: Partial<Pick<Feedback, 'rating' | 'reviewEnum' | 'isLiked' | 'reviewStr'>>): Promise<void> {
    return this.feedback.write(async batch => {
      const record = await this.feedback.find(id)
      // Undefined fields are dropped lest they overwrite stored ones, while 0, false and empty
      // text count as given: {rating: 0, isLiked: undefined} sets the rating and leaves the like.
      const given = Object.fromEntries(Object.entries(feedback).filter(([, value]) => value !== undefined))
      await batch([this.feedback.prepareUpdate(record, draft => draft.assign({...given, updatedOn: new Date().toISOString()}))])
    })
  }

  private store(listingId: string, userId: string, update: Partial<Feedback>, creation: Feedback): Promise<ListingFeedbackEntity> {
    // The lookup belongs inside the write, as the choice between update and create holds only if
    // no such record is added in between.
    return this.feedback.write(async batch => {
      // Taken once, so a new record without a createdOn of its own gets the same instant for both
      // times.
      const updatedOn = new Date().toISOString()
      const found = await this.getFeedbackByUserAndListing(userId, listingId)
      const change = found
        ? this.feedback.prepareUpdate(found, draft => draft.assign({...update, updatedOn}))
        : this.feedback.prepareCreate(draft =>
            draft.assign({...creation, listingId, userId, createdOn: creation.createdOn ?? updatedOn, updatedOn}),
          )
      await batch([change])
      return change.record
    })
  }
}
