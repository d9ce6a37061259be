/*
 * Follows one user from signed out through sign-in to sign-out and checks what analytics is told
 * at each step. The account query is mocked, so the test decides when the account arrives.
 */
import {act, waitFor} from '@testing-library/react'
import {login} from '@/core/account/login'
import {analyticsSink} from '@/platform/analytics-sink'
import {shopClient} from '@kvt/analytics/segmentClient'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {type Account, queryUserAccount} from '@kvt/user/account'
import {userMembers} from '@kvt/user/useUser'
import {AccountSync} from './AccountSync'

jest.mock('@kvt/user/account')

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation())

/**
 * Reduces each `user` event to its bare values, so the expectations below depend on the order of
 * the facts.
 */
const told = () => analyticsSink.told.filter(({name}) => name === 'user').map(({facts}) => Object.values(facts!))

test('the analytics service knows who uses the app, from the start to the sign-out', async () => {
  // Left open on purpose, to hold the test between the sign-in and the account's arrival.
  const account = Promise.withResolvers<Account>()
  jest.mocked(queryUserAccount).mockReturnValue(account.promise)
  renderInApp(<AccountSync />, {store: userMembers.newStore()})
  act(() => login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1'))
  // Until the account is there, nobody has signed in or out.
  expect(told()).toEqual([['en', '', '', 'logged-out']])
  account.resolve({id: 'v1', email: 'ann@x.example'} as Account)
  await waitFor(() => expect(told()[1]).toEqual(['en', 'v1', 'Email', 'logged-in']))
  expect(shopClient!.userInfo.get().traits).toMatchObject({user_login_id: 'v1'})
  await act(() => login.end())
  // The third entry: signing out clears the id and the method again.
  expect(told()[2]).toEqual(['en', '', '', 'logged-out'])
})
