import {act, screen} from '@testing-library/react'
import {login} from '@/core/account/login'
import {ConnectionError} from '@/core/network/errors'
import {navigationRef} from '@kvt/navigation/navigationRef'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {type Account, queryUserAccount} from '@kvt/user/account'
import {userMembers} from '@kvt/user/useUser'
import {MeScreen} from './MeScreen'

jest.mock('@kvt/user/account')

test('an account that couldn’t be had at the start is there when somebody comes back', async () => {
  jest.mocked(queryUserAccount).mockRejectedValue(new ConnectionError())
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  const {goBack} = renderInApp({Me: MeScreen, Settings: () => null}, {store: userMembers.newStore()})
  expect(await screen.findByText('Welcome')).toBeTruthy()
  act(() => navigationRef.navigate('Settings'))
  jest.mocked(queryUserAccount).mockResolvedValue({displayName: 'Ann Lee'} as Account)
  goBack()
  expect(await screen.findByText('Welcome, Ann Lee')).toBeTruthy()
})
