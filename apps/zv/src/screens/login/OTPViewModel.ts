import {makeAutoObservable, runInAction} from 'mobx'
import {MAX_RETRY_COUNT, OTP_LENGTH, OtpVerificationType} from '@/core/account/oneTimeCode'
import {type FailureKind, failureKindOf} from '@/core/loading/failureKindOf'
import {outcomeOf} from '@/core/loading/outcomeOf'
import type {Result} from '@/core/older/network/OlderResult'
import {persist} from '@/core/older/persist'
import {captureException} from '@/core/report/captureException'
import type {AuthViewModel} from '@zv/base/account/AuthViewModel'
import type {Consent} from '@zv/base/account/Consent'
import type {UserManagementRemoteRepository} from '@zv/base/account/UserManagementRemoteRepository'

interface Dependencies {
  userManagementRepository: UserManagementRemoteRepository
  authModel: Pick<AuthViewModel, 'setAuthData'>
}

interface Purpose {
  /** An e-mail address, or a mobile number without its plus sign. */
  contact: string
  verificationType: OtpVerificationType
  consents?: readonly Consent[]
}

/** The last code that went to a contact. Until a moment there is no other one to be had. */
interface SentCode {
  otpId: string
  until: number
  /** Nothing may be typed either. */
  isSilentBanned: boolean
}

/** What is wrong with a code, or with asking for another one. */
type CodeError = 'incorrect_otp' | 'max_attempt_reached'

const WAIT_MS = 60_000

/** Proves with a one-time code that an address or a number is somebody's own, and signs in the owner of an address. */
export class OTPViewModel {
  otpCode = ''
  isLoading = false
  /** Why the service could not be asked. It says nothing about the code. */
  failure?: FailureKind = undefined
  /** The number is verified, or the owner of the address signed in. */
  isDone = false
  /** What has become of the code that was asked for last. */
  sending: 'loading' | 'success' | 'failure' = 'loading'
  /** By contact, so that who leaves and returns goes on with the code that they have. */
  otpTimerList: Record<string, SentCode> = {}
  private purpose: Purpose = {contact: '', verificationType: OtpVerificationType.Login}
  private isRefused = false
  /** Of a code that may have signed somebody in, and the answer got lost. It does so once. */
  private spentId?: string = undefined
  private retryCount = 0
  private now = Date.now()
  private clock?: ReturnType<typeof setInterval>
  /** Answers to an earlier visit are dropped. */
  private visit = {}
  private readonly persisted = persist<OTPViewModel>(this, 'otp-timer', ['otpTimerList'])

  constructor(private readonly dependencies: Dependencies) {
    makeAutoObservable<this, 'dependencies' | 'persisted' | 'clock' | 'visit'>(
      this,
      {dependencies: false, persisted: false, clock: false, visit: false, hydrateStore: false},
      {autoBind: true},
    )
  }

  hydrateStore() {
    return this.persisted.hydrateStore()
  }

  private get sent(): SentCode | undefined {
    return this.otpTimerList[this.purpose.contact]
  }
  private get secondsLeft() {
    return this.sent ? Math.max(0, Math.floor((this.sent.until - this.now) / 1000)) : 0
  }
  get isCodeReady() {
    return this.otpCode.length === OTP_LENGTH
  }
  get isMaxLimitReached() {
    return this.retryCount === MAX_RETRY_COUNT || (this.secondsLeft > 0 && this.sent!.isSilentBanned)
  }
  get isResendDisabled() {
    return this.secondsLeft > 0 || this.isMaxLimitReached
  }
  get error(): CodeError | 'spent_otp' | undefined {
    if (this.isMaxLimitReached) return 'max_attempt_reached'
    if (!this.isRefused) return undefined
    return this.isSpent ? 'spent_otp' : 'incorrect_otp'
  }
  private get isSpent() {
    return this.sent !== undefined && this.sent.otpId === this.spentId
  }
  /** The seconds until a new code may be sent. */
  get timerText() {
    return this.secondsLeft && !this.isMaxLimitReached ? String(this.secondsLeft) : ''
  }

  /** Sends a code, unless the contact has just got one. */
  async setupModel(purpose: Purpose) {
    this.reset()
    this.purpose = purpose
    this.tick()
    this.clock = setInterval(this.tick, 1000)
    const isRunning = ({until}: SentCode) => until > this.now && until <= this.now + WAIT_MS
    this.otpTimerList = Object.fromEntries(Object.entries(this.otpTimerList).filter(([, sent]) => isRunning(sent)))
    // Who was sent away for trying too often and comes back at once waits anew.
    if (this.isMaxLimitReached) this.wait(true)
    this.sending = this.sent?.otpId ? 'success' : 'failure'
    await this.generateOtp()
  }

  async generateOtp() {
    if (this.isResendDisabled || this.isLoading) return
    this.otpCode = ''
    this.isRefused = false
    this.sending = 'loading'
    const answer = await this.ask(this.dependencies.userManagementRepository.generateOTP(this.purpose.contact))
    if (!answer) return
    this.wait(false, answer.otp_id)
    // A message may be quicker than the answer.
    await this.verifyOtp()
  }

  /** A whole code is verified at once. */
  handleCodeChange(code: string) {
    if (this.isLoading && this.isCodeReady) return
    this.otpCode = code
    this.isRefused = false
    void this.verifyOtp()
  }

  /** Once more what the connection or the service has spoilt. */
  retry() {
    return this.sent?.otpId && this.isCodeReady ? this.verifyOtp() : this.generateOtp()
  }

  reset() {
    clearInterval(this.clock)
    this.visit = {}
    this.otpCode = ''
    this.isLoading = false
    this.isDone = false
    this.isRefused = false
    this.failure = undefined
    this.sending = 'loading'
    this.retryCount = 0
  }

  private async verifyOtp() {
    const otpId = this.sent?.otpId
    if (!otpId || !this.isCodeReady || this.isLoading) return
    if (!(await this.ask(this.dependencies.userManagementRepository.verifyOTP(this.otpCode, otpId)))) return
    if (this.purpose.verificationType === OtpVerificationType.PhoneNumberChange) this.finish()
    else await this.loginViaOTP(otpId)
  }

  private async loginViaOTP(otpId: string) {
    const {userManagementRepository, authModel} = this.dependencies
    const {contact: email, verificationType, consents = []} = this.purpose
    // Nobody has to wait with a code that is worth nothing any more, nor goes on with it when they return.
    this.sent!.until = this.now
    const answer = userManagementRepository.loginOTP({email, otp: this.otpCode, otpId})
    const login = await this.ask(answer)
    if (!login) {
      if (outcomeOf(await answer) === 'unknown') runInAction(() => (this.spentId = otpId))
      return
    }
    authModel.setAuthData(login)
    if (verificationType === OtpVerificationType.SignUp) {
      const choice = userManagementRepository.createCommunicationPreference({email, consents, accessToken: login.accessToken})
      void choice.then(taken => taken.isSuccessful || captureException(taken))
    }
    this.finish()
  }

  /** The answer, unless it is trouble or comes after the user has left. */
  private async ask<Answer extends object>(request: Promise<Result<Answer>>): Promise<Answer | undefined> {
    const {visit} = this
    this.isLoading = true
    this.failure = undefined
    const answer = await request
    if (visit !== this.visit) return undefined
    const trouble = troubleOf(answer)
    this.endLoading(trouble)
    return trouble ? undefined : (answer.data as Answer)
  }

  private endLoading(trouble?: CodeError | FailureKind) {
    this.isLoading = false
    if (this.sending === 'loading') this.sending = trouble ? 'failure' : 'success'
    if (trouble === 'max_attempt_reached') this.wait(true)
    else if (trouble === 'incorrect_otp' && this.isCodeReady) this.refuse()
    else this.failure = trouble === 'incorrect_otp' ? 'failed' : trouble
  }

  private refuse() {
    this.isRefused = true
    if (this.isSpent) return
    this.retryCount++
    if (this.retryCount === MAX_RETRY_COUNT) this.wait(true)
  }

  private wait(isSilentBanned: boolean, otpId = this.sent?.otpId ?? '') {
    this.tick()
    this.otpTimerList[this.purpose.contact] = {otpId, until: this.now + WAIT_MS, isSilentBanned}
  }

  private tick() {
    this.now = Date.now()
  }

  private finish() {
    delete this.otpTimerList[this.purpose.contact]
    this.isDone = true
  }
}

const REFUSALS: unknown[] = [400, 401, 'FAILURE', 'EXPIRED']

function troubleOf(answer: Result<{status?: string; accessToken?: string}>): CodeError | FailureKind | undefined {
  // Only the answer to a login has no status of its own.
  const status = !answer.isSuccessful ? answer.data.status : answer.data.accessToken ? 'SUCCESS' : answer.data.status
  if (status === 'SUCCESS') return undefined
  if (status === 429) return 'max_attempt_reached'
  return REFUSALS.includes(status) ? 'incorrect_otp' : failureKindOf(answer)
}
