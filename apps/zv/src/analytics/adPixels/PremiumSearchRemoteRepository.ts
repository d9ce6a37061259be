/*
 * Posts a pixel report with the user's authentication data and turns the outcome into a Result, so
 * that callers get a failed result where the request throws.
 */
import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import {type ErrorRecord, unknownError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {captureException} from '@/core/report/captureException'

export interface PixelReport {
  pixelUrl: string
  action: 'impression' | 'click' | 'ldpLead' | 'call' | 'whatsapp' | 'email'
}

/** Passes reports on to the ad server, which the app never calls itself. */
export class PremiumSearchRemoteRepository extends BaseRemoteRepository {
  async trackKevel(report: PixelReport): Promise<Result<object>> {
    try {
      const {data, status} = await this.networkService.post<object | string>({
        baseApi: this.urlService.premiumSearchUrl,
        path: '/v1/kevel/track',
        data: report,
        options: this.authenticationData,
      })
      // A text as the body counts as a failure even though the request went through; an object is
      // passed on with its status.
      return typeof data === 'string' ? failedResult(unknownError) : new Result(true, data, status)
    } catch (error) {
      captureException(error, {extras: {...report}})
      return failedResult(error as ErrorRecord)
    }
  }
}
