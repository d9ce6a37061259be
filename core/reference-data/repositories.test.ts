/*
 * Runs the geo repository together with its real local and remote sources; the network service,
 * the connectivity and the build config are faked. Each case says what the device holds and what
 * the service answers, then compares the tag that was sent, the answer, the copy and the tag that
 * is stored afterwards.
 */
import {noNetworkError} from '@/core/older/network/errorRecords'
import {asyncStorage} from '@/platform/async-storage'
import {GeoReferenceDataLocalRepository} from './localRepositories'
import {GeoReferenceDataRemoteRepository} from './remoteRepositories'
import {GeoReferenceDataRepository} from './repositories'

// Jest lifts this call above the imports, so the modules already find the fake when they load.
jest.mock('@/platform/build-config', () => ({buildConfig: {COUNTRY: 'sg', BUILD_PROFILE: 'sg'}}))

/**
 * Has to equal the key that the remote repository uses, or the 'v1' stored here would never be
 * sent.
 */
const TAG_KEY = 'geo_hierarchy_reference_etag'
/**
 * The two differ in their region, which shows whether the copy or the service was the source.
 */
const held = {R1: {region: 'Held'}}
const fresh = {R1: {region: 'Fresh'}}

async function fetchWith({copy = {}, tag, answer, isConnected = true}: {copy?: object; tag?: string; answer?: any; isConnected?: boolean}) {
  // The storage outlives a case: the 'v2' from the first one would otherwise still be there for a
  // case that names no tag.
  await asyncStorage.removeItem(TAG_KEY)
  if (tag) await asyncStorage.setItem(TAG_KEY, tag)
  const get = jest.fn(async (_request: any) => {
    // An answer without a status is thrown, as a request that got none. The failing service blanks
    // its status to get here.
    if (!answer?.status) throw answer
    return {...answer, headers: new Headers(answer.headers)}
  })
  const localDataSource = new GeoReferenceDataLocalRepository()
  localDataSource.cacheData(copy as any)
  const remoteDataSource = new GeoReferenceDataRemoteRepository({
    networkService: {get} as any,
    urlService: {zvsfURL: '', data: {}} as any,
    appState: {locale: 'en-SG'},
  })
  const netInfo = {fetch: async () => ({isConnected}) as any}
  const result = await new GeoReferenceDataRepository({localDataSource, remoteDataSource, netInfo}).fetchReferenceData()
  // Offline there is no call at all, so `sentTag` is undefined, unlike the empty text that is sent
  // when there is no copy.
  return {
    sentTag: get.mock.calls[0]?.[0].options.headers['If-None-Match'],
    answered: result.data,
    status: result.status,
    copy: localDataSource.data,
    tag: await asyncStorage.getItem(TAG_KEY),
  }
}

// For the unchanged copy the service says 304 but the caller sees 200 with the held data. The
// proxy's page must replace neither the copy nor its tag, although it comes with status 200 and a
// tag of its own.
test.each([
  ['a first start', {answer: {status: 200, data: fresh, headers: {etag: 'v2'}}}, {sentTag: '', answered: fresh, copy: fresh, tag: 'v2'}],
  ['an unchanged copy', {copy: held, tag: 'v1', answer: {status: 304, data: ''}}, {sentTag: 'v1', answered: held, status: 200, tag: 'v1'}],
  [
    'a tag without a copy',
    {tag: 'v1', answer: {status: 200, data: fresh, headers: {etag: 'v2'}}},
    {sentTag: '', answered: fresh, tag: 'v2'},
  ],
  ['an answer without a tag', {copy: held, tag: 'v1', answer: {status: 200, data: fresh}}, {answered: fresh, copy: fresh, tag: 'v1'}],
  [
    "a proxy's page",
    {copy: held, tag: 'v1', answer: {status: 200, data: '<html>', headers: {etag: 'x'}}},
    {answered: held, copy: held, tag: 'v1'},
  ],
  ['a failing service', {copy: held, answer: {...noNetworkError, status: undefined}}, {answered: held, status: 200}],
  ['no connection', {copy: held, isConnected: false}, {sentTag: undefined, answered: held, status: 200}],
])('with %s', async (_case, given, expected) => {
  // Compares just the fields that a case names.
  expect(await fetchWith(given)).toMatchObject(expected)
})
