import {services} from '@/platform/build-config/services'
import {belongsTo} from './belongsTo'

const home = 'https://www.zorvani.example/sg/profile'

test.each([
  home,
  'https://www.zorvani.example',
  'https://WWW.zorvani.example?next=//evil.example',
  'https://www.zorvani.example/@evil.example',
])('%s is ours', address => expect(belongsTo(home, address)).toBe(true))

test.each([
  'https://www.zorvani.example.evil.example/sg/profile',
  'https://www.zorvani.example@evil.example/',
  'https://www.zorvani.example:pass@evil.example/',
  'https://www.zorvani.example\\@evil.example/',
  'https://www.zorvani.example:8443/',
  'https://zorvani.example/',
  'https://evil.example/https://www.zorvani.example/',
  'http://www.zorvani.example/sg/profile',
  '//www.zorvani.example/',
  ' https://www.zorvani.example/',
  'javascript:fetch("https://www.zorvani.example/")',
  'data:text/html,https://www.zorvani.example/',
  'about:srcdoc',
  'null',
  '',
])('%s is not', address => expect(belongsTo(home, address)).toBe(false))

test('a site that talks without protection is nobody’s, except for the sandbox', () => {
  expect(belongsTo('http://www.zorvani.example/', 'http://www.zorvani.example/')).toBe(false)
  expect(belongsTo('http://localhost/pages/profile', 'http://localhost/pages/feedback')).toBe(true)
})

test('all hosts that a build names for the site are one site, and nobody else’s', () => {
  const SERVICE_ADDRESSES = JSON.stringify({
    'pages/alerts': 'https://tools.homes.test/alerts',
    'site.sg': 'https://homes.test/sg',
    pages: 'http://open.homes.test',
    maps: 'https://maps.test',
  })
  jest.isolateModules(() => {
    jest.doMock('@/platform/build-config', () => ({buildConfig: {WEB_URL: 'https://www.homes.test/sg', SERVICE_ADDRESSES}}))
    const own: typeof import('./belongsTo') = require('./belongsTo')
    const lies = (home: string) =>
      [
        'https://tools.homes.test/',
        'https://homes.test/sg/sell',
        'http://open.homes.test/',
        'https://maps.test/',
        'https://evil.test/',
      ].map(address => own.belongsTo(home, address))
    expect(lies('https://www.homes.test/sg/profile')).toEqual([true, true, false, false, false])
    expect(lies('https://evil.test/')).toEqual([false, false, false, false, true])
  })
})

test('of all services and sites, the login goes to these alone', () => {
  const SERVICE_ADDRESSES = JSON.stringify(Object.fromEntries(Object.keys(services).map(name => [name, `https://${name}.test`])))
  jest.isolateModules(() => {
    jest.doMock('@/platform/build-config', () => ({buildConfig: {WEB_URL: 'https://homes.test', SERVICE_ADDRESSES}}))
    const {siteOf}: typeof import('./belongsTo') = require('./belongsTo')
    const ours = ['http://localhost', 'https://homes.test', 'https://commercialsite.test', 'https://pages.test', 'https://site.test']
    expect(siteOf('https://homes.test')).toEqual(ours)
  })
})
