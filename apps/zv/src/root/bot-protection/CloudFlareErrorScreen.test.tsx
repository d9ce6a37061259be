import {fireEvent, screen} from '@testing-library/react'
import {linking} from '@/platform/linking'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {CloudFlareErrorScreen} from './CloudFlareErrorScreen'

test('names the blocked request to the user and to customer care, and forgets it when left', async () => {
  const openURL = jest.spyOn(linking, 'openURL').mockResolvedValue()
  const navigation = {pop: jest.fn()}
  const {store, unmount} = await renderInApp(
    <CloudFlareErrorScreen navigation={navigation as never} route={{params: {rayId: '8a&1'}} as never} />,
  )
  store.appState.setCloudFlareError({rayId: 'later-block'})

  expect(screen.getByText('Ray ID: 8a&1')).toBeTruthy()
  fireEvent.click(screen.getByText('Contact us'))
  const mail = new URL(openURL.mock.calls[0][0])
  expect([mail.searchParams.get('subject'), mail.searchParams.get('body')]).toEqual([
    'Blocked request, Ray ID 8a&1',
    expect.stringContaining('Ray ID: 8a&1\n'),
  ])

  fireEvent.click(screen.getByLabelText('Close'))
  expect(navigation.pop).toHaveBeenCalled()
  unmount()
  expect(store.appState.rayId).toBeNull()
})
