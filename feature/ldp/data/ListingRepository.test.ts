/*
 * Checks how ListingRepository loads, keeps and refreshes listings, on an in-memory database with
 * mocked services. Each test calls start(), changes what the mocks answer and then opens the
 * listing as a page would. Whether something came from the store or from a service shows in the
 * calls that the mocks have counted. The order of the steps matters, since a `Once` answer goes to
 * the next call and the default returns after it.
 */
import {firstValueFrom, of, throwError} from 'rxjs'
import {AccountRepository} from '@/core/account/AccountRepository'
import {FintechApi} from '@/core/api/fintech/FintechApi'
import {ListingPromptApi} from '@/core/api/listing-feedback/ListingPromptApi'
import {ListingsApi} from '@/core/api/marketplace-bff/ListingsApi'
import {eventually} from '@/core/async/testing/eventually'
import {type BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {Container} from '@/core/container/Container'
import {changeLanguage} from '@/core/i18n/changeLanguage'
import {databases} from '@/core/storage/databases'
import {PoiDao} from '@/core/storage/in-memory/daos/PoiDao'
import {NonPersistentDatabase} from '@/core/storage/in-memory/NonPersistentDatabase'
import {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import {listen} from '@/core/storage/testing/listen'
import {keyValueStore} from '@/platform/key-value'
import {LoadFintechPackagesUseCase} from '../finance/LoadFintechPackagesUseCase'
import {ListingRepository} from './ListingRepository'

const project = {type: 'project', metaByType: {project: {newProject: true, property: {type: {code: 'H'}}, categoryType: {code: 'R'}}}}
const prompt = {type: 'IN_OFFER_PROMPT', source: 'ORGANIC'}

/**
 * Gives a test its own container and, unless it brings one, its own database, so that no stored
 * listing leaks in from another test.
 */
function start(buildProfile: BuildProfile = 'sg', database = new NonPersistentDatabase('app')) {
  const services = {
    get: jest.fn(async (_id: string, _userId: number) => ({data: {id: 77, title: {en: 'Amber Park'}, price: {min: '900000'}, project}})),
    getListingPrompts: jest.fn(async () => [prompt]),
    getPackages: jest.fn(async () => ({data: [{interestRates: [{year1: {interestRate: '2.6'}}]}]})),
    getV1Packages: jest.fn(async () => ({packages: [{interestRate: 3.9}]})),
    observeCurrentUser: jest.fn((): unknown => of({userId: 5})),
  }
  const container = new Container()
  container.bind(NonPersistentDatabase).toConstantValue(database)
  container.bind(LocaleRecord).toConstantValue(new LocaleRecord(keyValueStore))
  container.bind(buildProfileId).toConstantValue(buildProfile)
  // One object stands in for all four classes, which works because their mocked methods have
  // different names.
  for (const api of [ListingsApi, ListingPromptApi, FintechApi, AccountRepository])
    container.bind(api as never).toConstantValue(services as never)
  return {
    services,
    container,
    database,
    repository: container.get(ListingRepository),
    open: () => container.get(ListingRepository).observeListing('7'),
  }
}

test('pages opened at once share one request, and later ones have the listing without any', async () => {
  const {services, open} = start()
  // The answer names another listing than the one that was asked for.
  const [first, second] = await Promise.all([firstValueFrom(open()), firstValueFrom(open())])
  // The row keeps the id it was asked by, '7', and has the 77 of the answer as listingId. The rate
  // arrives as the text '2.6' and is stored as a number.
  expect(first).toMatchObject({id: '7', listingId: 77, listingTitle: 'Amber Park', interestRate: 2.6, listingPromptType: prompt.type})
  expect(second).toBe(first)
  // Nothing is awaited between listening and comparing, so the stored row has to come at once.
  expect(listen(open())).toEqual([first])
  expect(services.get.mock.calls).toEqual([['7', 5]])
})

test('the homes that were looked at last stay at hand with what is around them, and older ones make room', async () => {
  const {services, container, repository} = start()
  const places = container.get(PoiDao)
  const schoolsAround = async (id: string) => (await firstValueFrom(places.observePoiListByCategory(id, 'school'))).length
  await places.upsert(['0', '5', '11'].map(id => ({poiId: id, builder: row => row.assign({listingId: id, category: 'school'})})))
  // This page keeps listening to '0' throughout, which is why the oldest home of all survives
  // below.
  const page = listen(repository.observeListing('0'))
  for (let id = 1; id <= 30; id++) await firstValueFrom(repository.observeListing(String(id)))
  // After thirty more homes '5' has lost its school along with its place, while '11', with
  // nineteen opened after it, still has one.
  expect(await Promise.all(['0', '5', '11'].map(schoolsAround))).toEqual([1, 0, 1])
  // Forgets the calls made so far, so that only homes that must be loaded again are counted.
  services.get.mockClear()
  // '5' comes last because loading it again might push out another home before that one is
  // checked.
  for (const id of ['0', '30', '11', '5']) await firstValueFrom(repository.observeListing(id))
  expect([services.get.mock.calls.map(([id]) => id), page]).toEqual([['5'], [expect.anything()]])
})

test('only the listing itself is needed: a failed one can be tried again, the rest stays unknown', async () => {
  const {services, open} = start()
  services.get.mockRejectedValueOnce(new Error('out of order'))
  await expect(firstValueFrom(open())).rejects.toThrow('out of order')

  // From here on these answers fail at every call, unlike the single failure of the listing above.
  services.getListingPrompts.mockRejectedValue(new Error())
  services.getPackages.mockRejectedValue(new Error())
  services.observeCurrentUser.mockReturnValue(throwError(() => new Error()))
  expect(await firstValueFrom(open())).toMatchObject({listingTitle: 'Amber Park', interestRate: 0, listingPromptType: ''})
  // Without a known user the listing is asked for with user id 0.
  expect(services.get).toHaveBeenLastCalledWith('7', 0)
})

test('a home for rent waits for no interest rate', async () => {
  const {services, open} = start()
  // Takes the default answer from the mock itself and adds the type, so the rest of the listing
  // stays as in the other tests.
  const {data} = await services.get('7', 0)
  services.get.mockResolvedValue({data: {...data, listingType: {code: 'RENT'}} as typeof data})
  expect(await firstValueFrom(open())).toMatchObject({isRent: true, interestRate: 0})
  expect(services.getPackages).not.toHaveBeenCalled()
})

test('a service that keeps silent does not hold up the page', async () => {
  const {services, open} = start()
  // A promise that never settles: neither an answer nor an error would let the page go on.
  services.getPackages.mockReturnValue(new Promise(() => {}))
  // The clock is replaced before the page opens, so that a time limit set while loading runs on
  // the fake one.
  jest.useFakeTimers()
  const rows = listen(open())
  await jest.advanceTimersByTimeAsync(3000)
  // Restored before the check, so that a failure there doesn't leave later tests with a stopped
  // clock.
  jest.useRealTimers()
  expect(rows).toMatchObject([{listingTitle: 'Amber Park', interestRate: 0}])
})

test('a refresh rewrites the row under the eyes of its page; a failed one leaves it alone', async () => {
  const {services, database, repository, open} = start()
  const row = await firstValueFrom(open())
  const rows = listen(open())
  // This answer has no price, whereas the two services below fail. The first must clear what was
  // stored, the others must not.
  services.get.mockResolvedValueOnce({data: {id: 7, title: {en: 'Amber Gardens'}} as never})
  services.getPackages.mockRejectedValueOnce(new Error())
  services.getListingPrompts.mockRejectedValueOnce(new Error())
  await repository.refreshListing('7')
  services.get.mockRejectedValueOnce(new Error('out of order'))
  await expect(repository.refreshListing('7')).rejects.toThrow('out of order')
  // The first entry is the stored row and the second comes from the refresh that worked; the
  // failed one adds none. Both are the same object, rewritten in place, so `row` shows the new
  // title as well.
  expect(rows).toEqual([row, row])
  expect(row).toMatchObject({id: '7', listingTitle: 'Amber Gardens', priceMin: null, interestRate: 2.6, listingPromptType: prompt.type})

  // An empty list is an answer, unlike the failure before, and so it clears the prompt.
  services.getListingPrompts.mockResolvedValueOnce([])
  await repository.refreshListing('7')
  expect(row.listingPromptType).toBe('')

  // With its row gone, the page that still listens gets the listing loaded anew, with the default
  // title.
  await database.reset()
  await eventually(() => expect(rows.at(-1)).toMatchObject({listingTitle: 'Amber Park'}))
})

test('a home that was looked at before speaks the language that was chosen since', async () => {
  // Uses the database of the app, not one of its own, since changeLanguage is given none to work
  // on.
  const {services, open} = start('th', databases.app)
  services.get.mockResolvedValue({data: {id: 7, title: {en: 'Amber Park', th: 'แอมเบอร์พาร์ค'}} as never})
  await firstValueFrom(open())
  await changeLanguage('th-TH')
  // Settles that the title follows the language, not whether the listing was asked for again.
  expect(await firstValueFrom(open())).toMatchObject({listingTitle: 'แอมเบอร์พาร์ค'})
})

test('a listing that was stored without a rate gets it when its loan is looked at', async () => {
  const {services, container, open} = start()
  // The listing is stored all the same, with a rate of 0.
  services.getPackages.mockRejectedValueOnce(new Error())
  await firstValueFrom(open())
  const results = listen(container.get(LoadFintechPackagesUseCase).invoke('7'))
  await eventually(() => expect(results).toMatchObject([{status: 'loading'}, {data: {interestRate: 2.6}}]))
  // One call failed when the page opened, the other was made by the use case.
  expect(services.getPackages).toHaveBeenCalledTimes(2)

  // No loan today says nothing about the rate.
  services.getPackages.mockResolvedValueOnce({data: []})
  // The empty answer leaves the rate that the row got a moment ago.
  const later = listen(container.get(LoadFintechPackagesUseCase).invoke('7'))
  await eventually(() => expect(later).toMatchObject([{status: 'loading'}, {data: {interestRate: 2.6}}]))
})

// Each row has a market, the queries it should send and how many times prompts are asked for. The
// loans follow from the price of 900000: 75 percent is 675000 in 'sg', 90 percent is 810000 in
// 'my'.
test.each([
  ['sg', {getPackages: [{propertyStatus: 'BUC', propertyType: 'HDB', loanAmount: 675_000}]}, 1],
  ['my', {getV1Packages: [{propertyStatus: 'Under Construction', minLoanAmount: 810_000}]}, 1],
  ['th', {}, 0],
  ['kvt', {}, 0],
] as const)('%s asks for the best loan by %p', async (profile, queries, prompts) => {
  const {services, open} = start(profile)
  await firstValueFrom(open())
  // A service that the row doesn't name must not be called at all.
  const asked = {getPackages: [] as object[], getV1Packages: [] as object[], ...queries}
  // Flattening the calls leaves their arguments in a row, so one comparison covers both the number
  // of calls and what they asked.
  expect(services.getPackages.mock.calls.flat()).toEqual(asked.getPackages)
  expect(services.getV1Packages.mock.calls.flat()).toEqual(asked.getV1Packages)
  expect(services.getListingPrompts).toHaveBeenCalledTimes(prompts)
})
