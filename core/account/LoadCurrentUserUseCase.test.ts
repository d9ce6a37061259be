import {defer, of, throwError} from 'rxjs'
import {ConnectionError} from '@/core/network/errors'
import {connectivity, type ConnectionState} from '@/platform/connectivity'
import type {AccountRepository} from './AccountRepository'
import {LoadCurrentUserUseCase} from './LoadCurrentUserUseCase'

test('a user who was cut off is known again once the connection is back', () => {
  let tell: (state: ConnectionState) => void
  jest.spyOn(connectivity, 'subscribe').mockImplementation(listener => {
    tell = listener
    return () => {}
  })
  let isOnline = false
  const observeCurrentUser = jest.fn(() => defer(() => (isOnline ? of({umstId: 'u1'}) : throwError(() => new ConnectionError()))))
  const heard = jest.fn()
  new LoadCurrentUserUseCase({observeCurrentUser} as unknown as AccountRepository).invoke().subscribe(heard)
  tell!({isConnected: false, isInternetReachable: false, type: 'none'})
  expect(heard).not.toHaveBeenCalled()
  isOnline = true
  tell!({isConnected: true, isInternetReachable: true, type: 'wifi'})
  expect(heard.mock.calls).toEqual([[{status: 'success', data: {umstId: 'u1'}}]])
})
