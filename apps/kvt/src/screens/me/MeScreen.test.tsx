import {act, screen} from '@testing-library/react'
import {login} from '@/core/account/login'
import {ConnectionError} from '@/core/network/errors'
import {navigationRef} from '@kvt/navigation/navigationRef'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {type Account, queryUserAccount} from '@kvt/user/account'
import {userMembers} from '@kvt/user/useUser'
import {MeScreen} from './MeScreen'

jest.mock('@kvt/user/account')

test.each(['somebody comes back', 'the line does'])('an account that couldn’t be had at the start is there when %s', async what => {
  jest.mocked(queryUserAccount).mockRejectedValue(new ConnectionError())
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  const {goBack} = renderInApp({Me: MeScreen, Settings: () => null}, {store: userMembers.newStore()})
  expect(await screen.findByText('Welcome')).toBeTruthy()
  const comesBack = what === 'somebody comes back'
  if (comesBack) act(() => navigationRef.navigate('Settings'))
  jest.mocked(queryUserAccount).mockResolvedValue({displayName: 'Ann Lee'} as Account)
  if (comesBack) goBack()
  else act(() => void window.dispatchEvent(new Event('online')))
  expect(await screen.findByText('Welcome, Ann Lee')).toBeTruthy()
})
