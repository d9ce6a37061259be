import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import type {ErrorRecord} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import type {Answer} from '@/core/older/network/sendRequest'
import {captureException} from '@/core/report/captureException'
import {scrub} from '@/platform/crash-reporter/scrub'

/** Ground of what asks the finance service. Its failures are reported to the finance team. */
export class FinanceServiceRepository extends BaseRemoteRepository {
  protected async ask<Value>(
    message: string,
    request: () => Promise<Pick<Answer<Value>, 'data' | 'status'>>,
    reportOf = (error: unknown) => error,
  ): Promise<Result<Value>> {
    try {
      const {data, status} = await request()
      return new Result(true, data, status)
    } catch (error) {
      captureException(reportOf(error), {extras: {message}, tags: {team: 'fintech'}})
      return failedResult(error as ErrorRecord)
    }
  }

  protected get<Value>(path: string, data?: object, abortController?: AbortController) {
    return this.networkService.get<Value>({
      baseApi: this.urlService.financeUrl,
      path,
      data,
      options: {headers: this.createClientHeaders(), abortController},
    })
  }

  /** An expert calls whoever sends one. However the service says that it has it: sent again, it would bring a second call. */
  protected sendLead(message: string, lead: object) {
    return this.ask(
      message,
      () =>
        this.networkService.post({
          baseApi: this.urlService.financeUrl,
          path: '/v1/sg/enquiry/lead',
          // The service knows of no other device.
          data: {deviceCustomCategory: 'android', ...lead},
          options: {headers: this.createClientHeaders(), validateStatuses: [202, 204]},
        }),
      // As a record, an error of the server itself would go unreported, and with it the lost lead.
      error => new Error(JSON.stringify(scrub(error))),
    )
  }
}
