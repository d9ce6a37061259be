import {makeAutoObservable, runInAction} from 'mobx'
import {Load} from '@/core/loading/Load'
import {outcomeOf} from '@/core/loading/outcomeOf'
import type {Authenticator} from '@kvt/user/Authenticator'
import {codeOf} from '@kvt/user/codeOf'

export const CODE_LENGTH = 5
/** Seconds before another code may be sent. */
const PAUSE = 60

interface Dependencies {
  authenticator: Pick<Authenticator, 'generateOTP'>
  recipient: string
  /** Proves the code; fails when it is wrong. */
  prove: (otpId: string, code: string) => Promise<unknown>
}

/** What to say of a refused code, by the service's word for it. */
const problems = {ERR_EXPIRED_OTP: 'code_expired', ERR_TOO_MANY_TRIES: 'code_tries'} as const

/** A one-time code on its way: sent, typed and proved. */
export class CodeCheck {
  code = ''
  secondsToWait = 0
  problem?: 'code_wrong' | 'code_spent' | 'codes_sent' | (typeof problems)[keyof typeof problems]
  readonly sending: Load<unknown, {otpId: string}>
  readonly checking: Load<string, void>
  private timer?: ReturnType<typeof setInterval>
  /** The service may have taken it, and its answer got lost. It takes a code once. */
  private lost?: string

  constructor({authenticator, recipient, prove}: Dependencies) {
    this.sending = new Load(async () => {
      try {
        return await authenticator.generateOTP(recipient)
      } catch (error) {
        if (codeOf(error) === 'ERR_TOO_MANY_TRIES') runInAction(() => (this.problem = 'codes_sent'))
        throw error
      }
    })
    this.checking = new Load(async (code: string): Promise<void> => {
      try {
        await prove(this.otpId!, code)
      } catch (error) {
        const refusal = codeOf(error)
        if (!refusal) {
          if (outcomeOf(error) === 'unknown') this.lost = code
          throw error
        }
        const spent = problems[refusal as keyof typeof problems] ?? (code === this.lost ? 'code_spent' : undefined)
        runInAction(() => (this.problem = spent ?? 'code_wrong'))
        // Nobody has to wait with a code that is worth nothing any more.
        if (spent) this.endPause()
      }
    })
    makeAutoObservable<this, 'timer' | 'lost'>(this, {sending: false, checking: false, timer: false, lost: false}, {autoBind: true})
  }

  private get otpId() {
    const {result} = this.sending
    return result.status === 'success' ? result.data!.otpId : undefined
  }

  /** A new code makes the one before worthless. */
  async send() {
    this.problem = undefined
    this.code = ''
    this.lost = undefined
    this.checking.reset()
    await this.sending.start()
    if (this.sending.failure) return
    this.pause()
    // Letters may be quicker than the answer.
    this.check()
  }

  private pause() {
    this.stop()
    this.secondsToWait = PAUSE
    this.timer = setInterval(() => {
      runInAction(() => this.secondsToWait--)
      if (this.secondsToWait <= 0) this.stop()
    }, 1000)
  }

  private endPause() {
    this.stop()
    this.secondsToWait = 0
  }

  stop() {
    clearInterval(this.timer)
  }

  type(code: string) {
    this.code = code
    this.problem = undefined
    this.checking.reset()
    this.check()
  }

  /** A whole code is checked by itself. */
  check() {
    if (this.otpId && this.code.length === CODE_LENGTH) void this.checking.start(this.code)
  }
}
