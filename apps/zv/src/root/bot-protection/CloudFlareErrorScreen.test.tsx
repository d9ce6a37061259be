import {fireEvent, screen} from '@testing-library/react'
import {initializeI18n} from '@/core/i18n/older/t'
import {linking} from '@/platform/linking'
import {renderInKit} from '@zv/kit/renderInKit'
import {TranslationProvider} from '@zv/base/providers/TranslationProvider'
import {AppStore} from '@zv/base/store/AppStore'
import '@zv/base/store/coreMembers'
import {StoreContext} from '@zv/base/store/StoreContext'
import {CloudFlareErrorScreen} from './CloudFlareErrorScreen'

test('names the blocked request to the user and to customer care, and forgets it when left', async () => {
  await initializeI18n('en-SG')
  const openURL = jest.spyOn(linking, 'openURL').mockResolvedValue()
  const store = new AppStore()
  store.appState.setCloudFlareError({rayId: 'later-block'})
  const navigation = {pop: jest.fn()}
  const {unmount} = renderInKit(
    <StoreContext value={store}>
      <TranslationProvider>
        <CloudFlareErrorScreen navigation={navigation as never} route={{params: {rayId: '8a&1'}} as never} />
      </TranslationProvider>
    </StoreContext>,
  )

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
