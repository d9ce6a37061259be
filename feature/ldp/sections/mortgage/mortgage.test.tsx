import 'fake-indexeddb/auto'
import {act, fireEvent, screen} from '@testing-library/react'
import {useSetAtom} from 'jotai'
import {of} from 'rxjs'
import {login} from '@/core/account/login'
import type {BuildProfile} from '@/core/config/BuildProfile'
import {success} from '@/core/network/Result'
import {databases} from '@/core/storage/databases'
import {PersistentDatabase} from '@/core/storage/persistent/PersistentDatabase'
import {LoadBestRateUseCase} from '../../finance/LoadBestRateUseCase'
import {unitTypeIndexAtom} from '../../state/listingUi'
import {Snapshot} from '../snapshot/Snapshot'
import {readTexts} from '../testing/listingOf'
import {renderSection} from '../testing/renderSection'
import {Mortgage} from './Mortgage'

beforeAll(() => readTexts())

const Page = () => (
  <>
    <Snapshot />
    <Mortgage />
  </>
)

const open = ({price = 1_000_000, buildProfile = 'sg' as BuildProfile, interestRate = 2.6} = {}) =>
  renderSection(Page, {
    answer: {listingType: {code: 'SALE'}, price: {min: price}},
    buildProfile,
    interestRate,
    services: container => container.bind(PersistentDatabase).toConstantValue(databases.persistent),
  })

const type = (label: string, ...texts: string[]) => {
  const field = screen.getByLabelText(label)
  fireEvent.focus(field)
  for (const value of texts) fireEvent.change(field, {target: {value}})
  fireEvent.blur(field)
}
const months = () => document.body.textContent.replaceAll('\u00a0', ' ').match(/(?<=repayment |Monthly payment)S\$ [\d,]+|–/g)

test('the page names one monthly sum, which follows what is typed once it makes sense', async () => {
  await open()
  expect(months()).toEqual(Array(3).fill('S$ 3,002'))
  expect(screen.getByTestId('principalPercent').parentElement!.parentElement!.textContent).toBe('46%54%')

  type('Years', '20')
  type('Interest rate', '3')
  expect(months()).toEqual(Array(3).fill('S$ 4,159'))

  type('Interest rate', '.')
  expect(months()).toEqual(['S$ 4,159', 'S$ 4,159', '–'])
  expect(screen.getByText('At least 0.5%')).toBeTruthy()
  type('Interest rate', '3')
  type('Loan', '80,000', '800,000')
  expect(screen.getByText('At most S$ 750,000')).toBeTruthy()
  expect(months()).toEqual(['S$ 4,159', 'S$ 4,159', '–'])

  fireEvent.click(screen.getByRole('button', {name: 'Reset'}))
  expect(months()).toEqual(Array(3).fill('S$ 3,002'))
})

test('a field is not called wrong while somebody is on the way to its number', async () => {
  await open()
  fireEvent.focus(screen.getByLabelText('Loan'))
  fireEvent.change(screen.getByLabelText('Loan'), {target: {value: '5'}})
  expect(screen.queryByText(/At least/)).toBeNull()
  fireEvent.blur(screen.getByLabelText('Loan'))
  expect(screen.getByText('At least S$ 100,000')).toBeTruthy()
})

test('a loan is told of once for each change', async () => {
  const {events} = await open()
  const leave = () => fireEvent.blur(screen.getByLabelText('Years'))
  leave()
  type('Years', '20')
  leave()
  leave()
  expect(events()).toMatchObject([{name: 'Finance_Calculate_Mortgage', financeLoanTenure: '20', listingSection: 'Home Finance'}])
})

test('who signs out leaves no numbers behind', async () => {
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u7')
  await open()
  type('Loan', '500,000')
  await act(() => login.end())
  expect(screen.getByLabelText<HTMLInputElement>('Loan').value).toBe('750,000')
})

test('another type of home in a project is counted with the rate that banks ask for its loan', async () => {
  const types = [1_000_000, 2_000_000].map((min, id) => ({id, statusCode: 'ACT', minPrice: {value: min}}))
  const invoke = jest.fn(() => of(success(3)))
  const Choice = () => <button onClick={useChoice(1)}>Bigger</button>
  await renderSection(() => [<Page key="page" />, <Choice key="choice" />], {
    answer: {listingType: {code: 'SALE', subTypeCode: 'PROJ'}, price: {min: 1_000_000}, unitTypes: types},
    interestRate: 2.6,
    services(container) {
      container.bind(PersistentDatabase).toConstantValue(databases.persistent)
      container.bind(LoadBestRateUseCase).toConstantValue({invoke} as never)
    },
  })
  expect([screen.getByLabelText<HTMLInputElement>('Interest rate').value, invoke.mock.calls]).toEqual(['2.6', []])
  fireEvent.click(screen.getByText('Bigger'))
  expect(screen.getByLabelText<HTMLInputElement>('Interest rate').value).toBe('3')
  expect(invoke.mock.calls).toEqual([[expect.objectContaining({propertyPrice: 2_000_000})]])
})

function useChoice(index: number) {
  const choose = useSetAtom(unitTypeIndexAtom)
  return () => choose(index)
}
