/*
 * Renders the results screen with a home loan in its params and checks which affordability request
 * goes out. Each stubbed request answers with a network failure, which is enough because the test
 * looks at what is asked, not at what is shown.
 */
import 'fake-indexeddb/auto'
import {act} from '@testing-library/react'
import {financeDetails} from '@/core/change-streams/changeStreams'
import {BuildingStatus, PropertyType} from '@/core/finance/loanTerms'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult} from '@/core/older/network/OlderResult'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {financeMembers} from '../../financeMembers'
import {loadLoanResultsScreen} from './LoanResultsScreen'

test('who compares loans for a home tells the services of that home alone', async () => {
  const store = financeMembers.newStore()
  // Set before rendering, so that the income and expenses are there when the screen first asks.
  financeDetails.next({yearOfBirth: 1990, monthlyIncome: 9000, monthlyExpenses: 0, cash: 0, providentFund: 0})
  const ask = jest.spyOn(store.financeRepository, 'fetchCheckAffordabilityData').mockResolvedValue(failedResult(noNetworkError))
  jest.spyOn(store.financeRepository, 'fetchBestInterestRate').mockResolvedValue(failedResult(noNetworkError))
  // With the banks failed, the screen doesn't start the packages, so those need no stub.
  jest.spyOn(store.loanResultsRepository, 'fetchBanks').mockResolvedValue(failedResult(noNetworkError))
  const loan = {propertyType: PropertyType.Hdb, propertyStatus: BuildingStatus.Complete, loanAmount: 300_000, loanTenure: 25}
  const LOAN_RESULTS_SCREEN = await loadLoanResultsScreen()
  await act(async () => renderInApp({LOAN_RESULTS_SCREEN}, {store, params: {loan}}))
  // The whole list of calls is compared, so a second request, such as one for an earlier search,
  // would fail the test. The loan of 300,000 is 75% of the expected price: 300,000 / 0.75 =
  // 400,000.
  expect(ask.mock.calls).toEqual([[{propertyPrice: 400_000, propertyType: PropertyType.Hdb}]])
})
