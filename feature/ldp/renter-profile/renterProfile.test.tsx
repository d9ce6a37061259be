/*
 * Draws the renter's summary with a stubbed `UserProfileApi` and checks what it says and how the
 * sharing switch behaves. `draw` hands back the two stubs, so that a test can make them fail or
 * count their calls. Who is signed in is kept in `login`, which outlives a test, so each drawing
 * test sets that first. The table at the end needs no page: it calls `renterPreferencesText`
 * directly.
 */
import 'fake-indexeddb/auto'
import {act, cleanup, fireEvent, screen, waitFor} from '@testing-library/react'
import type {RenterProfile} from '@/core/account/isRenterProfileEmpty'
import {login} from '@/core/account/login'
import {renterPreferencesText} from '@/core/account/renterPreferencesText'
import {UserProfileApi} from '@/core/api/mobile-bff/UserProfileApi'
import {StorageModule} from '@/core/storage/StorageModule'
import {readTexts, type Answer} from '../sections/testing/listingOf'
import {renderSection} from '../sections/testing/renderSection'
import {listingText} from '../texts/listingText'
import {ToastService} from '../toast/ToastService'
import {RenterProfileSummary} from './RenterProfileSummary'

beforeAll(() => readTexts())

/**
 * The user's name doubles as the access token, so the stubbed profile can tell who is asking.
 */
const signIn = (user: string) => login.keep({accessToken: user, refreshToken: user}, user)

async function draw(answer: Answer = {listingType: {code: 'RENT'}}) {
  // The token is read at each call, not when the stub is made. So `u1` gets 4000 and whoever signs
  // in later gets 5000, on the same page.
  const profile = jest.fn(async () => ({shareProfile: false, renting: {budgetMax: login.tokens()?.accessToken === 'u1' ? '4000' : '5000'}}))
  const updateProfile = jest.fn(async () => {})
  const services: Parameters<typeof renderSection>[1]['services'] = container => {
    container.load(StorageModule)
    container.bind(UserProfileApi).toConstantValue({profile, updateProfile} as never)
  }
  await renderSection(RenterProfileSummary, {answer, services})
  return {profile, updateProfile}
}
const isShared = () => screen.getByRole('switch').getAttribute('aria-checked')

test('a renter sees what they told; the switch follows what the service has taken', async () => {
  await login.end()
  const {profile, updateProfile} = await draw()
  expect(document.body.textContent).toBe('')
  act(() => signIn('u1'))
  await screen.findByText('Up to S$ 4,000')
  expect([screen.getByText('11% complete'), isShared()]).toEqual([expect.anything(), 'false'])

  // Only the first attempt fails. The second falls back to the stub's own answer, which is taken:
  // the switch stays at 'false' with an alert, then goes to 'true' and the alert is gone.
  updateProfile.mockRejectedValueOnce(new Error('no'))
  for (const [state, said] of [
    ['false', ['We couldn’t change what agents see. Please try again.']],
    ['true', []],
  ]) {
    fireEvent.click(screen.getByRole('switch'))
    // The switch is busy while the change is being saved; its state counts only after that.
    await waitFor(() => expect(screen.getByRole('switch').getAttribute('aria-busy')).toBe('false'))
    expect([isShared(), screen.queryAllByRole('alert').map(({textContent}) => textContent)]).toEqual([state, said])
  }
  // Both presses ask for `true`, because the refused one left the switch off.
  expect(updateProfile.mock.calls).toEqual([[true], [true]])

  // Another user on the page that is already drawn: the profile is fetched a second time, and the
  // switch goes back to what this user's profile says.
  await act(async () => signIn('u2'))
  await screen.findByText('Up to S$ 5,000')
  expect([isShared(), profile.mock.calls.length]).toEqual(['false', 2])
})

test('the page tells whoever has closed the sheet before sharing failed', async () => {
  await login.end()
  const {updateProfile} = await draw()
  act(() => signIn('u4'))
  let refuse!: (reason: Error) => void
  // The answer is held back until `refuse` is called. A promise runs its executor at once, so
  // `refuse` is set before anything is pressed.
  updateProfile.mockReturnValueOnce(new Promise((_, reject) => (refuse = reject)))
  fireEvent.click(await screen.findByRole('switch'))
  const told = jest.fn()
  const leave = ToastService.register(told)
  // The request has to be under way before the page is taken down, and may fail only after that.
  // In another order the failure would be told by the summary itself, or not happen.
  await waitFor(() => expect(updateProfile).toHaveBeenCalled())
  cleanup()
  refuse(new Error('no'))
  await waitFor(() => expect(told).toHaveBeenCalledWith({text: expect.stringMatching(/^We couldn’t change/)}))
  leave()
})

test('who looks for a home to buy is asked nothing', async () => {
  // Signed in on purpose: otherwise the empty page could be due to nobody being there rather than
  // to the home being for sale.
  signIn('u3')
  const {profile} = await draw({listingType: {code: 'SALE'}})
  expect([document.body.textContent, profile.mock.calls]).toEqual(['', []])
})

// Numbers may come as text or as numbers. No children are left out, while no pets are worth
// saying. A move-in date that can't be read as one stays as written, and an unknown furnishing
// such as 'marble' is dropped. The last row has six answers: four are named, and the pass and the
// occupation become "and more".
test.each<[RenterProfile, string]>([
  [{}, ''],
  [{occupantAdults: '2', occupantChildren: 0, hasPets: false}, '2 adults, No pets'],
  [{moveInDate: '1 February at the latest'}, '1 February at the latest'],
  [
    {budgetMin: '2000', budgetMax: 3500, furnishingPreference: 'marble, fully ,partially'},
    'S$ 2,000 - S$ 3,500, Fully furnished, Partially furnished',
  ],
  [
    {moveInDate: '2025-01-05', leaseTerm: '1 year', occupantChildren: 1, budgetMin: '2000', typeOfPass: 'EP', occupation: 'Nurse'},
    '5 Jan 2025, 1 year, 1 child, From S$ 2,000 and more',
  ],
])('%j reads "%s"', (renting, line) => {
  expect(renterPreferencesText(renting, listingText)).toBe(line)
})
