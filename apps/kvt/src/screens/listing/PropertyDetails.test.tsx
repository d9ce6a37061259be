import {act, screen} from '@testing-library/react'
import {ROUTES} from '@kvt/base/routes'
import {bookmarkMembers} from '@kvt/listings/bookmarks/Bookmarks'
import {navigationRef} from '@kvt/navigation/navigationRef'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {type PropertyDetails, loadProperty} from './PropertyDetails'
import {PropertyDetailsScreen} from './PropertyDetailsScreen'
import * as sales from './transactedData'

jest.mock('./PropertyDetails', () => ({loadProperty: jest.fn()}))
const sold = jest.spyOn(sales, 'loadTransacted')

const home: PropertyDetails = {
  id: '7',
  channels: ['sale'],
  locationTitle: 'Akasia Court',
  prices: [{type: 'sale', min: 500_000, max: 500_000}],
  listers: [],
  organisations: [{id: '3', name: 'Bumi Realty'}],
}

async function open(found: Partial<PropertyDetails>) {
  jest.mocked(loadProperty).mockResolvedValueOnce({...home, ...found})
  renderInApp({PropertyDetails: PropertyDetailsScreen}, {params: {id: '7'}, store: bookmarkMembers.newStore()})
  await screen.findByRole('heading', {name: 'Akasia Court'})
}
const sale = (amount: number): sales.Transacted => ({amount, date: '2026-03-05', psfNet: 431.6, floor: 2})
const meta = {title: 'Akasia', additionalInfo: {psfGrowth: 0, rentalYield: 5.2}}

beforeEach(() => sold.mockReset().mockResolvedValue(null))

test('what homes sold for is told for a home that is for sale, the newest first and with the way to the rest', async () => {
  sold.mockResolvedValue({items: [{...sale(510_000), date: 'N/A'}, sale(520_000), sale(530_000)], meta})
  await open({})
  await screen.findByRole('heading', {name: 'What homes sold for in Akasia'})
  expect(screen.getAllByText(/RM.5[1-3]0,000/)).toHaveLength(2)
  expect(screen.getAllByText(/RM.432 psf/)).toHaveLength(2)
  expect(screen.getByRole('button', {name: 'See the latest 3 sales'})).toBeTruthy()
  expect([screen.getByText('5.2%'), screen.getByText('Not known')]).toHaveLength(2)
})

test.each<[string, Partial<PropertyDetails>, sales.TransactedData]>([
  ['for rent', {prices: [{type: 'rent', min: 2000, max: 2000}]}, {items: [sale(1)], meta}],
  ['in a building that stays hidden', {attributes: {hideBuildingName: true}}, {items: [sale(1)], meta}],
  ['where nothing was sold', {}, {items: [], meta}],
])('a home %s tells nothing of sales', async (_, found, answer) => {
  sold.mockResolvedValue(answer)
  await open(found)
  expect(screen.queryByText(/sold for|investment/)).toBeNull()
})

test('a facility without a picture of its own is left out, and whoever offers a home without an agent is named', async () => {
  const coded = (code: string, enGB: string) => ({code, description: {enGB}})
  await open({buildingFacilities: [coded('41', 'Herb garden'), coded('47', 'Roof garden'), coded('2', 'Nothing we know')]})
  expect([screen.getByText('Herb garden'), screen.getByText('Roof garden'), screen.getByText('Bumi Realty')]).toHaveLength(3)
  expect(screen.queryByText('Nothing we know')).toBeNull()
})

test.each([
  ['new', 'Developer'],
  ['sale', 'Private advertiser'],
] as const)('whoever offers a home for %s without a licence is called %s', async (type, words) => {
  await open({title: 'Akasia Court', channels: [type], prices: [{type, min: 500_000}]})
  expect(screen.getByText(words)).toBeTruthy()
})

test('a home of which only the name is known has a page all the same', async () => {
  const nothing = {channels: null, prices: null, listers: null, organisations: null, attributes: null, address: null, medias: null}
  await open({...nothing, description: null, unitFeatures: null, buildingFacilities: null, updatedAt: 'yesterday'})
  expect(screen.getAllByRole('heading')).toHaveLength(1)
  expect(screen.queryByText(/price|month|Report|Posted|WhatsApp|Send enquiry/)).toBeNull()
})

test('while a home is on its way, its way back is no part of what screen readers take for one thing', () => {
  jest.mocked(loadProperty).mockReturnValueOnce(new Promise(() => {}))
  renderInApp({Home: () => null, PropertyDetails: PropertyDetailsScreen}, {store: bookmarkMembers.newStore()})
  act(() => navigationRef.navigate(ROUTES.PropertyDetails, {id: '7'}))
  expect(screen.getByRole('progressbar').contains(screen.getByRole('button', {name: 'Back'}))).toBe(false)
})
