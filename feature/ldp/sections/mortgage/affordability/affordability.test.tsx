import 'fake-indexeddb/auto'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {login} from '@/core/account/login'
import {MobileBffApi} from '@/core/api/mobile-bff/MobileBffApi'
import type {BuildProfile} from '@/core/config/BuildProfile'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {databases} from '@/core/storage/databases'
import {FinancialFormDao} from '@/core/storage/persistent/FinancialFormDao'
import {PersistentDatabase} from '@/core/storage/persistent/PersistentDatabase'
import {crashReporter} from '@/platform/crash-reporter'
import {readTexts} from '../../testing/listingOf'
import {renderSection} from '../../testing/renderSection'
import {Mortgage} from '../Mortgage'

const details = {yearOfBirth: '1990', monthlyIncome: '9,000', monthlyExpenses: '0', cash: '200,000', providentFund: '50,000'}
const form = new FinancialFormDao(databases.persistent)
const verifyPreQualification = jest.fn()

beforeAll(() => readTexts())
beforeEach(async () => {
  offerRoutes([SHARED_ROUTES.FINANCE_FORM_SCREEN])
  await databases.persistent.reset()
  verifyPreQualification.mockReset().mockResolvedValue({totalMaxLoanSize: 750_000.9})
})

const open = (buildProfile: BuildProfile = 'sg') =>
  renderSection(Mortgage, {
    answer: {listingType: {code: 'SALE'}, price: {min: 1_000_000}},
    buildProfile,
    interestRate: 2.6,
    services(container) {
      container.bind(PersistentDatabase).toConstantValue(databases.persistent)
      container.bind(MobileBffApi).toConstantValue({verifyPreQualification} as never)
    },
  })

const said = (id: string) => screen.findByTestId(id).then(({textContent}) => textContent?.replaceAll('\u00a0', ' '))

test('a home says whether it fits as soon as somebody has told of their finances, and forgets them with their login', async () => {
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u7')
  const {opened} = await open()
  fireEvent.click(await screen.findByRole('button', {name: 'Enter your details'}))
  expect(opened()).toMatchObject([{name: SHARED_ROUTES.FINANCE_FORM_SCREEN}])
  expect(verifyPreQualification).not.toHaveBeenCalled()

  await act(() => form.update(details))
  expect(await said('affordabilityTextInBudget')).toContain('up to S$ 750,000.')
  expect(screen.getByText('CPF savings')).toBeTruthy()
  expect(verifyPreQualification.mock.calls).toEqual([
    [
      {
        dob: '1990-01-01',
        fixedMonthlyIncome: 9000,
        totalOtherLoanEmi: 0,
        downpaymentCash: 200_000,
        propertyPrice: 1_000_000,
        propertyType: 'Private',
      },
    ],
  ])

  await act(() => form.update({...details, cash: '0'}))
  expect(await said('affordabilityTextOverBudget')).toContain('S$ 200,000 short')

  await act(() => login.end())
  expect(await said('affordabilityTextDefault')).toBeTruthy()
  expect(document.body.textContent).not.toContain('9,000')
})

test.each([
  ['no loan', {}],
  ['nothing that is a number', {totalMaxLoanSize: 'unknown'}],
])('an answer that names %s is a failed check, never an empty budget', async (_, answer) => {
  await form.update(details)
  jest.spyOn(console, 'warn').mockImplementation()
  verifyPreQualification.mockResolvedValueOnce(answer)
  await open()
  expect((await screen.findByRole('alert')).textContent).toContain('We couldn’t check your budget')
  expect(crashReporter.reports[0].extras).toEqual({listingId: expect.any(String)})
  expect(JSON.stringify(crashReporter.reports)).not.toMatch(/9,?000|200,?000/)
  fireEvent.click(screen.getByRole('button', {name: 'Try again'}))
  expect(await said('affordabilityTextInBudget')).toBeTruthy()
})

test('nobody’s finances are asked for in Thailand', async () => {
  await form.update(details)
  await open('th')
  await waitFor(() => expect(screen.getByTestId('mortgageBreakdown')).toBeTruthy())
  expect(screen.queryByTestId('affordabilityWidget')).toBeNull()
  expect(verifyPreQualification).not.toHaveBeenCalled()
})
