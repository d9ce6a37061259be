/*
 * Checks which page addresses come out of what a build names: a site, single pages, a folder of
 * pages, or nothing. `UrlService` reads the country while its module loads, so `urlsOf` loads it
 * afresh for every case, under a configuration made from that case's variables.
 */
import type {LocaleCode} from '@/core/config/markets'
import {buildConfigOf} from '@/platform/build-config/buildConfigs'

const site = 'https://www.homes.test'
const named = (addresses: object) => ({SERVICE_ADDRESSES: JSON.stringify(addresses)})
/**
 * The entry with a locale at its end wins for that locale; others take the plain one.
 */
const terms = {'pages/terms-of-service': `${site}/terms/`, 'pages/terms-of-service.en-TH': `${site}/en/terms/`}

function urlsOf(env: Record<string, string>, locale: LocaleCode) {
  // Order matters: forget the loaded modules, set the mock, then require. A plain import would
  // keep the first country for all cases.
  jest.resetModules()
  jest.doMock('@/platform/build-config', () => ({buildConfig: buildConfigOf(env)}))
  const {UrlService} = require('./UrlService') as typeof import('./UrlService')
  return new UrlService({locale})
}

// `WEB_URL` may end in a slash, which the results drop. Thailand has two locales, and English
// moves the site to `/en`.
test.each([
  ['a site without a word more', 'en-SG', {WEB_URL: `${site}/sg/`}, {baseURL: `${site}/sg`, visibleSiteUrl: `${site}/sg`}],
  ['a page of its own', 'en-SG', named(terms), {termsOfServiceUrl: `${site}/terms/`}],
  ['a folder of pages', 'en-SG', named({pages: `${site}/app/`, ...terms}), {alertsUrl: `${site}/app/en-SG/alerts`}],
  ['nothing: the sandbox has them', 'en-SG', {}, {visibleSiteUrl: 'http://localhost/pages/en-SG'}],
  [
    'Thailand’s site, in English',
    'en-TH',
    {WEB_URL: site, ...named(terms)},
    {
      regionBaseUrl: `${site}/en`,
      termsOfServiceUrl: `${site}/en/terms/`,
      projectDetailsUrl: `${site}/en/project/{{projectId}}-{{projectName}}`,
    },
  ],
  [
    'the same in Thai',
    'th-TH',
    {WEB_URL: site, ...named(terms)},
    {regionBaseUrl: site, termsOfServiceUrl: `${site}/terms/`, projectDetailsUrl: `${site}/โครงการ/{{projectId}}-{{projectName}}`},
  ],
] as const)('finds pages of a build that names %s', (_, locale, env, addresses) => {
  // The market comes from the locale: `en-TH` gives `th`.
  expect(urlsOf({BUILD_PROFILE: locale.slice(3).toLowerCase(), ...env}, locale)).toMatchObject(addresses)
})
