/*
 * Checks `FinanceRepository` over a faked remote source: how it follows and changes the shared
 * finance details, which service it asks in which country, and what becomes of the rate after a
 * failure or an empty answer. The streams are the real ones and shared by the whole module, so a
 * value sent in one test is there for what runs later.
 */
import {financeDetails, portFinanceDetailsSyncSubject} from '@/core/change-streams/changeStreams'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {listen} from '@/core/storage/testing/listen'
import {buildConfig} from '@/platform/build-config'
import {FinanceRepository} from './FinanceRepository'

const details = {yearOfBirth: 1990, monthlyIncome: 8000, monthlyExpenses: 500, cash: 90_000, providentFund: 0}
const answer = (data: object) => async () => new Result(true, data, 200)

/**
 * The fakes answer in the shape of each service: V1 with the number 3.9, V2 with the string '2.6',
 * so both forms of a rate are read. `service` replaces single methods.
 */
function repositoryOver(service: object = {}) {
  const remote = {
    fetchBestInterestRateV1: jest.fn(answer({packages: [{interestRate: 3.9}]})),
    fetchBestInterestRateV2: jest.fn(answer({data: [{interestRates: [{year1: {interestRate: '2.6'}}]}]})),
    fetchCheckAffordabilityData: jest.fn(answer({totalMaxLoanSize: 600_000})),
    ...service,
  }
  return {remote, repository: new FinanceRepository(remote as never)}
}

test('whoever asks first finds what the shared form has kept, and may change it there', () => {
  financeDetails.next(details)
  const {repository} = repositoryOver()
  const ported = listen(portFinanceDetailsSyncSubject)
  // The details are there without a new emission, since they were sent before the repository was
  // made. Reading them sends nothing back.
  expect([repository.financialDetails, ported]).toEqual([details, []])
  const raised = {...details, monthlyIncome: 9000}
  repository.setFinancialDetails(raised)
  expect(ported).toEqual([raised])
  // Only what comes through `financeDetails` changes the repository's copy, and null clears it.
  financeDetails.next(null)
  expect(repository.financialDetails).toBeNull()
})

test.each([
  ['my', {isNewLaunch: true}, 'V1', {propertyStatus: 'Under Construction', minLoanAmount: 500_000}, 3.9],
  ['sg', {isNewLaunch: true}, 'V2', {propertyStatus: 'BUC', propertyType: 'Private', loanAmount: 500_000}, 2.6],
  ['sg', {isHdb: true}, 'V2', {propertyStatus: 'Completed', propertyType: 'HDB', loanAmount: 500_000}, 2.6],
] as const)('the best rate in %s for %j', async (country, listing, version, query, rate) => {
  jest.replaceProperty(buildConfig, 'COUNTRY', country)
  const {repository, remote} = repositoryOver()
  await repository.fetchBestInterestRate({listing, loanAmount: 500_000})
  // Compares the whole list of calls, so a second request or an additional field fails too.
  expect(remote[`fetchBestInterestRate${version}`].mock.calls).toEqual([[query]])
  expect(repository.bestInterestRate).toBe(rate)
})

test('a failure leaves the rate as it was; no loan means no rate', async () => {
  jest.replaceProperty(buildConfig, 'COUNTRY', 'sg')
  const {repository, remote} = repositoryOver()
  const ask = () => repository.fetchBestInterestRate({listing: {}, loanAmount: 500_000})
  await ask()
  // Just the next call fails. The 2.6 from the first one has to survive it.
  remote.fetchBestInterestRateV2.mockResolvedValueOnce(failedResult(noNetworkError) as never)
  await ask()
  expect(repository.bestInterestRate).toBe(2.6)
  // An answer that succeeds without any package is no failure: it clears the rate.
  remote.fetchBestInterestRateV2.mockResolvedValueOnce(new Result(true, {data: []}, 200))
  await ask()
  expect(repository.bestInterestRate).toBeUndefined()
})
