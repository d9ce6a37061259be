import 'fake-indexeddb/auto'
import {act, renderHook} from '@testing-library/react'
import {login} from './login'
import {refuseLogin} from './testing/refuseLogin'
import {useAudience} from './useAudience'

const signIn = (user: string) => act(() => login.keep({accessToken: 'a', refreshToken: 'r'}, user))

test('a page stays as it is for whoever is back after their login has ended, and opens anew for anybody else', async () => {
  signIn('ann')
  const {result: hers} = renderHook(useAudience)
  await act(refuseLogin)
  const {result: guests} = renderHook(useAudience)
  expect([hers.current, guests.current]).toEqual(['ann', undefined])
  signIn('ann')
  expect([hers.current, guests.current]).toEqual(['ann', 'ann'])
  await act(refuseLogin)
  signIn('ben')
  expect(hers.current).toBe('ben')
  await act(() => login.end())
  expect(hers.current).toBe(undefined)
})
