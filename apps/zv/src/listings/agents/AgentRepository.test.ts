/*
 * Tests AgentRepository inside a real store in which only the network's `get` is replaced. What
 * the tests assert is therefore either the request, as path and data, or the result after the real
 * readers have turned raw answers into agents, profiles, reviews and videos. Malformed answers are
 * part of the input, and the crash reporter is spied on where reading them leads to reports.
 */
import {APPLICATION_TOKEN} from '@/core/config/clientInfo'
import {buildConfig} from '@/platform/build-config'
import {crashReporter} from '@/platform/crash-reporter'
import {agentMembers} from './agentMembers'
import {type AgentSearchCriteria, agentSearches} from './AgentSearchCriteria'

/** The repository of an app whose services answer with `data`. */
function answering(data: unknown) {
  const store = agentMembers.newStore()
  const get = jest.fn(async (_request: {path: string; data: Record<string, unknown>}) => ({data, status: 200}))
  // Set on the store's own network service, which the repository uses when it is called, so
  // replacing it after the store is built is early enough.
  store.networkService.get = get as never
  return {store, agents: store.agentRepository, get}
}

/**
 * Moving the clock on by eight hours before cutting the UTC date gives the day at UTC+8: at 20:00
 * UTC on 1 January it is already 2 January there.
 */
const today = new Date(Date.now() + 8 * 3_600_000).toISOString().slice(0, 10)
/**
 * What the directory gets with each search. It calls the region `country` and gets no token,
 * unlike the older search below.
 */
const newer = {showMostActiveAgents: false, page: 2, limit: 30, country: 'sg', locale: 'en'}
const older = {page: 2, limit: 30, region: 'sg', locale: 'en', access_token: APPLICATION_TOKEN.sg}
/**
 * Searches by name and by area ask for these as well; the one for the month does not.
 */
const shown = {show_profile: 1, account_type: ['NORMAL']}

test.each<[string, AgentSearchCriteria, string, object]>([
  ['a name', agentSearches.newFreeTextSearch('Tan'), '/v3/agent', {freetext: 'Tan', ...shown, ...older}],
  ['no name at all', agentSearches.newFreeTextSearch(''), '/v3/agent', {freetext: '', ...shown, ...older}],
  ['an area', agentSearches.newLocationSpecialistSearch('A'), '/v3/agent', {region_code: 'A', ...shown, ...older}],
  [
    'the month',
    agentSearches.newFeaturedAgentSearch(),
    '/v3/agent',
    {featured_status_code: 'ACT', featured_start_date_max: today, featured_end_date_min: today, sort: 'random', order: 'asc', ...older},
  ],
  ['a district', agentSearches.districtSearch('D09'), '/agents-directory/search', {districtCodes: ['D09'], intent: 'sell', ...newer}],
  ['a speciality', agentSearches.newSpecialistSearch('CONDO'), '/agents-directory/search', {specialities: 'CONDO', ...newer}],
  ['an estate', agentSearches.newHdbSpecialistSearch('5'), '/v3/agent', expect.objectContaining({hdb_estate: '5', ...older})],
])('agents of %s', async (_, criteria, path, data) => {
  // Holds both `agents` and `records`, so one answer suits either service.
  const {agents, get} = answering({total: '0', agents: [], records: []})
  await agents.search(criteria, 2)
  // The list of calls is compared as a whole, so a second request would fail the test. Query
  // fields left undefined count as absent.
  expect(get.mock.calls).toEqual([[expect.objectContaining({path, data})]])
})

test('companies are searched outside Singapore', () => {
  // The country is read when the criteria are made, so it has to be replaced before that call.
  jest.replaceProperty(buildConfig, 'COUNTRY', 'th')
  expect(agentSearches.newFreeTextSearch('Tan').account_type).toEqual(['NORMAL', 'CORPORATE'])
})

test('one agent who can’t be read doesn’t hide the others', async () => {
  const report = jest.spyOn(crashReporter, 'capture').mockReturnValue('')
  // The null can't be read: it is reported once and dropped, and Ann stays. The total is text, and
  // 45 agents at 30 a page make 2 pages, whatever the number of readable items.
  const {agents} = answering({total: '45', agents: [null, {agentId: 7, name: 'Ann'}]})
  const answer = await agents.search(agentSearches.districtSearch('D09'), 1)
  expect(answer.data).toMatchObject({items: [{agentId: 7, agentName: 'Ann'}], totalItems: 45, totalPages: 2})
  expect(report).toHaveBeenCalledTimes(1)
})

// One answer is a web page in place of data, the other an object with a total but no agents.
// Neither may pass for an empty list of results.
test.each([['<html>Back soon</html>'], [{total: '3'}]])('an answer without a list is a failure: %j', async data => {
  const report = jest.spyOn(crashReporter, 'capture').mockReturnValue('')
  const {agents} = answering(data)
  expect(await agents.search(agentSearches.districtSearch('D09'), 1)).toMatchObject({isSuccessful: false})
  await agents.search(agentSearches.newFreeTextSearch('Tan'), 1)
  // The typed name must not reach the reports, so the search passes on only the names of its
  // fields.
  expect(JSON.stringify(report.mock.calls)).not.toContain('Tan')
})

test('a profile tells who somebody is and what they offer', async () => {
  const person = {
    firstname: '',
    lastname: 'Tan &amp; Co',
    contactInformation: {mobile: {countryCode: '65', subscriberNumber: '90010112'}, telephone: {subscriberNumber: '61234567'}},
  }
  const {agents} = answering({
    agentId: 7,
    profile: {
      profileAge: 2.5,
      companyName: 'Own Realty',
      ceaSalespersonNo: '',
      licenseId: 'R1',
      webUser: {accountRule: {accountType: 'CORPORATE'}, person},
    },
    listings: {
      resRentalListingCount: 3,
      location: [{latitude: 1.3, longitude: 103.8}, {latitude: 0, longitude: 103}, {latitude: '1.3'}, null],
    },
    regions: [{areas: [], saleListingCount: 0}, {regionCode: 'A'}, {regionCode: 'B', regionText: 'East', areas: [{areaText: 'Bedok'}]}],
    services: [{description: 'Valuation'}, {description: ''}],
  })
  // The empty first name is skipped and `&amp;` decoded, giving 'Tan & Co'. The empty
  // `ceaSalespersonNo` gives way to `licenseId`. Of four locations only the one with two usable
  // coordinates is kept, and of three regions only the one with a name.
  expect((await agents.getAgentProfileInfo({agentId: 7})).data).toMatchObject({
    agentId: 7,
    agentName: 'Tan & Co',
    companyName: 'Own Realty',
    agentLicenseNo: 'R1',
    isCorporateAgent: true,
    showProfile: false,
    years: 3,
    phoneNumber: '+6590010112',
    officeNumber: '61234567',
    homes: {residential: {sale: 0, rent: 3}, commercial: {sale: 0, rent: 0}},
    points: [{latitude: 1.3, longitude: 103.8}],
    regions: [{name: 'East', areas: [{name: 'Bedok', sale: 0}]}],
    services: ['Valuation'],
  })
})

// The licence comes before the registration, equal numbers appear once and empty ones not at all.
test.each([
  [{licenseId: 'L1', ceaSalespersonNo: 'R1'}, ['L1', 'R1']],
  [{licenseId: 'R1', ceaSalespersonNo: 'R1'}, ['R1']],
  [{ceaSalespersonNo: ''}, []],
])('of %j people read %j', async (profile, licences) => {
  const {agents} = answering({agentId: 7, profile})
  expect((await agents.getAgentProfileInfo({agentId: 7})).data).toMatchObject({licences})
})

// A tier that the app doesn't know, such as 'grand master', falls back to RisingStar, while a
// badge without a tier gives null.
test.each([
  [{academy: {tier: 'rising star', started: {date: '2024-01-01'}}}, {badgeInfo: 'RisingStar', startDate: '2024-01-01'}],
  [{academy: {tier: 'master'}}, {badgeInfo: 'Master', startDate: ''}],
  [{academy: {tier: 'grand master'}}, {badgeInfo: 'RisingStar', startDate: ''}],
  [{academy: {}}, null],
  [{academy: null}, null],
  [null, null],
])('of the badges %j the app knows %j', async (badges, badge) => {
  const {agents} = answering({agentId: 7, badges})
  expect((await agents.getAgentProfileInfo({agentId: 7})).data).toMatchObject({badge})
})

test('what somebody has said of an agent themselves is asked for in their name, and of nobody else', async () => {
  jest.replaceProperty(buildConfig, 'COUNTRY', 'my')
  const {agents, get, store} = answering({responseData: []})
  // Without a login the call resolves to a failure and never reaches the network, as the next line
  // checks.
  expect(await agents.getUserReviewForAgent({agentId: 7})).toMatchObject({isSuccessful: false, data: {message: 'ERR_NOT_LOGIN'}})
  expect(get).not.toHaveBeenCalled()
  store.authModel.setAuthData({accessToken: 'a', refreshToken: 'r', user: {umstid: 'u1'} as never})
  expect((await agents.getUserReviewForAgent({agentId: 7})).data).toEqual({responseData: []})
  // The region is sent in capitals but the form is looked up by the country in small letters.
  // `userId` comes from the `umstid` of the logged-in user.
  const data = {region: 'MY', brand: 'ZV', agentId: 7, userId: 'u1', formIdentifier: 'my-agent-rating'}
  expect(get.mock.calls).toEqual([[expect.objectContaining({path: '/v2/answers/getSubmittedForm', data})]])
})

test('everybody reads the published reviews, newest first', async () => {
  jest.spyOn(crashReporter, 'capture').mockReturnValue('')
  // Review 2 has the latest time of all, so it would come first if rejected reviews weren't
  // filtered out. Review 4 is approved but has no text, and is dropped for that.
  const review = (recordId: number, approval: string, receivedTime: number, text = ' Kind ') => ({
    recordId,
    approval,
    receivedTime,
    overallRating: 4,
    dataObject: text ? {'Describe your experience': text} : {},
  })
  const {agents} = answering({
    responseData: [
      review(1, 'APPROVED', Date.UTC(2026, 0, 5)),
      review(2, 'REJECTED', 9e12),
      review(3, 'OVERRULED', Date.UTC(2026, 1, 5)),
      review(4, 'APPROVED', 1, ''),
    ],
  })
  const {data} = await agents.getAgentReviews({agentId: 7})
  // Months count from zero in `Date.UTC`, so month 1 is February. Review 3 is a month newer than
  // review 1 and leads; the spaces around 'Kind' are trimmed.
  expect(data).toMatchObject({items: [{id: '3', comment: 'Kind', receivedOn: '5 Feb 2026'}, {id: '1'}], totalPages: 1})
  expect((data as {items: object[]}).items).toHaveLength(2)
})

// The address is taken from the frame's `src`, with `&amp;` decoded. A script address or plain
// text without a frame gives no address, while the title still comes through.
test.each([
  [
    '<iframe width="480" src="https://videos.example/embed/a1?x=1&amp;y=2" title="Ann"></iframe>',
    'https://videos.example/embed/a1?x=1&y=2',
  ],
  ['<iframe src="javascript:alert(1)"></iframe>', undefined],
  ['https://videos.example/embed/a1', undefined],
])('of %s only the page of a player is shown', async (html, address) => {
  const {agents} = answering({html, title: 'Ann'})
  expect((await agents.getVideo('https://videos.example/a1')).data).toMatchObject({title: 'Ann', address})
})

// Only the YouTube player's address is rewritten, losing its query on the way. An address that is
// already the shared one, and another site's player, are asked for unchanged.
test.each([
  ['https://www.youtube.com/embed/dQw4w9WgXcQ?rel=0&format=json', 'https://youtu.be/dQw4w9WgXcQ'],
  ['https://www.youtube.com/watch?v=dQw4w9WgXcQ', 'https://www.youtube.com/watch?v=dQw4w9WgXcQ'],
  ['https://videos.example/embed/a1', 'https://videos.example/embed/a1'],
])('the video site is asked for %s as people share it', async (url, asked) => {
  const {agents, get} = answering({})
  await agents.getVideo(url)
  expect(get.mock.calls[0][0].data.url).toBe(asked)
})
