import 'fake-indexeddb/auto'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {Text} from 'react-native'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import type {EmailCheck} from '@zv/base/account/UserManagementRemoteRepository'
import {ROUTES} from '@zv/base/routes/routes'
import {coreMembers} from '@zv/base/store/AppStore'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {LoginParams} from '@zv/navigation/RouteParams'
import {showScreens} from '@zv/navigation/screenTable'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {TopLevelNavigationService} from '@zv/navigation/TopLevelNavigationService'
import {screens} from '../screens'
import {loadLoginStack} from './LoginStackNavigator'

const {commonActions, dispatch} = TopLevelNavigationService
const found = <T,>(data: T) => new Result(true, data, 200)
const tokens = {accessToken: 'a', refreshToken: 'r'}
const known: EmailCheck = {exists: true, showOTPFlow: true}
const unknown: EmailCheck = {exists: false, showOTPFlow: true}

beforeAll(() => showScreens(screens))

async function fill(name: string, value: string) {
  const field = await screen.findByLabelText(name)
  await act(async () => void fireEvent.change(field, {target: {value}}))
}
async function press(name: string) {
  const button = await screen.findByRole('button', {name})
  await act(async () => void fireEvent.click(button))
}

/** Over a screen that wants somebody to sign in. Every code and the password "right" are right. */
async function openLogin(params: LoginParams = {}, check: Result<EmailCheck> = found(known)) {
  const store = coreMembers.newStore()
  await store.authModel.logout()
  const service = store.userManagementRepository
  const checkUserByEmail = jest.spyOn(service, 'checkUserByEmail').mockResolvedValue(check)
  jest.spyOn(service, 'generateOTP').mockImplementation(async () => found({status: 'SUCCESS', otp_id: 'id'}))
  jest.spyOn(service, 'verifyOTP').mockResolvedValue(found({status: 'SUCCESS'}))
  jest.spyOn(service, 'loginOTP').mockResolvedValue(found(tokens))
  jest.spyOn(service, 'createCommunicationPreference').mockResolvedValue(found(''))
  jest
    .spyOn(service, 'loginPassword')
    .mockImplementation(async (_, password) => (password === 'right' ? found(tokens) : failedResult({message: '', status: 401})))
  const onSuccessLogin = jest.fn()
  const LoginStack = await loadLoginStack()
  const app = await renderInApp(
    {HOME: () => <Text>Here I was</Text>, LOGIN_STACK_NAVIGATOR: LoginStack, LEAD_OTP_SUCCESS_SCREEN: null},
    {store},
  )
  act(() => dispatch(commonActions.navigate(ROUTES.LOGIN_STACK_NAVIGATOR, {...params, handlers: {onSuccessLogin}})))
  return {...app, checkUserByEmail, onSuccessLogin}
}

async function goOnAs(email: string) {
  await fill('Email address', email)
  await press('Continue')
}

test('who has an account signs in with a code, and is back where they were', async () => {
  const {checkUserByEmail, onSuccessLogin, opened, store} = await openLogin()
  await goOnAs(' ann@example.com ')
  await fill('One-time code', '123456')
  await waitFor(() => expect(onSuccessLogin.mock.calls).toEqual([['otp']]))
  expect([opened(), store.authModel.isLoggedIn]).toEqual([[], true])
  expect(checkUserByEmail).toHaveBeenCalledWith('ann@example.com')
})

test('or with a password, which is still there after a wrong one', async () => {
  const {onSuccessLogin, opened} = await openLogin({}, found({...known, showOTPFlow: false}))
  await goOnAs('ann@example.com')
  await fill('Password', 'wrong')
  await press('Log in')
  await screen.findByText('This password is wrong. Please try again.')
  expect((screen.getByLabelText('Password') as HTMLInputElement).value).toBe('wrong')
  await fill('Password', 'right')
  await press('Log in')
  await waitFor(() => expect(onSuccessLogin.mock.calls).toEqual([['password']]))
  expect(opened()).toEqual([])
})

test('who is new signs up, may leave out the password, and goes on all the same', async () => {
  const {onSuccessLogin, events, goBack, opened, store} = await openLogin({}, found(unknown))
  await goOnAs('ann@example.com')
  fireEvent.click(await screen.findByRole('checkbox'))
  await press('Verify email')
  await fill('One-time code', '123456')
  await screen.findByRole('button', {name: 'Skip for now'})
  expect(onSuccessLogin).not.toHaveBeenCalled()
  expect(store.userManagementRepository.createCommunicationPreference).toHaveBeenCalledWith(expect.objectContaining({consents: ['News']}))

  const refusal = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('Used before'))
  await fill('Password', 'Welcome-home-1')
  await press('Save password')
  const failure = 'We couldn’t save your password. Please try again.'
  await screen.findByText(failure)
  refusal.mockRestore()
  // Who leaves before the answer hears of it elsewhere.
  const told = jest.spyOn(Toast, 'show')
  const answer = Promise.withResolvers<Result<unknown>>()
  jest.spyOn(store.userManagementRepository, 'updatePassword').mockReturnValue(answer.promise)
  await press('Save password')
  goBack()
  await act(async () => answer.resolve(failedResult({message: '', status: 400})))
  expect(told).toHaveBeenCalledWith({type: 'alert', props: {color: 'red', title: failure}})
  await waitFor(() => expect(onSuccessLogin.mock.calls).toEqual([[]]))
  expect(opened()).toEqual([])
  const steps = events.map(([, record]) => (record as {eventAction?: string}).eventAction)
  expect(steps.filter(step => step === 'ClickRegistrationSkipPassword')).toHaveLength(1)
  expect(steps).not.toContain('RegistrationCancelAttempt')
})

test('a lead asks nothing more of new users, and its own page calls back', async () => {
  const {onSuccessLogin, opened} = await openLogin({isGatingLeadFlow: true, showLeadSuccessScreen: true}, found(unknown))
  await screen.findByText('Log in or sign up')
  await goOnAs('ann@example.com')
  await fill('One-time code', '123456')
  await waitFor(() => expect(opened().map(({name}) => name)).toEqual([ROUTES.LEAD_OTP_SUCCESS_SCREEN]))
  expect(onSuccessLogin).not.toHaveBeenCalled()
})

test.each<[string, string, Result<EmailCheck>, string]>([
  ['no address', 'ann@', found(known), 'Please enter a valid email address.'],
  [
    'a deleted account',
    'a@example.com',
    found({...known, userStatus: 'Deleted'}),
    'The account of this address was deleted. Please use another address.',
  ],
  ['no connection', 'a@example.com', failedResult(noNetworkError), 'Please check your connection and try again.'],
  ['a failing service', 'a@example.com', failedResult({message: '', status: 503}), 'We couldn’t log you in. Please try again.'],
])('%s ends on the first screen, with what was typed', async (_, email, answer, message) => {
  await openLogin({}, answer)
  await goOnAs(email)
  await screen.findByText(message)
  expect((screen.getByLabelText('Email address') as HTMLInputElement).value).toBe(email)
})

test('while the address is checked there is no other way in, and who closes the login is left alone', async () => {
  const {checkUserByEmail, onSuccessLogin, goBack, opened} = await openLogin()
  let answer: (result: Result<EmailCheck>) => void
  checkUserByEmail.mockReturnValue(new Promise(resolve => (answer = resolve)))
  await goOnAs('ann@example.com')
  expect(screen.getByRole('button', {name: 'Continue with Google'}).ariaDisabled).toBe('true')
  goBack()
  await act(async () => answer(found(known)))
  expect([opened(), onSuccessLogin.mock.calls]).toEqual([[], []])
})
