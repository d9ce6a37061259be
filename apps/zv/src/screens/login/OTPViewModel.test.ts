/*
 * Plays visits to the code page against a mocked service and a fake clock. `newModel` gives each
 * test a fresh view model with its service calls spied on; `setupModel` opens a visit, `type`
 * enters a code, `pass` lets time go by and `reset` ends the visit. The tests then compare the
 * model's public state and the calls, such as which code id went out. A reset at the end also
 * stops the interval that the visit has started.
 */
import {OtpVerificationType} from '@/core/account/oneTimeCode'
import {type ErrorRecord, noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {coreMembers} from '@zv/base/store/AppStore'
import {OTPViewModel} from './OTPViewModel'

const {Login, SignUp, PhoneNumberChange} = OtpVerificationType
const ann = {contact: 'ann@example.com', verificationType: Login}
const ben = {contact: 'ben@example.com', verificationType: Login}
const found = <T>(data: T) => new Result(true, data, 200)
/**
 * Has no status, like any answer to a login: the model takes the access token for success.
 */
const tokens = {accessToken: 'a', refreshToken: 'r'}

/** A service that sends codes with ids of their own and takes every one of them. */
function newModel() {
  const {userManagementRepository: service} = coreMembers.newStore()
  const setAuthData = jest.fn()
  const otp = new OTPViewModel({userManagementRepository: service, authModel: {setAuthData}})
  let id = 0
  const generate = jest.spyOn(service, 'generateOTP').mockImplementation(async () => found({status: 'SUCCESS', otp_id: `id${++id}`}))
  const verify = jest.spyOn(service, 'verifyOTP').mockImplementation(async () => found({status: 'SUCCESS'}))
  const login = jest.spyOn(service, 'loginOTP').mockImplementation(async () => found(tokens))
  const agree = jest.spyOn(service, 'createCommunicationPreference').mockResolvedValue(found(''))
  // `handleCodeChange` returns no promise for its checks. Advancing by zero lets the pending
  // answers run through, from verifying to login, without moving the clock.
  const type = async (code = '123456') => {
    otp.handleCodeChange(code)
    await jest.advanceTimersByTimeAsync(0)
  }
  return {otp, generate, verify, login, agree, setAuthData, type}
}
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000)

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// The first three blame the code. A 429 bans at once, on the very first try, and the others set
// only `failure`, so they use up no try.
test.each<[string, ErrorRecord | string | undefined, object]>([
  ['a wrong code', 'FAILURE', {error: 'incorrect_otp', failure: undefined}],
  ['an old code', 'EXPIRED', {error: 'incorrect_otp', failure: undefined}],
  ['a refusal', {message: '', status: 400}, {error: 'incorrect_otp', failure: undefined}],
  ['too many tries', {message: '', status: 429}, {error: 'max_attempt_reached', failure: undefined}],
  ['no connection', noNetworkError, {error: undefined, failure: 'offline'}],
  ['a failure without an answer', {message: ''}, {error: undefined, failure: 'failed'}],
  ['a failing service', {message: '', status: 503}, {error: undefined, failure: 'failed'}],
  ['an answer that nobody knows', 'MAYBE', {error: undefined, failure: 'failed'}],
  ['an answer that says neither', undefined, {error: undefined, failure: 'failed'}],
])('%s signs nobody in and is told apart', async (_, answer, trouble) => {
  const {otp, verify, setAuthData, type} = newModel()
  await otp.setupModel(ann)
  verify.mockResolvedValueOnce(typeof answer === 'object' ? failedResult(answer) : found({status: answer as 'FAILURE'}))
  await type()
  expect(otp).toMatchObject({...trouble, otpCode: '123456', isDone: false})
  expect(setAuthData).not.toHaveBeenCalled()
  otp.reset()
})

test('a bad connection costs no try, and the code that was typed goes again', async () => {
  const {otp, verify, login, type} = newModel()
  await otp.setupModel(ann)
  verify.mockResolvedValue(failedResult(noNetworkError))
  await type()
  // Makes six failures with the first one, twice the three tries that wrong codes would get.
  for (let time = 0; time < 5; time++) await otp.retry()
  expect(otp.isMaxLimitReached).toBe(false)
  verify.mockResolvedValue(found({status: 'SUCCESS'}))
  await otp.retry()
  expect(login.mock.calls).toEqual([[{email: ann.contact, otp: '123456', otpId: 'id1'}]])
  expect(otp.isDone).toBe(true)
  otp.reset()
})

test.each([
  ['may have been done counts no try, and leads to a new code', true],
  ['was never asked for can be entered again', false],
])('a code whose login %s', async (_, mayHaveArrived) => {
  const {otp, generate, verify, login, type} = newModel()
  await otp.setupModel(ann)
  login.mockResolvedValue(failedResult({...noNetworkError, ...(mayHaveArrived && {mayHaveArrived})}))
  await type()
  expect(otp).toMatchObject({failure: 'offline', error: undefined})
  verify.mockResolvedValue(found({status: 'FAILURE'}))
  // The lost login has marked id1 as spent, and refusals of a spent code are not counted. In the
  // other case the three of them reach the limit.
  for (let time = 0; time < 3; time++) await type()
  expect(otp.error).toBe(mayHaveArrived ? 'spent_otp' : 'max_attempt_reached')
  // The login attempt has ended the wait of id1, so a new code can be had at once, unless the
  // limit forbids it.
  await otp.generateOtp()
  expect(generate).toHaveBeenCalledTimes(mayHaveArrived ? 2 : 1)
  await type()
  expect(otp.error).toBe(mayHaveArrived ? 'incorrect_otp' : 'max_attempt_reached')
  otp.reset()
})

test('a code is called sent once it was', async () => {
  const {otp, generate} = newModel()
  let send!: (answer: Result) => void
  generate.mockReturnValueOnce(new Promise(resolve => (send = resolve)))
  const visit = otp.setupModel(ann)
  expect(otp.sending).toBe('loading')
  send(failedResult(noNetworkError))
  await visit
  expect(otp.sending).toBe('failure')
  await otp.retry()
  expect(otp.sending).toBe('success')
  otp.reset()
  // It is still the one to enter.
  await otp.setupModel(ann)
  // The two calls are the failed one and its retry; the new visit finds id1 still running and asks
  // for nothing.
  expect([otp.sending, generate.mock.calls.length]).toEqual(['success', 2])
  otp.reset()
})

test('three wrong codes end the visit. Who comes back waits a minute, and then gets a new code', async () => {
  const {otp, generate, verify, type} = newModel()
  await otp.setupModel(ann)
  verify.mockResolvedValue(found({status: 'FAILURE'}))
  for (const code of ['111111', '222222', '333333']) await type(code)
  await pass(61)
  // The minute is over, but the three tries of this visit still count, which keeps the limit and
  // leaves the timer blank.
  expect(otp).toMatchObject({error: 'max_attempt_reached', isResendDisabled: true, timerText: ''})

  for (const code of ['111111', '222222', '333333']) await type(code)
  otp.reset()
  await otp.setupModel(ann)
  await pass(61)
  expect(otp).toMatchObject({error: undefined, isResendDisabled: false})
  await type('444444')
  await otp.generateOtp()
  expect(otp).toMatchObject({error: undefined, otpCode: ''})
  // One for the first visit, one on the return, when the ban had already run out, and one asked
  // for just now.
  expect(generate).toHaveBeenCalledTimes(3)
  otp.reset()
})

test('who leaves and returns within a minute goes on with the code that was sent, and nobody else does', async () => {
  const {otp, generate, verify, type} = newModel()
  await otp.setupModel(ann)
  await pass(20)
  // Sixty seconds less the twenty that have passed.
  expect(otp.timerText).toBe('40')
  otp.reset()
  generate.mockResolvedValueOnce(failedResult(noNetworkError))
  await otp.setupModel(ben)
  await type()
  // No code has gone to the second contact, and the first one's is kept under its own contact, so
  // there is no id to verify these digits with.
  expect([verify.mock.calls, otp.failure]).toEqual([[], 'offline'])
  otp.reset()

  await otp.setupModel(ann)
  expect(generate).toHaveBeenCalledTimes(2)
  await type()
  expect(verify).toHaveBeenCalledWith('123456', 'id1')
  otp.reset()
})

test('an answer that comes after somebody has left signs nobody in', async () => {
  const {otp, login, setAuthData, type} = newModel()
  let answer: (result: Result<typeof tokens>) => void
  login.mockReturnValue(new Promise(resolve => (answer = resolve)))
  await otp.setupModel(ann)
  await type()
  // Starts a new visit object, which makes the pending answer stale: it is dropped when it comes,
  // before `setAuthData`.
  otp.reset()
  answer!(found(tokens))
  await pass(1)
  expect([setAuthData.mock.calls, otp.isDone]).toEqual([[], false])
})

test('a new user’s choices follow the login, and a verified number signs nobody in', async () => {
  const {otp, login, agree, type} = newModel()
  await otp.setupModel({...ann, verificationType: SignUp, consents: ['News']})
  await type()
  expect(agree).toHaveBeenCalledWith({email: ann.contact, consents: ['News'], accessToken: 'a'})
  await otp.setupModel({contact: '6590010199', verificationType: PhoneNumberChange})
  await type()
  // The one login is from the sign-up before. A changed number is done as soon as its code is
  // verified.
  expect([login.mock.calls.length, otp.isDone]).toEqual([1, true])
  otp.reset()
})
