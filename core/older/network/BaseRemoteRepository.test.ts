/*
 * Checks that a repository and its addresses follow the chosen environment and the app language
 * while they live. Both tests share one `UrlService` and one app state, change them in place and
 * read again, without building a new repository.
 */
import type {LocaleCode} from '@/core/config/markets'
import {BaseRemoteRepository} from './BaseRemoteRepository'
import {NetworkService} from './NetworkService'
import {UrlService} from './UrlService'

jest.mock('@/platform/build-config', () => {
  // Loaded inside the factory because Jest lifts the mock above the imports.
  const {buildConfigOf} = jest.requireActual('@/platform/build-config/buildConfigs')
  // The plain key serves production; the key with `.Staging` serves that environment alone.
  const SERVICE_ADDRESSES = JSON.stringify({mobileBff: 'https://bff.example', 'mobileBff.Staging': 'https://staging.example'})
  return {buildConfig: buildConfigOf({BUILD_PROFILE: 'th', SERVICE_ADDRESSES})}
})

const appState: {locale: LocaleCode} = {locale: 'th-TH'}
const urlService = new UrlService(appState)

// Both objects outlive a test, so what it changed is put back.
afterEach(() => {
  appState.locale = 'th-TH'
  urlService.data.environment = undefined
})

test('addresses and client secret follow the environment, at once', () => {
  const repository = new BaseRemoteRepository({networkService: new NetworkService(), urlService, appState})
  // A function, so that each call reads address and secret anew.
  const state = () => [urlService.bffUrl, repository.createClientHeaders()['X-CLIENTSECRET']]
  expect(state()).toEqual(['https://bff.example', 'production-secret'])
  urlService.data.environment = 'Staging'
  expect(state()).toEqual(['https://staging.example', 'staging-secret'])
})

test('project pages and request language follow the app language', () => {
  const repository = new BaseRemoteRepository({networkService: new NetworkService(), urlService, appState})
  // `URL` percent-encodes the Thai word and the braces; decoding makes the path comparable.
  expect([decodeURI(new URL(urlService.projectDetailsUrl).pathname), repository.regionData.locale]).toEqual([
    '/pages/th-TH/โครงการ/{{projectId}}-{{projectName}}',
    'th',
  ])
  appState.locale = 'en-TH'
  expect(urlService.projectDetailsUrl).toMatch(/\/en\/project\/{{projectId}}-{{projectName}}$/)
  expect(repository.regionData).toEqual({region: 'th', locale: 'en'})
})
