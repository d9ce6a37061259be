import {makeAutoObservable, runInAction} from 'mobx'
import {Load} from '@/core/loading/Load'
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

/** A one-time code on its way: sent, typed and proved. */
export class CodeCheck {
  code = ''
  secondsToWait = 0
  problem?: 'code_wrong' | 'code_expired'
  readonly sending: Load<unknown, {otpId: string}>
  readonly checking: Load<string, void>
  private timer?: ReturnType<typeof setInterval>

  constructor({authenticator, recipient, prove}: Dependencies) {
    this.sending = new Load(() => authenticator.generateOTP(recipient))
    this.checking = new Load(async (code: string): Promise<void> => {
      const {result} = this.sending
      if (result.status !== 'success') return
      try {
        await prove(result.data!.otpId, code)
      } catch (error) {
        const refusal = codeOf(error)
        if (!refusal) throw error
        runInAction(() => (this.problem = refusal === 'ERR_EXPIRED_OTP' ? 'code_expired' : 'code_wrong'))
      }
    })
    makeAutoObservable<this, 'timer'>(this, {sending: false, checking: false, timer: false}, {autoBind: true})
  }

  /** A new code makes the one before worthless. */
  async send() {
    this.problem = undefined
    this.code = ''
    await this.sending.start()
    if (!this.sending.failure) this.pause()
  }

  private pause() {
    this.stop()
    this.secondsToWait = PAUSE
    this.timer = setInterval(() => {
      runInAction(() => this.secondsToWait--)
      if (this.secondsToWait <= 0) this.stop()
    }, 1000)
  }

  stop() {
    clearInterval(this.timer)
  }

  /** A whole code is checked by itself. */
  type(code: string) {
    this.code = code
    this.problem = undefined
    if (code.length === CODE_LENGTH) void this.checking.start(code)
  }
}
