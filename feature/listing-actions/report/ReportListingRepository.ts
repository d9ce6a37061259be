/*
 * Sends reports to the service and mirrors them in the device's table, from which observers learn
 * when a listing was reported. A new report is stored only after the service has taken it, and an
 * earlier one is copied over when the service is asked. Both ways lead through the same table, so
 * whoever observes it needn't know which one filled it.
 */
import {map, type Observable} from 'rxjs'
import {ListingFeedbackApi} from '@/core/api/listing-feedback/ListingFeedbackApi'
import {inject, injectable} from '@/core/container/injectable'
import {ListingFeedbackDao} from '@/core/storage/in-memory/daos/ListingFeedbackDao'
import {mapReasonsToApiStrings, type Reason} from '../feedback/reasons'
import {reportOnce} from './reportOnce'

export interface Report {
  listingId: string
  userId: string
  agentId: string
  reasons: Reason[]
  feedback: string
}

/** The listings that users have reported. */
@injectable()
export class ReportListingRepository {
  constructor(
    @inject(ListingFeedbackApi) private readonly api: ListingFeedbackApi,
    @inject(ListingFeedbackDao) private readonly dao: ListingFeedbackDao,
  ) {}

  /** When the user has reported it. */
  subscribeToListingReported(listingId: string, userId: string): Observable<string | undefined> {
    return this.dao.observeFeedback(listingId, userId).pipe(map(report => report?.createdOn))
  }

  /** Tells whether the service has taken it down. */
  submitReportWithReasons(report: Report): Promise<boolean> {
    const {listingId, userId} = report
    // The second callback runs only where an answer got lost. If it fails before a repeated
    // sending, that error goes to the caller and nothing is sent.
    return reportOnce(
      report,
      () => this.send(report),
      () => this.isListingReported(listingId, userId),
    )
  }

  private async send({listingId, userId, agentId, reasons, feedback}: Report): Promise<boolean> {
    const reviewEnum = mapReasonsToApiStrings(reasons)
    const review = {reviewEnum, isLiked: false, reviewStr: feedback, isDeleted: false}
    const answer = await this.api.submitFeedback({listingId, userId, agentId, review, rating: 1})
    // An answer without a listing id counts as a refusal, and the table stays as it was.
    if (!answer.listingId) return false
    await this.dao.saveFeedback(`${listingId}_${userId}`, listingId, userId, agentId, 1, reviewEnum, false, feedback)
    return true
  }

  /** Marks a listing that the user has reported in an earlier run. */
  async isListingReported(listingId: string, userId: string): Promise<boolean> {
    const {listingId: reported, agentId = '', rating, review = {}, createdOn} = await this.api.getFeedback({listingId, userId})
    if (!reported) return false
    const {reviewEnum = [], isLiked = false, reviewStr = ''} = review
    // The same id as in `send`: listing 12 and user 7 give 12_7 on both ways.
    const id = `${listingId}_${userId}`
    // A missing or zero rating is stored as 1, the rating that `send` uses.
    await this.dao.saveFeedback(id, listingId, userId, String(agentId), rating || 1, reviewEnum, isLiked, reviewStr, createdOn)
    return true
  }
}
