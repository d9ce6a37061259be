/*
 * Checks that a refused request is reported once with its ids but without the written message, and
 * that a missing list counts as a failure only when the total promises one. The tests make a new
 * store and put stubs over its `networkService`, so nothing is sent. The crash reporter is shared
 * between them, hence the count from a starting length.
 */
import 'fake-indexeddb/auto'
import {crashReporter} from '@/platform/crash-reporter'
import type {AuthData} from '@zv/base/account/AuthUser'
import {contactMembers} from './contactMembers'
import type {EnquiriesRepository} from './EnquiriesRepository'

const form = {name: 'Dana', email: 'dana@x.example', phone: '+6590010199', message: 'Is it quiet?', listingId: 7, reason: ''}

test.each<[string, (repository: EnquiriesRepository) => Promise<unknown>, object]>([
  ['the list of enquiries', repository => repository.fetchEnquiries(1, new AbortController()), {umstId: 'u3'}],
  ['a removal', repository => repository.deleteEnquiry(7), {umstId: 'u3', listingId: 7}],
  ['an enquiry', repository => repository.sendEnquiry(form), {listingId: 7}],
])('when %s is refused, the team hears of it, but not what was written', async (_, ask, extras) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  const {authModel, networkService, enquiriesRepository} = contactMembers.newStore()
  authModel.setAuthData({accessToken: 'a', refreshToken: 'r', user: {umstid: 'u3'}} as AuthData)
  // Services repeat what was sent to them.
  const refuse = async ({data}: {data?: object}) => Promise.reject({message: {sent: data}, code: 'ERR_REFUSED', status: 401})
  // The three rows use a different verb each, so all three are replaced.
  Object.assign(networkService, {get: refuse, delete: refuse, post: refuse})
  const {length} = crashReporter.reports
  await ask(enquiriesRepository)
  expect(crashReporter.reports).toHaveLength(length + 1)
  // Index 0 has to be the newest report, since earlier rows have left theirs in the same list. The
  // name joins the error's code and status.
  expect(crashReporter.reports[0]).toMatchObject({
    name: 'ERR_REFUSED-401',
    extras,
    tags: {team: 'consumer-conversion', module: 'enquiry'},
  })
  expect(JSON.stringify(crashReporter.reports)).not.toContain('quiet')
})

test.each([
  ['none', {total: 0}, true],
  ['some', {total: 3}, false],
])('an answer without a list is fine for who has %s', async (_, data, isSuccessful) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  const {authModel, networkService, enquiriesRepository} = contactMembers.newStore()
  authModel.setAuthData({accessToken: 'a', refreshToken: 'r', user: {umstid: 'u3'}} as AuthData)
  Object.assign(networkService, {get: async () => ({data, status: 200})})
  // With a total of 3 the absent list is read all the same and throws inside `ask`; with 0 an
  // empty list takes its place.
  expect(await enquiriesRepository.fetchEnquiries(1, new AbortController())).toMatchObject({isSuccessful})
})
