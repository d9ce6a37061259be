/*
 * Presses the Apple button on the whole login screen with one incomplete or refused proof after
 * another, and expects an alert and a store that is still signed out. Each row gives what the
 * provider hands back and the paths that are posted to, so an empty list means that the proof was
 * turned down before the service was asked.
 */
import 'fake-indexeddb/auto'
import {act, fireEvent, screen} from '@testing-library/react'
import type {ComponentProps} from 'react'
import {type SocialProof, socialSignIn} from '@/platform/social-sign-in'
import {LoaderProvider} from '@zv/base/providers/LoaderProvider'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {loginMembers} from './loginMembers'
import {LoginScreen} from './LoginScreen'
import {loginTexts} from './texts/loginTexts'

const LoginStack = (props: ComponentProps<typeof LoginScreen>) => (
  <LoaderProvider>
    <LoginScreen {...props} />
  </LoaderProvider>
)

beforeAll(() => loginTexts.load())

test.each<[string, SocialProof, string[]]>([
  ['no token', {code: 'c1'}, []],
  ['no code, by which the account can be deleted there', {token: 't1'}, []],
  ['a code that the service refuses', {token: 't1', code: 'c1'}, ['/v1/vendor-token']],
])('Apple signs nobody in with %s', async (_, proof, asked) => {
  jest.spyOn(socialSignIn, 'signIn').mockResolvedValue(proof)
  const store = loginMembers.newStore()
  // Posts are rejected throughout, so the row with both token and code ends at the exchange of the
  // code and never asks for the login itself.
  const post = jest.spyOn(store.networkService, 'post').mockRejectedValue({message: 'refused', code: '400', status: 400})
  await renderInApp({LOGIN: LoginStack}, {store, params: {}})
  await act(async () => void fireEvent.click(screen.getByRole('button', {name: 'Continue with Apple'})))
  await screen.findByRole('alert')
  expect(post.mock.calls.map(([{path}]) => path)).toEqual(asked)
  expect(store.authModel.isLoggedIn).toBe(false)
})
