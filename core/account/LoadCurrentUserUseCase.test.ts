import {defer, of, throwError} from 'rxjs'
import {ConnectionError, HTTPError, NetworkError, TimeoutError} from '@/core/network/errors'
import {connectivity, type ConnectionState} from '@/platform/connectivity'
import type {AccountRepository} from './AccountRepository'
import {LoadCurrentUserUseCase} from './LoadCurrentUserUseCase'

const request = new Request('https://service.example/users/me')
const refusal = (status: number) => new HTTPError(new Response(null, {status}), request, {} as never)

test.each([
  ['the connection is back', new ConnectionError(), true],
  ['the line no longer breaks', new NetworkError(request), false],
  ['the service is quicker', new TimeoutError(request), false],
  ['the service works again', refusal(503), false],
  ['their login can be renewed again', refusal(401), false],
])('a user who could not be asked for is known once %s', async (_, error, isReconnected) => {
  jest.useFakeTimers()
  let tell: (state: ConnectionState) => void
  jest.spyOn(connectivity, 'subscribe').mockImplementation(listener => {
    tell = listener
    return () => {}
  })
  let isOver = false
  const observeCurrentUser = () => defer(() => (isOver ? of({umstId: 'u1'}) : throwError(() => error)))
  const heard = jest.fn()
  new LoadCurrentUserUseCase({observeCurrentUser} as unknown as AccountRepository).invoke().subscribe(heard)
  tell!({isConnected: false, isInternetReachable: false, type: 'none'})
  expect(heard).not.toHaveBeenCalled()
  isOver = true
  if (isReconnected) tell!({isConnected: true, isInternetReachable: true, type: 'wifi'})
  else await jest.advanceTimersByTimeAsync(60_000)
  expect(heard.mock.calls).toEqual([[{status: 'success', data: {umstId: 'u1'}}]])
})
