/*
 * Checks which pixel, if any, is reported for a lead, a click or an impression, with a mock in
 * place of the repository. Each pixel address in the sample listing is simply its own field name,
 * so an expected text such as 'call callUrl' shows both the action and the field it was read from.
 * The last test runs the real repository over a stubbed fetch to look at the request that goes
 * out.
 */
import {NetworkService} from '@/core/older/network/NetworkService'
import {UrlService} from '@/core/older/network/UrlService'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {KevelAnalytics} from './KevelAnalytics'
import {PremiumSearchRemoteRepository} from './PremiumSearchRemoteRepository'

const urls = ['impressionUrl', 'clickUrl', 'callUrl', 'whatsappUrl', 'emailUrl', 'ldpLeadUrl']
const premiumActions = Object.fromEntries(urls.map(name => [name, name]))
const promoted: ListingRecord = {id: 1, isPromoted: true, premiumActions}
/**
 * Has the same pixels, but also the promoted type that sends an e-mail to ldpLeadUrl while the
 * flag is on.
 */
const type1: ListingRecord = {...promoted, promotedType: 'Type 1'}

/**
 * Runs one report against a new KevelAnalytics and joins what reached trackKevel as 'action
 * pixelUrl'. Without a call the result is the empty text, which is how the cases below expect
 * silence.
 */
function fired(report: (ads: KevelAnalytics) => void, isDslType1AdsEnabled = true) {
  const trackKevel = jest.fn()
  report(new KevelAnalytics({premiumSearchRepository: {trackKevel}, appState: {isDslType1AdsEnabled}}))
  return trackKevel.mock.calls.map(([{action, pixelUrl}]) => `${action} ${pixelUrl}`).join()
}

test.each([
  ['ListingSearch', 'Call', promoted, 'call callUrl'],
  ['ListingSearch', 'WhatsApp', promoted, 'whatsapp whatsappUrl'],
  ['ListingSearch', 'Email', promoted, 'email emailUrl'],
  ['ListingSearch', 'Email', type1, 'email ldpLeadUrl'],
  ['ListingSearch', 'Line', promoted, ''],
  ['ListingDetail', 'SaveContact', promoted, 'ldpLead ldpLeadUrl'],
  ['NewLaunches', 'Call', promoted, ''],
  ['ListingDetail', 'Call', {...promoted, isPromoted: false}, ''],
  ['ListingDetail', 'Call', {id: 1, isPromoted: true}, ''],
] as const)('on %s a lead by %s', (currentPage, leadType, listing, expected) => {
  expect(fired(ads => ads.trackLead({currentPage, leadType, listing}))).toBe(expected)
})

test('an e-mail counts as one, where the ad server does not want it otherwise', () => {
  // The flag is off here, so the listing that gave ldpLeadUrl in the table falls back to emailUrl.
  expect(fired(ads => ads.trackLead({currentPage: 'ListingSearch', leadType: 'Email', listing: type1}), false)).toBe('email emailUrl')
})

test('new launches count presses, but not who sees them', () => {
  expect(fired(ads => ads.trackProductClicked({currentPage: 'NewLaunches', listing: promoted}))).toBe('click clickUrl')
  expect(fired(ads => ads.trackListingImpression({origin: 'NewLaunches', listing: promoted}))).toBe('')
  expect(fired(ads => ads.trackListingImpression({origin: 'ListingSearch', listing: promoted}))).toBe('impression impressionUrl')
})

test('a report names who is signed in: the ad server takes no other', async () => {
  // The body must parse to an object: trackKevel takes a text for a failure.
  const fetch = jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({isSuccess: true}))
  const appState = {locale: 'en-SG'} as const
  const authModel = {isLoggedIn: true, accessToken: 'token'}
  const repository = new PremiumSearchRemoteRepository({
    networkService: new NetworkService(),
    urlService: new UrlService(appState),
    authModel,
    appState,
  })
  await expect(repository.trackKevel({pixelUrl: 'clickUrl', action: 'click'})).resolves.toMatchObject({isSuccessful: true})
  expect((fetch.mock.calls[0][0] as Request).headers.get('authorization')).toBe('Bearer token')
})
