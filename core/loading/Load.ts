import {action, makeObservable, observableRef} from 'mobx'
import {failure, Loading, type Result, success} from '@/core/network/Result'
import {FetchInfo} from '@/core/older/FetchInfo'
import {UNKNOWN_ERROR_MESSAGE} from '@/core/older/network/errorRecords'
import {type FailedResult, Result as OlderResult, type SuccessfulResult} from '@/core/older/network/OlderResult'
import {captureException} from '@/core/report/captureException'
import {type FailureKind, failureKindOf} from './failureKindOf'

/** What an answer holds; repositories of the older layer wrap theirs. */
export type Answered<Answer> = Answer extends FailedResult ? never : Answer extends SuccessfulResult<infer Value> ? Value : Answer

type Asked<Query> = unknown extends Query ? [] : [query: Query]

/**
 * One load of a view model. Only the newest question counts: an earlier one is aborted, and what it still answers is dropped.
 *
 *   readonly profile = new Load((agentId: number) => this.agentRepository.getProfile(agentId))
 *   …
 *   void viewModel.profile.start(7)
 *   <Loaded load={viewModel.profile} … />
 */
export class Load<Query, Answer> extends FetchInfo {
  /** What there is to show. */
  result: Result<Answered<Answer>> = Loading
  /** How the last question ended. When it was asked `again`, the earlier answer is still there. */
  failure: FailureKind | undefined = undefined
  private asked: Asked<Query> | undefined
  private control = new AbortController()

  /** View models that keep the answer in fields of their own `take` it, at the same moment as the loading ends. */
  constructor(
    private readonly request: (query: Query, control: AbortController) => Promise<Answer>,
    private readonly take: (value: Answered<Answer>, query: Query) => void = () => {},
  ) {
    super()
    makeObservable<this, 'begin' | 'succeed' | 'fail'>(this, {
      result: observableRef,
      failure: observableRef,
      begin: action,
      succeed: action,
      fail: action,
      reset: action,
    })
  }

  /** Nothing of an earlier answer is left. */
  start(...asked: Asked<Query>): Promise<void> {
    return this.ask(asked, Loading)
  }

  /** The same question once more. What is there stays until the answer has come, and if none comes. */
  readonly again = async () => {
    if (this.asked) await this.ask(this.asked, this.result.status === 'success' ? this.result : Loading)
  }

  override reset() {
    super.reset()
    this.control.abort()
    this.control = new AbortController()
    this.asked = undefined
    this.result = Loading
    this.failure = undefined
  }

  private async ask(asked: Asked<Query>, shown: Result<Answered<Answer>>) {
    const control = this.begin(asked, shown)
    const [query] = asked as [Query]
    try {
      const answer = await this.request(query, control)
      if (control !== this.control) return
      if (answer instanceof OlderResult && !answer.isSuccessful) this.fail(answer, answer.data.message || UNKNOWN_ERROR_MESSAGE)
      else this.succeed((answer instanceof OlderResult ? answer.data : answer) as Answered<Answer>, query)
    } catch (error) {
      if (control !== this.control) return
      captureException(error)
      this.fail(error, error)
    }
  }

  private begin(asked: Asked<Query>, shown: Result<Answered<Answer>>) {
    this.control.abort()
    this.control = new AbortController()
    this.asked = asked
    this.result = shown
    this.failure = undefined
    this.startLoading()
    return this.control
  }

  private succeed(value: Answered<Answer>, query: Query) {
    this.take(value, query)
    this.result = success(value)
    this.endLoading()
  }

  private fail(cause: unknown, error: unknown) {
    if (this.result === Loading) this.result = failure(cause)
    this.failure = failureKindOf(cause)
    this.endLoading(error)
  }
}
