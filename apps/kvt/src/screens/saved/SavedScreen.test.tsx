import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {login} from '@/core/account/login'
import {DOUBLE_TAP_MS} from '@/design-system/internal/useSingleTap'
import {navigationRef} from '@kvt/navigation/navigationRef'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {SavedScreen} from './SavedScreen'

let mockKept: string[]
let mockRefuses = false
const mockAnswer = () => ({viewer: {}, results: {items: mockKept.map(id => ({listing: {id, kind: 'property', channels: ['sale']}}))}})
jest.mock('@kvt/base/graphql', () => ({
  ...jest.requireActual('@kvt/base/graphql'),
  graphql: async (request: string) => {
    if (mockRefuses && request.includes('addViewerBookmark')) throw new Error('out of order')
    return mockAnswer()
  },
}))

afterEach(() => act(() => login.end()))

test('the next visit shows what another device has kept meanwhile, and until then the homes of the last one', async () => {
  mockKept = ['1']
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'ann')
  const {goBack} = renderInApp({Saved: SavedScreen, Me: () => null})
  const homes = () => screen.queryAllByRole('link', {hidden: true}).length
  await waitFor(() => expect(homes()).toBe(1))
  act(() => navigationRef.navigate('Me' as never))
  mockKept = ['2', '1']
  goBack()
  expect(homes()).toBe(1)
  await waitFor(() => expect(homes()).toBe(2))
})

test('homes that leave with a double tap come back together', async () => {
  mockKept = ['1', '2', '3']
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'ann')
  renderInApp({Saved: SavedScreen})
  const stars = () => screen.queryAllByRole('button', {name: 'Saved'})
  await waitFor(() => expect(stars()).toHaveLength(3))
  for (const _tap of [1, 2]) fireEvent.click(stars()[0])
  await screen.findByText('2 removed from your saved homes')
  expect(stars()).toHaveLength(1)
  const undo = screen.getByRole('button', {name: 'Undo'})
  const pressed = Date.now()
  fireEvent.click(undo)
  await waitFor(() => expect(stars()).toHaveLength(3))
  await waitFor(() => expect(undo.isConnected).toBe(false))
  // The second press of a double tap there would take off the home below.
  expect(Date.now() - pressed).toBeGreaterThan(DOUBLE_TAP_MS / 2)
})

test('an “Undo” that failed can be pressed again, and a home that leaves a second time counts once', async () => {
  mockKept = ['1', '2']
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'ann')
  renderInApp({Saved: SavedScreen})
  const stars = () => screen.queryAllByRole('button', {name: 'Saved'})
  await waitFor(() => expect(stars()).toHaveLength(2))
  fireEvent.click(stars()[0])
  mockKept = ['2']
  mockRefuses = true
  const undo = async () => {
    const button = await screen.findByRole('button', {name: 'Undo'})
    fireEvent.click(button)
    return () => waitFor(() => expect(button.isConnected).toBe(false))
  }
  const hasFailed = await undo()
  fireEvent.click(await screen.findByRole('button', {name: 'OK'}))
  await hasFailed()
  expect(stars()).toHaveLength(1)
  mockRefuses = false
  const isBack = await undo()
  await waitFor(() => expect(stars()).toHaveLength(2))
  fireEvent.click(stars()[0])
  await isBack()
  await screen.findByText('Removed from your saved homes')
  await undo()
  await waitFor(() => expect(stars()).toHaveLength(2))
})
