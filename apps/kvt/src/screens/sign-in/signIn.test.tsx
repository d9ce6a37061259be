import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {login} from '@/core/account/login'
import {ConnectionError} from '@/core/network/errors'
import {navigationRef} from '@kvt/navigation/navigationRef'
import {renderInApp} from '@kvt/navigation/renderInApp'
import {type Account, queryUserAccount} from '@kvt/user/account'
import {Authenticator} from '@kvt/user/Authenticator'
import {useLeadGate} from '@kvt/user/useSignIn'
import {userMembers} from '@kvt/user/useUser'
import {ConfirmationScreen} from './ConfirmationScreen'
import {LoginSignUpScreen} from './LoginSignUpScreen'

jest.mock('@kvt/user/account')
const service = (method: keyof Authenticator) => jest.spyOn(Authenticator.prototype, method) as jest.SpyInstance

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('a good link stays good while the service can’t be reached', async () => {
  service('verifyResetPasswordToken').mockRejectedValueOnce(new ConnectionError()).mockResolvedValueOnce({})
  const {opened} = renderInApp({Home: () => null, Confirmation: ConfirmationScreen})
  act(() => navigationRef.navigate('Confirmation', {section: 'reset-password', token: 't0k'}))
  fireEvent.click(await screen.findByRole('button', {name: 'Retry'}))
  await waitFor(() => expect(opened()).toEqual([{name: 'Gating', params: {screen: 'UpdatePassword', params: {token: 't0k'}}}]))
})

test('who comes from the older system is led to a new password', async () => {
  service('emailLogin').mockRejectedValue(new Error('{"code": "ERR_MIGRATED_USER"}'))
  const {opened} = renderInApp({LoginSignUp: LoginSignUpScreen}, {params: {mode: 'password', email: 'moved@zorvani.example'}})
  fireEvent.change(screen.getByLabelText('Password'), {target: {value: 'as-ever-1'}})
  fireEvent.click(screen.getByRole('button', {name: 'Log in'}))
  await waitFor(() => expect(opened()).toMatchObject([{name: 'ForgotPassword', params: {isRequired: true}}]))
})

test('somebody who is signed in isn’t asked who they are while their account is on its way, nor when it doesn’t come', async () => {
  service('verifyUserExist').mockResolvedValue({isEmailVerified: true})
  jest.mocked(queryUserAccount).mockRejectedValue(new ConnectionError())
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  let mayGoOn!: ReturnType<typeof useLeadGate>
  const Asker = () => void (mayGoOn = useLeadGate())
  const {opened} = renderInApp(<Asker />, {store: userMembers.newStore()})
  const press = () => act(() => mayGoOn({triggerPoint: 'call', source: 'srp'}))
  expect(await press()).toBe(false)
  expect(opened()).toEqual([{name: 'Gating', params: {screen: 'ErrorScreen'}}])
  jest.mocked(queryUserAccount).mockResolvedValue({email: 'demo@zorvani.example'} as Account)
  expect(await press()).toBe(true)
  await login.end()
})
