import 'fake-indexeddb/auto'
import {act, fireEvent, screen} from '@testing-library/react'
import {login} from '@/core/account/login'
import {refuseLogin} from '@/core/account/testing/refuseLogin'
import {Modal} from '@/platform/modal'
import {ROUTES} from '@zv/base/routes/routes'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {EndedLogin} from './EndedLogin'

const TITLE = 'You’ve been logged out'
const aWhile = () => act(() => new Promise(resolve => setTimeout(resolve, 700)))

test('a login that ends by itself is said once, with the way back in; one that is ended isn’t', async () => {
  const {opened} = await renderInApp(<EndedLogin />)
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  await act(refuseLogin)
  fireEvent.click(await screen.findByRole('button', {name: 'Log in'}))
  expect(opened()).toMatchObject([{name: ROUTES.LOGIN_STACK_NAVIGATOR}])
  await aWhile()
  expect(screen.queryByText(TITLE)).toBeNull()

  act(() => login.keep({accessToken: 'b', refreshToken: 's'}, 'u1'))
  await act(() => login.end())
  await aWhile()
  expect(screen.queryByText(TITLE)).toBeNull()
})

test('the way to the login is clear: what was open over the page closes first', async () => {
  const close = jest.fn()
  const {opened} = await renderInApp(
    <>
      <EndedLogin />
      <Modal onRequestClose={close} />
    </>,
  )
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  await act(refuseLogin)
  expect(close).not.toHaveBeenCalled()
  fireEvent.click(await screen.findByRole('button', {name: 'Log in'}))
  expect([close.mock.calls.length, opened()]).toMatchObject([1, [{name: ROUTES.LOGIN_STACK_NAVIGATOR}]])
  await act(() => login.end())
})
