import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import type {ErrorRecord} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import type {Answer} from '@/core/older/network/sendRequest'
import {captureException} from '@/core/report/captureException'

const tags = {team: 'fintech'}

/** Ground of what asks the finance service. Its failures are reported to the finance team. */
export class FinanceServiceRepository extends BaseRemoteRepository {
  protected async ask<Value>(message: string, request: () => Promise<Pick<Answer<Value>, 'data' | 'status'>>): Promise<Result<Value>> {
    try {
      const {data, status} = await request()
      return new Result(true, data, status)
    } catch (error) {
      captureException(error, {extras: {message}, tags})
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
  protected async sendLead(message: string, lead: object) {
    const answer = await this.ask(message, () =>
      this.networkService.post({
        baseApi: this.urlService.financeUrl,
        path: '/v1/sg/enquiry/lead',
        // The service knows of no other device.
        data: {deviceCustomCategory: 'android', ...lead},
        options: {headers: this.createClientHeaders(), validateStatuses: [202, 204]},
      }),
    )
    // Those of a server go unreported elsewhere, but here somebody waits for a call.
    if (answer.status >= 500) captureException(new Error(`A lead was refused: ${answer.status}`), {extras: {message}, tags})
    return answer
  }
}
