/*
 * Renders the service rows in the app with one token granted and the other refused, and checks
 * what can be read and copied.
 */
import {fireEvent, screen} from '@testing-library/react'
import {clipboard} from '@/platform/clipboard'
import {engagement} from '@/platform/engagement'
import {FeatureHelper} from '@/platform/remote-config'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {useServiceRows} from './useServiceRows'

/**
 * Hooks need a component to run in; this one draws just what each row shows, without the list
 * around it.
 */
const Rows = () => useServiceRows().map(({words, shown}) => <div key={words}>{shown}</div>)

test('a token that a service gave can be copied, and one that it refused cannot', async () => {
  // Both spies have to stand before rendering, because the rows pick up these functions while they
  // render.
  jest.spyOn(FeatureHelper, 'getAuthToken').mockResolvedValue('token-of-this-device')
  jest.spyOn(engagement, 'getNotificationToken').mockRejectedValue(new Error('blocked'))
  const copied = jest.spyOn(clipboard, 'setText').mockResolvedValue()
  await renderInApp({DEVELOPER_OPTIONS: Rows})

  // Tokens arrive after the first drawing, so this waits; the checks below can then look at once.
  await screen.findByText('Firebase Token: token-of-this-device')
  fireEvent.click(screen.getByRole('button', {name: 'Copy Firebase Token'}))
  expect(copied).toHaveBeenCalledWith('token-of-this-device')
  expect(screen.getByText('Notification Token: not available')).toBeTruthy()
  expect(screen.getByRole('button', {name: 'Copy Notification Token'})).toHaveProperty('disabled', true)
})
