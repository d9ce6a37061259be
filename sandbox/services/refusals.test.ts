import type {Hono} from 'hono'
import {createSandbox} from '../server'
import {searchOfWatched} from './agentNotifications'

let sandbox: Hono
beforeAll(async () => {
  sandbox = await createSandbox({inMemory: true})
})

const app = {'x-clientid': 'test', 'x-clientsecret': 'test'}
const phone = {referer: 'https://7.iOS.app.consumer.sg'}
const form = {...app, 'content-type': 'application/x-www-form-urlencoded'}

interface Sent {
  method?: string
  headers?: Record<string, string>
  body?: object
}

async function send(path: string, {method, headers = {}, body}: Sent = {}) {
  const isForm = headers['content-type'] === form['content-type']
  const sent = body && (isForm ? new URLSearchParams(body as Record<string, string>).toString() : JSON.stringify(body))
  const answer = await sandbox.request(path, {method: method ?? (body ? 'POST' : 'GET'), headers, body: sent})
  return {status: answer.status, text: await answer.text()}
}

const login = {grant_type: 'social_login', scope: 'singapore', access_token: 'worn-out', provider: 'apple'}
const map = '/v1/map/bounds?region=sg&locale=en&page=1&limit=20&status_code=ACT&access_token=test'
const lead = {
  email: 'ann@example.com',
  deviceCustomCategory: 'Android',
  marketingConsent: false,
  firstName: 'Ann',
  phoneNo: '90010199',
  pdpaConsent: true,
  enquiryData: {},
  source: 'Online',
  sourceConversion: 'Loc=IPALanding_App',
}

test.each<[why: string, path: string, right: Sent, wrong: Sent & {path?: string}, says: string]>([
  ['who logs in names the app', '/v1/jwt/login', {headers: form, body: login}, {headers: {...form, 'x-clientid': ''}}, 'X-CLIENTID'],
  ['and sends a form', '/v1/jwt/login', {headers: form, body: login}, {headers: app}, 'a form'],
  ['the maps proxy has to know who asks', '/placesNearby?location=1.3,103.8&type=school', {headers: phone}, {headers: {}}, 'referer'],
  [
    'and knows phones by their system',
    '/place?placeid=sg-area-1',
    {headers: phone},
    {headers: {referer: 'https://7.web.app.consumer.sg'}},
    '7.web',
  ],
  ['the map knows no kinds of flats', map, {}, {path: `${map}&hdb_type=3A`}, 'hdb_type'],
  ['nor the words of the newer search', map, {}, {path: `${map}&propertyTypeCode=CONDO`}, 'propertyTypeCode'],
  [
    'leads come from one kind of phone',
    '/v1/sg/enquiry/lead',
    {headers: app, body: lead},
    {body: {...lead, deviceCustomCategory: 'ios'}},
    'Android',
  ],
  [
    'Malaysia has no streets to suggest',
    '/v1/search?region=my&locale=en&limit=20&query=a&objectType=AREA',
    {},
    {path: '/v1/search?region=my&locale=en&limit=20&query=a&objectType=STREET'},
    'objectType[0]',
  ],
  [
    'a loan for a new home replaces none',
    '/v2/sg/packages/top?propertyType=HDB&loanType=New+Purchase&loanTenure=30&loanAmount=500000',
    {headers: app},
    {path: '/v2/sg/packages/top?propertyType=HDB&loanType=New+Purchase&loanTenure=30&loanAmount=500000&currentBank=1'},
    'currentBank',
  ],
])('%s', async (_, path, right, {path: wrongPath = path, ...wrong}, says) => {
  // What somebody may not do isn't what he asked wrongly.
  expect([200, 201, 401, 404]).toContain((await send(path, right)).status)
  const refused = await send(wrongPath, {...right, ...wrong})
  expect([400, 403]).toContain(refused.status)
  expect(refused.text).toContain(says)
})

test('a link to a search is told in the words of the web site', async () => {
  const wordsOf = async (region: string, link: string) => {
    const url = Buffer.from(encodeURIComponent(`https://www.zorvani.example${link}`)).toString('base64')
    return JSON.parse((await send(`/v2/deeplink?region=${region}&locale=en&url=${encodeURIComponent(url)}`)).text).listingResults
      .searchParams
  }
  expect(await wordsOf('sg', '/condo-for-rent?district=D09&district=D10&minbed=2&with_floorplans=1&utm_source=x&minPrice=5')).toEqual({
    listing_type: 'rent',
    property_type: 'N',
    district_code: ['D09', 'D10'],
    minbed: '2',
    with_floorplans: '1',
  })
  // Thailand puts the number of a project first.
  expect(await wordsOf('th', `/${encodeURIComponent('โครงการ')}/123-Park-24`)).toMatchObject({property_id: '123'})
  expect(await wordsOf('my', '/condo/Park-24-123')).toMatchObject({property_id: '123'})
})

test('agents watch kinds of flats by the name that all kinds of homes have', () => {
  const watched = {market: 'residential', propertyTypeGroup: 'H', propertyTypeCode: '3A,4A', bedrooms: '3,5'}
  expect(searchOfWatched('sg', watched)).toMatchObject({hdb_type: ['3A', '4A'], bedrooms: [3, 5, 6, 7, 8, 9, 10, 11]})
})
