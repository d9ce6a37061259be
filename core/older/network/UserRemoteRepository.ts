import {captureException} from '@/core/report/captureException'
import {BaseRemoteRepository} from './BaseRemoteRepository'
import {type ErrorRecord, notLoggedInError} from './errorRecords'
import {failedResult, Result} from './OlderResult'
import type {Answer} from './sendRequest'

/** Ground of repositories that hold what is a user's: while nobody is signed in they ask for nothing. */
export class UserRemoteRepository extends BaseRemoteRepository {
  /** Of its reports, where a team looks for them. */
  protected readonly tags?: Record<string, string>

  /** A failure is reported with the `extras`, if there are any. */
  protected async ask<T>(request: () => Promise<Pick<Answer<T>, 'data' | 'status'>>, extras?: Record<string, unknown>): Promise<Result<T>> {
    if (!this.authViewModel?.isLoggedIn) return failedResult(notLoggedInError)
    try {
      const {data, status} = await request()
      return new Result(true, data, status)
    } catch (error) {
      if (extras) captureException(error, {extras, tags: this.tags})
      return failedResult(error as ErrorRecord)
    }
  }
}
