import 'fake-indexeddb/auto'
import {act} from '@testing-library/react'
import {login} from '@/core/account/login'
import {refuseLogin} from '@/core/account/testing/refuseLogin'
import {Toast, toastStore} from '@zv/kit/overlays/toast/Toast'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {Toasts} from './Toasts'

test.each([
  ['a word in passing stays when a login ends by itself', refuseLogin, {}, true],
  ['the way to undo something goes when a login ends by itself', refuseLogin, {actionButton: {title: 'Undo'}}, false],
  ['all goes when somebody logs out', () => login.end(), {}, false],
])('%s', async (_, end, offer, stays) => {
  await renderInApp(<Toasts />)
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  act(() => Toast.show({props: {message: 'Your enquiry is on its way.', ...offer}}))
  await act(end)
  const shown = toastStore.get()
  expect(Boolean(shown && !shown.isLeaving)).toBe(stays)
  await act(() => login.end())
})
