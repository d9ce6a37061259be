/*
 * Renders the snippet with the fetching of ads mocked, and checks the monthly cost, the way to a
 * sponsor's calculator and which listings ask for a sponsor. Each test goes through `open`, which
 * sets up the mocks before it renders.
 */
import {fireEvent, screen} from '@testing-library/react'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {fetchMortgageAd, type MortgageAd, tellAdIsSeen} from '../ads/fetchAd'
import type {Listing} from '../Listing'
import {CalculatorSnippet} from './CalculatorSnippet'

jest.mock('../ads/fetchAd', () => ({fetchMortgageAd: jest.fn(), tellAdIsSeen: jest.fn()}))

/**
 * Interest is in hundredths of a percent: 360 is shown as 3.6%.
 */
const bank: MortgageAd = {
  logoImageURL: 'https://bank.example/logo.png',
  downPayment: 20,
  interestRate: {default: 360},
  loanTerm: {default: 30},
}
const home: Listing = {id: '7', channels: ['sale'], prices: [{type: 'sale', min: 0, max: 500_000}]}

function open(listing: Listing, sponsor?: MortgageAd) {
  // Calls left from an earlier test would spoil the counts below.
  jest.mocked(tellAdIsSeen).mockReset()
  jest.mocked(fetchMortgageAd).mockReset().mockResolvedValue(sponsor)
  return renderInApp({Home: () => <CalculatorSnippet listing={listing} source="pdp" />})
}

// Missing terms and a term of 60 years both fall back to the 1,886 of a home without a sponsor.
test.each<[string, MortgageAd | undefined, string]>([
  ['nobody', undefined, 'About RM 1,886 a month'],
  ['a bank with terms of its own', bank, 'About RM 1,819 a month'],
  [
    'a bank that says nothing of them',
    {...bank, interestRate: {} as any, downPayment: undefined!, loanTerm: undefined},
    'About RM 1,886 a month',
  ],
  ['a bank whose term nobody gets', {...bank, loanTerm: {default: 60}}, 'About RM 1,886 a month'],
])('with %s as sponsor a home costs what they lend at', async (_, sponsor, text) => {
  open(home, sponsor)
  // The ad arrives after the first render, which still shows the usual cost.
  if (sponsor) await screen.findByText(/^Sponsored/)
  expect(screen.getByText(/a month/).textContent!.replace('\u00a0', ' ')).toBe(text)
})

test('a sponsor is seen once, and leads to their own calculator', async () => {
  const {opened} = open(home, bank)
  fireEvent.click(await screen.findByText('Sponsored: see the offer at 3.6% interest'))
  expect(opened()[0]).toMatchObject({name: 'Mortgage', params: {url: expect.stringContaining('/property/7/calculator/')}})
  expect(tellAdIsSeen).toHaveBeenCalledTimes(1)
})

test('nobody is asked for a project, which developers pay for', () => {
  // The price type stays 'sale' here, so it is the channel alone that keeps the ad from being
  // fetched.
  open({...home, channels: ['new']}, bank)
  expect(fetchMortgageAd).not.toHaveBeenCalled()
})
