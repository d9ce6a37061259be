/*
 * Runs the pages for signing in, letter links, codes and account deletion with chosen answers from
 * the service, among them answers that are lost, late or meant for somebody who has since left. A
 * test typically sets up the answers, keeps a login if it needs one, renders a page and works it
 * by its labels and roles. It then looks at the open routes, the messages or the tokens. The login
 * and the messages belong to their modules and outlive a single test, which is why tests end the
 * login they began.
 */
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react'
import {login} from '@/core/account/login'
import {refuseLogin} from '@/core/account/testing/refuseLogin'
import {ConnectionError} from '@/core/network/errors'
import {messages} from '@kvt/kit/messages'
import {navigationRef} from '@kvt/navigation/navigationRef'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {type Account, queryUserAccount} from '@kvt/user/account'
import {Authenticator} from '@kvt/user/Authenticator'
import {Gate, type LeadType} from '@kvt/user/Gate'
import {useEmailCheck} from '@kvt/user/useSignIn'
import {userMembers} from '@kvt/user/useUser'
import {ConfirmationScreen} from './ConfirmationScreen'
import {DeleteAccountScreen} from './DeleteAccountScreen'
import {LoginSignUpScreen} from './LoginSignUpScreen'
import {VerifyCodeScreen} from './VerifyCodeScreen'

// Puts a mock in place of the account module, so tests that keep a login say what queryUserAccount
// answers.
jest.mock('@kvt/user/account')
/**
 * Spies on the prototype, so it also reaches an Authenticator that a store makes later. The cast
 * drops the method's own types and lets a test answer with just the part it needs.
 */
const service = (method: keyof Authenticator) => jest.spyOn(Authenticator.prototype, method) as jest.SpyInstance

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('a good link stays good while the service can’t be reached', async () => {
  // The first try fails for want of a connection and the second succeeds. Had the failure been
  // taken for a bad token, there would be no Retry to press.
  service('verifyResetPasswordToken').mockRejectedValueOnce(new ConnectionError()).mockResolvedValueOnce({})
  const {opened} = renderInApp({Home: () => null, Confirmation: ConfirmationScreen})
  act(() => navigationRef.navigate('Confirmation', {section: 'reset-password', token: 't0k'}))
  fireEvent.click(await screen.findByRole('button', {name: 'Retry'}))
  // An exact match with one route: the confirmation page has given way to the new one and doesn't
  // wait behind it.
  await waitFor(() => expect(opened()).toEqual([{name: 'Gating', params: {screen: 'UpdatePassword', params: {token: 't0k'}}}]))
})

test.each([
  [{}, 'Your address is confirmed'],
  [new Error('{"code": "ERR_INVALID_TOKEN"}'), 'This link no longer works'],
])('who is signed in hears what became of their letter’s link, and isn’t asked to log in (%#)', async (answer, title) => {
  jest.mocked(queryUserAccount).mockResolvedValue({email: 'ann@x.example'} as Account)
  // One mock serves both cases: an Error is thrown as the service's refusal, while the empty
  // object just lets the call succeed.
  service('verifyEmail').mockImplementationOnce(async () => {
    if (answer instanceof Error) throw answer
  })
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  const {opened} = renderInApp({Home: () => null, Confirmation: ConfirmationScreen}, {store: userMembers.newStore()})
  act(() => navigationRef.navigate('Confirmation', {token: 't0k'}))
  await screen.findByRole('dialog', {name: title})
  // No route is left open, neither the confirmation nor a login page; the outcome is told in a
  // dialog alone.
  expect(opened()).toEqual([])
  act(messages.close)
  await act(() => login.end())
})

test('a letter’s link that was judged while another page covered it leads on afterwards', async () => {
  let judge!: (valid: object) => void
  // The promise stays open until judge is called. Its executor runs at once, so judge is set
  // before anything can use it.
  service('verifyResetPasswordToken').mockReturnValueOnce(new Promise(resolve => (judge = resolve)))
  const {opened, goBack} = renderInApp({Home: () => null, Confirmation: ConfirmationScreen, Me: () => null})
  act(() => navigationRef.navigate('Confirmation', {section: 'reset-password', token: 't0k'}))
  act(() => navigationRef.navigate('Me'))
  await act(async () => judge({}))
  // The verdict is in, yet both pages stay as they were, since the one it concerns is covered.
  // Only going back lets it lead on.
  expect(opened()).toMatchObject([{name: 'Confirmation'}, {name: 'Me'}])
  goBack()
  await waitFor(() => expect(opened()).toEqual([{name: 'Gating', params: {screen: 'UpdatePassword', params: {token: 't0k'}}}]))
})

test('who comes from the older system is led to a new password', async () => {
  // The code of a refusal travels as JSON in the error's message, here and in the tests below.
  service('emailLogin').mockRejectedValue(new Error('{"code": "ERR_MIGRATED_USER"}'))
  const {opened} = renderInApp({LoginSignUp: LoginSignUpScreen}, {params: {mode: 'password', email: 'moved@zorvani.example'}})
  fireEvent.change(screen.getByLabelText('Password'), {target: {value: 'as-ever-1'}})
  fireEvent.click(screen.getByRole('button', {name: 'Log in'}))
  await waitFor(() => expect(opened()).toMatchObject([{name: 'ForgotPassword', params: {isRequired: true}}]))
})

test('an account that is gone is told to be, though the answer got lost', async () => {
  jest.mocked(queryUserAccount).mockResolvedValue({id: '7', email: 'ann@x.example'} as Account)
  // The account is found before the deletion and no longer afterwards. That second lookup is what
  // shows that the deletion went through, although its own answer was an error.
  service('findAccount').mockResolvedValueOnce({id: '7'}).mockResolvedValue(undefined)
  service('deleteAccount').mockRejectedValue(new Error('Bad gateway'))
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  renderInApp({DeleteAccount: DeleteAccountScreen}, {store: userMembers.newStore()})
  fireEvent.change(await screen.findByLabelText('Email address'), {target: {value: 'ann@x.example'}})
  fireEvent.click(screen.getByRole('button', {name: 'Delete account'}))
  await screen.findByRole('heading', {name: 'Your account has been deleted'})
  expect(login.tokens()).toBeUndefined()
})

test.each([
  ['is there', {}],
  ['got lost', new Error('Bad gateway')],
])('a deletion ends only the login that it was asked with, whose answer %s', async (_, outcome) => {
  jest.mocked(queryUserAccount).mockResolvedValue({id: '7', email: 'ann@x.example'} as Account)
  service('findAccount').mockResolvedValueOnce({id: '7'}).mockResolvedValue(undefined)
  // Held open so that the login can change hands while the deletion is still on its way.
  const answer = Promise.withResolvers<object>()
  const deletion = service('deleteAccount').mockReturnValue(answer.promise)
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  renderInApp({DeleteAccount: DeleteAccountScreen}, {store: userMembers.newStore()})
  fireEvent.change(await screen.findByLabelText('Email address'), {target: {value: 'ann@x.example'}})
  fireEvent.click(screen.getByRole('button', {name: 'Delete account'}))
  await waitFor(() => expect(deletion).toHaveBeenCalled())
  // The first login ends and another takes its place before the answer arrives, so the answer
  // finds the tokens of 'u2'.
  await act(async () => {
    await login.end()
    login.keep({accessToken: 'b', refreshToken: 's'}, 'u2')
  })
  await act(async () => (outcome instanceof Error ? answer.reject(outcome) : answer.resolve(outcome)))
  // The second login keeps its token and no message is shown, whether the deletion succeeded or
  // its answer was lost.
  expect([login.tokens()?.accessToken, messages.shown]).toEqual(['b', undefined])
  expect(screen.queryByText('Your account has been deleted')).toBeNull()
  await act(() => login.end())
})

test('who has left the page hears that their account could not be deleted', async () => {
  jest.mocked(queryUserAccount).mockResolvedValue({id: '7', email: 'ann@x.example'} as Account)
  // Here the account is still found after the failed deletion, so it really wasn't deleted.
  service('findAccount').mockResolvedValue({id: '7'})
  const answer = Promise.withResolvers<object>()
  const deletion = service('deleteAccount').mockReturnValue(answer.promise)
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  const {goBack} = renderInApp({Home: () => null, DeleteAccount: DeleteAccountScreen}, {store: userMembers.newStore()})
  act(() => navigationRef.navigate('DeleteAccount'))
  fireEvent.change(await screen.findByLabelText('Email address'), {target: {value: 'ann@x.example'}})
  fireEvent.click(screen.getByRole('button', {name: 'Delete account'}))
  await waitFor(() => expect(deletion).toHaveBeenCalled())
  // The page is gone before the refusal comes, so the failure has to be told in a dialog that
  // doesn't depend on it.
  goBack()
  await act(async () => answer.reject(new Error('Bad gateway')))
  await screen.findByRole('dialog', {name: 'We couldn’t delete your account'})
  act(messages.close)
  await act(() => login.end())
})

test('an address that is proved after its owner has left is not added to the next account', async () => {
  jest.mocked(queryUserAccount).mockResolvedValue({id: '7'} as Account)
  service('generateOTP').mockResolvedValue({otpId: 'o1'})
  const answer = Promise.withResolvers<object>()
  const proof = service('verifyOTP').mockReturnValue(answer.promise)
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  const store = userMembers.newStore()
  const update = jest.spyOn(store.user, 'addEmail')
  renderInApp({VerifyCode: VerifyCodeScreen}, {params: {recipient: 'ann@x.example', reason: 'newEmail'}, store})
  // No button is pressed: a full code is sent for checking by itself.
  fireEvent.change(screen.getByLabelText('One-time code'), {target: {value: '12345'}})
  await waitFor(() => expect(proof).toHaveBeenCalled())
  // The login passes from 'u1' to 'u2' before the proof is answered. The page compares the user's
  // id from before the call with the one after it, and stops short of addEmail when they differ.
  await act(async () => {
    await login.end()
    login.keep({accessToken: 'b', refreshToken: 's'}, 'u2')
    answer.resolve({})
  })
  expect(update).not.toHaveBeenCalled()
  await act(() => login.end())
})

test.each([
  ['takes', true, 1],
  ['does not take', false, 2],
])('an account that %s the address that was proved for it (%p) costs as many codes', async (_, isTaken, codes) => {
  jest.mocked(queryUserAccount).mockResolvedValue({id: '7'} as Account)
  // Counts the codes. An address that is taken needs the one sent on arrival. One that isn't
  // replaces the page with a VerifyCode for 'newAccount', which sends a second as it opens.
  const sending = service('generateOTP').mockResolvedValue({otpId: 'o1'})
  service('verifyOTP').mockResolvedValue({})
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  const store = userMembers.newStore()
  const add = jest.spyOn(store.user, 'addEmail').mockResolvedValue(isTaken)
  const pass = jest.spyOn(store.gate, 'pass')
  renderInApp({VerifyCode: VerifyCodeScreen}, {params: {recipient: 'ann@x.example', reason: 'newEmail'}, store})
  fireEvent.change(screen.getByLabelText('One-time code'), {target: {value: '12345'}})
  await waitFor(() => expect(add).toHaveBeenCalledWith('ann@x.example'))
  await waitFor(() => expect(sending).toHaveBeenCalledTimes(codes))
  // The gate passes only if the address was added; otherwise the code for the new account is still
  // to be entered.
  expect(pass).toHaveBeenCalledTimes(isTaken ? 1 : 0)
  // Nobody is led into another account without a word.
  expect(Boolean(screen.queryByText(/your saved homes stay with the one you have now/))).toBe(!isTaken)
  await act(() => login.end())
})

test.each([
  [true, 'Your account has been deleted'],
  [false, 'Delete account'],
])('without an address, an account is told to be gone when its login ends after a lost answer: %s', async (isLost, title) => {
  jest.mocked(queryUserAccount).mockResolvedValue({id: '7'} as Account)
  // Stands for a service that no longer knows the login: it is refused first, then the request
  // fails with 401.
  const deletion = service('deleteAccount').mockImplementation(async () => {
    await refuseLogin()
    throw Object.assign(new Error('Unauthorized'), {status: 401})
  })
  // Comes before the 401 for one call only. After a lost answer, the 401 on the next try is read
  // as a sign that the account is gone; without one, it is merely a login that ran out.
  if (isLost) deletion.mockRejectedValueOnce(new Error('Bad gateway'))
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  renderInApp({DeleteAccount: DeleteAccountScreen}, {store: userMembers.newStore()})
  const press = async () => {
    fireEvent.click(await screen.findByRole('button', {name: 'Delete account'}))
    // The page and the dialog both have a button called "Delete account", so the second press is
    // looked up within the dialog.
    const question = within(await screen.findByRole('dialog', {name: 'Delete your account?'}))
    question.getByText(/saved homes will be gone/)
    // Counted anew at each press, so that every confirmation must lead to exactly one more
    // request.
    const tries = deletion.mock.calls.length
    await act(async () => fireEvent.click(question.getByRole('button', {name: 'Delete account'})))
    expect(deletion).toHaveBeenCalledTimes(tries + 1)
  }
  await press()
  if (isLost) {
    await screen.findByText(/^That didn’t work/)
    await press()
  }
  await waitFor(() => expect(login.tokens()).toBeUndefined())
  await screen.findByRole('heading', {name: title})
  // The notice that the login has run out belongs to the plain 401; beside the news of a deletion
  // it would mislead.
  expect(Boolean(screen.queryByText(/^Your login has run out/))).toBe(!isLost)
  // Nobody comes back to an account that is gone.
  await waitFor(() => expect(login.owner()).toBe(isLost ? undefined : 'u1'))
  await act(() => login.end())
})

test('who is signed in can phone without a connection, and is never asked who they are because it is missing', async () => {
  service('verifyUserExist').mockResolvedValue({isEmailVerified: true})
  jest.mocked(queryUserAccount).mockRejectedValue(new ConnectionError())
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  let mayGoOn!: ReturnType<typeof useEmailCheck>
  // A component that draws nothing and only hands the hook's function out to the test.
  const Asker = () => void (mayGoOn = useEmailCheck())
  const {opened} = renderInApp(<Asker />, {store: userMembers.newStore()})
  const press = (triggerPoint: LeadType = 'enquiry') => act(() => mayGoOn({triggerPoint, source: 'srp'}))
  // A call goes ahead although the account can't be loaded. The enquiry below needs the account's
  // address, so the same lack of connection stops it with an error page, not with a question about
  // who they are.
  expect(await press('call')).toBe(true)
  expect(opened()).toEqual([])
  expect(await press()).toBe(false)
  expect(opened()).toEqual([{name: 'Gating', params: {screen: 'ErrorScreen', params: {isOffline: true, isReport: false}}}])
  // Once the account can be read, the same enquiry goes through.
  jest.mocked(queryUserAccount).mockResolvedValue({email: 'demo@zorvani.example'} as Account)
  expect(await press()).toBe(true)
  await login.end()
})

test('a code that was typed before the service had an answer counts, and can be sent again after a lost connection', async () => {
  let answer!: (sent: {otpId: string}) => void
  // Leaves the request for a code unanswered while the code is typed. Without an otpId there is
  // nothing to check it against, so otpLogin has to wait.
  service('generateOTP').mockReturnValue(new Promise(resolve => (answer = resolve)))
  const otpLogin = service('otpLogin').mockRejectedValue(new ConnectionError())
  renderInApp({VerifyCode: VerifyCodeScreen}, {params: {recipient: 'ann@x.example', reason: 'signup'}})
  fireEvent.change(screen.getByLabelText('One-time code'), {target: {value: '12345'}})
  expect(otpLogin).not.toHaveBeenCalled()
  await act(async () => answer({otpId: 'o1'}))
  await screen.findByText(/^No connection/)
  // Set before the second press, so that a different message proves that the code was really tried
  // again.
  otpLogin.mockRejectedValue(new Error('{"code": "ERR_TOO_MANY_TRIES"}'))
  fireEvent.click(screen.getByRole('button', {name: 'Try again'}))
  await screen.findByText(/^Too many wrong codes/)
  // Both tries carry the same code and otpId: trying again neither asks for a new code nor needs
  // the old one typed again.
  expect(otpLogin.mock.calls).toEqual(Array(2).fill(['ann@x.example', 'o1', '12345']))
})

test('a code is called sent once it was', async () => {
  service('generateOTP').mockRejectedValueOnce(new ConnectionError()).mockResolvedValue({otpId: 'o1'})
  renderInApp({VerifyCode: VerifyCodeScreen}, {params: {recipient: '+60123456789', reason: 'number'}})
  // The text is matched whole, so this also shows that the reason for the code is left out while
  // none could be sent.
  await screen.findByText('We couldn’t send a code to +60123456789.')
  fireEvent.click(screen.getByRole('button', {name: 'Send a new code'}))
  await screen.findByText('We’ve sent a code to +60123456789. Your enquiry goes out once you’ve entered it.')
})

test.each([
  ['may have arrived', true, /^This code no longer works/],
  ['never left the phone', false, /^That’s not the code/],
])('a code is refused after a try that %s', async (_, mayHaveArrived, problem) => {
  service('generateOTP').mockResolvedValue({otpId: 'o1'})
  // The first try is lost and the second is refused. If the first may have arrived, it may have
  // used the code up, so the refusal isn't blamed on a typing mistake.
  service('otpLogin').mockRejectedValueOnce(new ConnectionError(mayHaveArrived)).mockRejectedValue(new Error('{"code": "ERR_INVALID_OTP"}'))
  renderInApp({VerifyCode: VerifyCodeScreen}, {params: {recipient: 'ann@x.example', reason: 'login'}})
  // Waits for the countdown, which shows that the code was sent and that another can't be had yet.
  await screen.findByRole('button', {name: /^Send a new code in/})
  fireEvent.change(screen.getByLabelText('One-time code'), {target: {value: '12345'}})
  fireEvent.click(await screen.findByRole('button', {name: 'Try again'}))
  await screen.findByText(problem)
  // Whose code is worth nothing can have another at once.
  expect(Boolean(screen.queryByRole('button', {name: 'Send a new code'}))).toBe(mayHaveArrived)
})

test('pages that are still leaving the screen end no later visit', async () => {
  const gate = new Gate()
  // Opening gives a promise of how the visit ends. The second open comes while the first visit's
  // pages are still there, and the first promise ends with undefined.
  const given = gate.open({source: 'srp', triggerPoint: 'call'})
  const leave = gate.enter()
  const next = gate.open({source: 'srp', triggerPoint: 'whatsApp'})
  // This leave belongs to the first visit. If it closed the gate for the second too, next would
  // end with undefined instead of 'otp'.
  leave()
  gate.pass('otp')
  gate.close()
  expect([await given, await next]).toEqual([undefined, 'otp'])
})
