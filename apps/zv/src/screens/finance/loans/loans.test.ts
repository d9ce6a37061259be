/*
 * Checks the rules of the loan search from typing to sending: the limits and rounding in the
 * filter, the wording of events, the parameters for the banks, the enquiry to the expert, and the
 * handling of lost or late answers. The filter tests work on two copies, a draft that changes at
 * once and a search that follows on save. Network calls are replaced by mocks or by promises that
 * are settled by hand.
 */
import {BuildingStatus, LoanType, PropertyType} from '@/core/finance/loanTerms'
import {initializeI18n} from '@/core/i18n/older/t'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {crashReporter} from '@/platform/crash-reporter'
import {noAnswers, QuestionOffer, SearchStage} from '../approval/approvalAnswers'
import {nobody} from '../enquirer/enquirer'
import {financeMembers} from '../financeMembers'
import {loanEnquiry} from './loanEnquiry'
import type {LoanPackage} from './LoanPackage'
import {LoanResultsFilterViewModel} from './LoanResultsFilterViewModel'
import {LoanResultsViewModel} from './LoanResultsViewModel'
import {DEFAULT_LOAN_RESULTS_FILTER_MAP, type LoanSearch, mapTopPackagesApiParams, reportOf} from './loanSearch'
import {loanTexts} from './texts/loanTexts'

// The expected errors are English sentences, so the texts and the locale have to be there before
// the first test.
beforeAll(async () => {
  await loanTexts.load()
  await initializeI18n('en-SG')
})

/**
 * Currently 3.2% at the bank with id 7. It is spread over the defaults wherever a test needs a
 * refinancing search.
 */
const refinancing = {loanType: LoanType.Refinancing, currentBank: '7', currentInterestRate: '3.2'} as const

// Each row changes the defaults and names the one error that should follow, or undefined for a
// valid form. The amount is judged as it would be after rounding: 99,999 counts as 50,000 and
// falls below the minimum of 100,000. The last row has a broken rate on a new purchase, where the
// rate is not asked for and must not block the form.
test.each<[string, Partial<LoanSearch>, string | undefined]>([
  ['nothing changed', {}, undefined],
  ['35 years for a private home', {loanTenure: 35}, undefined],
  ['35 years for an HDB flat', {loanTenure: 35, propertyType: PropertyType.Hdb}, 'At most 30 years'],
  ['an amount that is too small once it is rounded', {loanAmount: 99_999}, 'At least S$ 100,000'],
  ['no amount', {loanAmount: 0}, 'At least S$ 100,000'],
  ['more than a bank lends', {loanAmount: 1_000_000_000}, 'At most S$ 999,999,999'],
  ['a rate that no bank takes', {...refinancing, currentInterestRate: '10'}, 'At most 9.99%'],
  ['a rate that is no number', {...refinancing, currentInterestRate: '.'}, 'At least 0.5%'],
  ['a wrong rate that a first loan does without', {currentInterestRate: '.'}, undefined],
])('%s', (_, changes, error) => {
  const filter = new LoanResultsFilterViewModel()
  filter.change(changes)
  const {loanAmountError, loanTenureError, currentInterestRateError, isFormValid} = filter
  // Takes the first error in this order, so a row with two errors would show only one.
  expect([loanAmountError, loanTenureError, currentInterestRateError].find(Boolean)).toBe(error)
  expect(isFormValid).toBe(!error)
})

test('an amount may be typed with its separators', () => {
  const filter = new LoanResultsFilterViewModel()
  filter.typeLoanAmount('1,230,000')
  expect(filter.draft.loanAmount).toBe(1_230_000)
})

test('a rate may come from a keyboard with a comma', () => {
  const filter = new LoanResultsFilterViewModel()
  filter.change(refinancing)
  // The comma is stored as a point, since the rate is later turned into a number and Number('3,5')
  // is NaN.
  filter.typeInterestRate('3,5')
  expect(filter).toMatchObject({draft: {currentInterestRate: '3.5'}, isFormValid: true})
})

test('an amount is rounded down, and holds once it is saved', () => {
  const filter = new LoanResultsFilterViewModel()
  filter.typeLoanAmount('1234567')
  // Text that is no number is ignored, and the amount typed before it stays.
  filter.typeLoanAmount('12a')
  expect(filter.draft.loanAmount).toBe(1_234_567)
  filter.roundLoanAmount()
  // 1,234,567 holds 24 whole steps of 50,000, which makes 1,200,000. The search still has its
  // default, because nothing is saved yet.
  expect(filter).toMatchObject({draft: {loanAmount: 1_200_000}, search: {loanAmount: 1_000_000}})
  filter.save()
  // The amount before rounding is kept beside the rounded one.
  expect(filter.search).toMatchObject({loanAmount: 1_200_000, askedAmount: 1_234_567})
})

test('the loan of a home is asked for as banks lend it', () => {
  const filter = new LoanResultsFilterViewModel()
  // Starts from refinancing to show that searching for a home turns the search back to a new
  // purchase.
  filter.selectLoanType(LoanType.Refinancing)
  const home = {propertyType: PropertyType.Hdb, propertyStatus: BuildingStatus.Complete}
  // 412,500 is rounded down to 400,000, and 35 years are cut to the 30 that HDB allows. Here the
  // values are adjusted rather than refused, unlike those set through change.
  filter.searchFor({...home, loanAmount: 412_500, loanTenure: 35})
  expect(filter.search).toMatchObject({...home, loanType: LoanType.NewPurchase, loanAmount: 400_000, loanTenure: 30})
  // The draft follows as well, so the form opens with the same values.
  expect(filter).toMatchObject({draft: filter.search, isFormValid: true})
})

test('a rate that is typed away goes back to the last one, since the search may be turned to a better loan next', () => {
  const filter = new LoanResultsFilterViewModel()
  // The rate is emptied and the type then changed, so the form is valid and the save goes through
  // with no rate typed. Turning to refinancing afterwards must find 4.5 and not an empty text.
  filter.change({loanType: LoanType.Refinancing, currentInterestRate: ''})
  filter.change({loanType: LoanType.NewPurchase})
  filter.save()
  filter.selectLoanType(LoanType.Refinancing)
  expect(filter.search).toMatchObject({loanType: LoanType.Refinancing, currentInterestRate: '4.5'})
})

test('a search is reported in its own words, without what was typed before it was rounded', () => {
  // Compared as text, so the order of the keys counts too. The asked amount of 1,012,345 must not
  // appear.
  expect(reportOf({...DEFAULT_LOAN_RESULTS_FILTER_MAP, askedAmount: 1_012_345})).toBe(
    '{"loanType":"New Purchase","propertyType":"Private","buildingStatus":"Completed","rateType":"Any","loanAmount":1000000,"loanTenure":30,"currentInterestRate":"4.5","currentBank":null,"selectedBanks":[]}',
  )
})

test('banks are asked only what belongs to the kind of loan', () => {
  const search = {...DEFAULT_LOAN_RESULTS_FILTER_MAP, ...refinancing, banks: ['1', '2']}
  expect(mapTopPackagesApiParams(search)).toMatchObject({banks: '1,2', currentBank: '7', currentInterestRate: '3.2'})
  expect(mapTopPackagesApiParams(search)).not.toHaveProperty('propertyStatus')
  // The trip through JSON drops keys that are undefined, here banks and interestRateType: no banks
  // chosen and any rate mean that neither is sent.
  expect(JSON.parse(JSON.stringify(mapTopPackagesApiParams(DEFAULT_LOAN_RESULTS_FILTER_MAP)))).toEqual({
    propertyType: 'Private',
    loanType: 'New Purchase',
    loanTenure: 30,
    loanAmount: 1_000_000,
    propertyStatus: BuildingStatus.Complete,
  })
})

test('the expert hears of the loan, of the present bank and of the answers that were given', () => {
  // The answers name no refinancing plan, so the search stage comes from propertyTimeline although
  // the search itself is for refinancing.
  const about = {
    search: {...DEFAULT_LOAN_RESULTS_FILTER_MAP, ...refinancing},
    selectedPackage: {id: 12, packageName: 'Fixed'} as LoanPackage,
    banks: [{id: 7, name: 'Monsoon Bank', displayName: '', bankLogo: ''}],
    answers: {...noAnswers, propertyTimeline: SearchStage.Shortlisted, offerPlan: QuestionOffer.Yes},
    skippedOnBoarding: false,
  }
  expect(loanEnquiry(about)).toEqual({
    common: expect.objectContaining({loanName: 'Fixed', searchStage: 'Shortlisted', purchaseTime: 'Less than 14 days'}),
    loan: {loanTenure: 30, loanAmountApplied: 1_000_000, refinancingInterestRate: 3.2, refinancingBank: 'Monsoon Bank', packageId: 12},
  })
  // The key has to be missing altogether, not just empty.
  expect(loanEnquiry({...about, skippedOnBoarding: true}).common).not.toHaveProperty('searchStage')
})

// Covers a refusal by the server and a failure of the server, which must both be reported.
test.each([400, 503])('the finance team hears of a request for a call that is lost, also by a server (%p)', async status => {
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  const {loanResultsRepository, networkService} = financeMembers.newStore()
  jest.spyOn(networkService, 'post').mockRejectedValue({message: 'No', code: 'ERR', status})
  const {length} = crashReporter.reports
  // The call resolves although the post is rejected; a rejection would fail the test here.
  await loanResultsRepository.sendEnquiry(nobody, 'Loc=AppLoans_Generic', {} as never)
  expect(crashReporter.reports).toHaveLength(length + 1)
  // The newest report is expected at the front of the list.
  expect(crashReporter.reports[0]).toMatchObject({
    extras: {message: 'sendEnquiry Failure in LoanResultsViewModel'},
    tags: {team: 'fintech'},
  })
})

test('the newest search wins, and no answer is never "no loans"', async () => {
  // Holds the resolve function of each request, so that the test decides which one is answered
  // first.
  const waiting: ((result: any) => void)[] = []
  const results = new LoanResultsViewModel({
    fetchBanks: async () => failedResult(noNetworkError),
    fetchTopPackages: () => new Promise(resolve => waiting.push(resolve)),
  })
  const answer = (id: number) => new Result(true, {lowest_interest: [{id}], top_selling: []}, 200)
  const asked = [results.packages.start(DEFAULT_LOAN_RESULTS_FILTER_MAP), results.packages.start(DEFAULT_LOAN_RESULTS_FILTER_MAP)]
  // The second request is answered before the first. The late answer with id 1 must not replace id
  // 2.
  waiting[1](answer(2))
  waiting[0](answer(1))
  await Promise.all(asked)
  expect(results.packages.result).toMatchObject({data: {lowest_interest: [{id: 2}]}})

  const {loanResultsRepository: repository, networkService} = financeMembers.newStore()
  // A page of HTML with status 200 is not an answer with loans and has to count as a failure, not
  // as an empty list.
  jest.spyOn(networkService, 'get').mockResolvedValue({data: '<html>', status: 200} as never)
  expect(await repository.fetchBanks()).toMatchObject({isSuccessful: false})
  expect(await repository.fetchTopPackages(DEFAULT_LOAN_RESULTS_FILTER_MAP)).toMatchObject({isSuccessful: false})

  const loan = {id: 1, interestRates: [{year1: {interestRate: 2}}]}
  // Of the three entries only the one with interest rates is kept; the one without them and the
  // null are dropped, and the rest of the answer still counts.
  const data = {lowestInterestTopThreePackages: [{id: 2}, loan, null], topSellingPackages: []}
  jest.spyOn(networkService, 'get').mockResolvedValue({data, status: 200} as never)
  expect(await repository.fetchTopPackages(DEFAULT_LOAN_RESULTS_FILTER_MAP)).toMatchObject({data: {lowest_interest: [loan]}})
})
