import {makeAutoObservable, runInAction} from 'mobx'
import {type Consent, MAX_RETRY_COUNT, OTP_LENGTH, OtpVerificationType} from '@/core/constants/account'
import type {Result} from '@/core/older/network/OlderResult'
import {persist} from '@/core/older/persist'
import type {AuthViewModel} from '@zv/base/account/AuthViewModel'
import type {UserManagementRemoteRepository} from '@zv/base/account/UserManagementRemoteRepository'
import {type AuthError, processOTPError} from './authErrors'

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

const WAIT_MS = 60_000

/** Proves with a one-time code that an address or a number is somebody's own, and signs in the owner of an address. */
export class OTPViewModel {
  otpCode = ''
  isLoading = false
  /** The number is verified, or the owner of the address signed in. */
  isDone = false
  /** By contact, so that who leaves and returns goes on with the code that they have. */
  otpTimerList: Record<string, SentCode> = {}
  private purpose: Purpose = {contact: '', verificationType: OtpVerificationType.Login}
  private trouble: AuthError | null = null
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
  get error(): AuthError | null {
    return this.isMaxLimitReached ? 'max_attempt_reached' : this.trouble
  }
  /** The code is to blame, not the connection or the service. */
  get hasOtpError() {
    return this.error === 'incorrect_otp' || this.error === 'max_attempt_reached'
  }
  get timerText() {
    if (!this.secondsLeft || this.isMaxLimitReached) return ''
    const [minutes, seconds] = [Math.floor(this.secondsLeft / 60), this.secondsLeft % 60]
    return `(${String(minutes).padStart(2, '0')}.${String(seconds).padStart(2, '0')})`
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
    await this.generateOtp()
  }

  async generateOtp() {
    if (this.isResendDisabled || this.isLoading) return
    this.otpCode = ''
    const answer = await this.ask(this.dependencies.userManagementRepository.generateOTP(this.purpose.contact))
    if (answer) this.wait(false, answer.otp_id)
    // There was no code yet that could be wrong.
    else if (this.trouble === 'incorrect_otp') this.setTrouble('internal_error')
  }

  /** A whole code is verified at once. */
  handleCodeChange(code: string) {
    if (!this.sent || (this.isLoading && this.isCodeReady)) return
    this.otpCode = code
    this.trouble = null
    if (this.isCodeReady) void this.verifyOtp()
  }

  /** Once more what the connection or the service has spoilt. */
  retry() {
    return this.isCodeReady && this.sent ? this.verifyOtp() : this.generateOtp()
  }

  reset() {
    clearInterval(this.clock)
    this.visit = {}
    this.otpCode = ''
    this.isLoading = false
    this.isDone = false
    this.trouble = null
    this.retryCount = 0
  }

  private async verifyOtp() {
    const {otpId} = this.sent!
    if (await this.ask(this.dependencies.userManagementRepository.verifyOTP(this.otpCode, otpId))) {
      if (this.purpose.verificationType === OtpVerificationType.PhoneNumberChange) this.finish()
      else await this.loginViaOTP(otpId)
    } else if (this.trouble === 'incorrect_otp') {
      this.countRefusal()
    }
  }

  private async loginViaOTP(otpId: string) {
    const {userManagementRepository, authModel} = this.dependencies
    const {contact: email, verificationType, consents = []} = this.purpose
    const login = await this.ask(userManagementRepository.loginOTP({email, otp: this.otpCode, otpId}))
    if (!login) return
    authModel.setAuthData(login)
    if (verificationType === OtpVerificationType.SignUp) {
      void userManagementRepository.createCommunicationPreference({email, consents, accessToken: login.accessToken})
    }
    this.finish()
  }

  /** The answer, unless it is trouble or comes after the user has left. */
  private async ask<Answer extends object>(request: Promise<Result<Answer>>): Promise<Answer | undefined> {
    const {visit} = this
    this.isLoading = true
    this.trouble = null
    const answer = await request
    if (visit !== this.visit) return undefined
    const trouble = troubleOf(answer)
    runInAction(() => {
      this.isLoading = false
      if (trouble === 'max_attempt_reached') this.wait(true)
      else this.trouble = trouble
    })
    return trouble ? undefined : (answer.data as Answer)
  }

  private tick() {
    this.now = Date.now()
  }

  private wait(isSilentBanned: boolean, otpId = this.sent?.otpId ?? '') {
    this.tick()
    this.otpTimerList[this.purpose.contact] = {otpId, until: this.now + WAIT_MS, isSilentBanned}
  }

  private setTrouble(trouble: AuthError) {
    this.trouble = trouble
  }

  private countRefusal() {
    this.retryCount++
    if (this.retryCount === MAX_RETRY_COUNT) this.wait(true)
  }

  private finish() {
    delete this.otpTimerList[this.purpose.contact]
    this.isDone = true
  }
}

function troubleOf(answer: Result<object>): AuthError | null {
  if (!answer.isSuccessful) return processOTPError(answer)
  // Logins have none.
  const {status = 'SUCCESS'} = answer.data as {status?: string}
  if (status === 'SUCCESS') return null
  return ['FAILURE', 'EXPIRED'].includes(status) ? 'incorrect_otp' : 'internal_error'
}
