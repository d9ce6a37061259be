// A release of each product as its operator sets it up: no name in it is the sandbox's, and all that may be left empty is. The app is the one
// that every journey walks through, with other settings.
import type {BrowserContext, Page} from '@playwright/test'
import {buildConfigOf} from '@/platform/build-config/buildConfigs'
import {operatorForm} from '@/platform/build-config/operatorForm'
import {services, sitePages} from '@/platform/build-config/services'
import {storeSettingsOf} from '@/platform/build-config/storeSettings'
import {askForCode, enterKelmora} from './askForCode'
import {expect, inReach, knowKelmora, type Product, readForm, type Sandbox, test} from './journey'
import {readTo} from './readTo'

const SITE = 'https://www.homes.test'
const ORIGIN = 'https://services.homes.test'
const SEGMENT = 'https://api.segment.io'
/** What a release can do without. */
const unnamed = ['analytics', 'commercialSite', 'pages', 'site', 'socialSignIn', 'videoPlayer']

function releaseOf(product: Product) {
  const addresses = {
    ...Object.fromEntries(
      Object.keys(services)
        .filter(name => !unnamed.includes(name))
        .map(name => [name, `https://${name.toLowerCase()}.homes.test`]),
    ),
    ...Object.fromEntries(sitePages[product === 'kvt' ? 'kelmora' : 'zorvani'].map(page => [`pages/${page}`, `${SITE}/our/${page}`])),
  }
  const nothing = Object.fromEntries(Object.keys(operatorForm).map(key => [key, '']))
  // Services let no stranger in.
  const credentials = {
    clients: {Production: {clientId: 'homes', clientSecret: 'secret-2'}},
    ...(product !== 'kvt' && {applicationTokens: {[product]: 'token-1'}, formEnquiryToken: 'forms-1'}),
  }
  const env = {
    RELEASE: 'android',
    BUILD_PROFILE: product,
    APP_VERSION: '2.3.0',
    BUILD_NUMBER: '41',
    WEB_URL: product === 'kvt' ? SITE : `${SITE}/${product}`,
    DEEPLINK_SCHEME: 'homes',
    SERVICE_ORIGIN: ORIGIN,
    SERVICE_ADDRESSES: JSON.stringify(addresses),
    OPERATOR_SETTINGS: JSON.stringify({...nothing, ...credentials}),
    SEGMENT_ANDROID_WRITE_KEY: 'events-1',
    GOOGLE_PLAY_ID: 'test.homes',
    GOOGLE_MAPS_API_ANDROID: 'maps-1',
    ANDROID_KEY_FILE: '/keys/upload.jks',
    ANDROID_KEY_ALIAS: 'upload',
    ANDROID_KEY_PASSWORD: 'secret-1',
  }
  storeSettingsOf(env)
  return buildConfigOf(env)
}

/** Has the sandbox answer under the operator's names. Gives what the app has asked of anybody else. */
async function start(context: BrowserContext, sandbox: Sandbox, product: Product) {
  await context.addInitScript(
    build => void Object.defineProperty(globalThis, '__BUILD__', {get: () => build, set() {}}),
    releaseOf(product),
  )
  const locale = {sg: 'en-SG', my: 'en-MY', th: 'th-TH', kvt: 'en-MY'}[product]
  const strays: string[] = []
  await context.route('**', async route => {
    const request = route.request()
    const {origin, host, pathname, search} = new URL(request.url())
    if (origin === sandbox.address(product) && /^\/($|_expo\/|assets\/)/.test(pathname)) return route.continue()
    const isKnown =
      origin === ORIGIN
        ? /^\/(remote-config|experiments|engagement|tiles)\b/.test(pathname)
        : host.endsWith('.homes.test') || origin === SEGMENT
    if (!isKnown) {
      strays.push(request.url())
      return route.abort()
    }
    // Both the pages that have addresses of their own, and those below the market's site.
    const path = pathname.replace(/^\/(our|sg|my|th)(?=\/)/, `/pages/${locale}`)
    const headers = {...(await request.allHeaders()), host, 'x-forwarded-proto': 'https'}
    const answer = route.fetch({url: sandbox.origin + path + search, headers}).then(response => route.fulfill({response}))
    // The page may have been left meanwhile.
    await answer.catch(() => {})
  })
  return strays
}

const follow = (page: Page, sandbox: Sandbox, product: Product, link: string) =>
  page.goto(`${sandbox.address(product)}/?link=${encodeURIComponent(link)}`, {waitUntil: 'commit'})

const english = {
  name: 'Zorvani',
  repayment: /^Est. repayment/,
  post: 'Five things to check at a viewing',
  results: 'Search results',
  launches: 'Discover new launches',
  activities: 'My activities',
  home: 'Your home',
}
const thai = {
  name: 'Quenlo',
  repayment: /^ผ่อนประมาณ/,
  post: 'ห้าเรื่องที่ต้องดูตอนชมห้อง',
  results: 'ผลการค้นหา',
  launches: 'โครงการเปิดใหม่',
  activities: 'กิจกรรมของฉัน',
  home: 'บ้านที่จะขาย',
}

for (const [product, said] of [
  ['sg', english],
  ['my', english],
  ['th', thai],
] as const) {
  test(`${product}: a release opens its site’s links and pages, and lets people in`, async ({page, context, sandbox, problems}) => {
    const strays = await start(context, sandbox, product)
    const site = `${SITE}/${product}`
    const {verified} = await sandbox.homes(product)
    await follow(page, sandbox, product, `homes://https//www.homes.test/${product}/listing/a-home-${verified}`)
    await expect(page.getByText(said.repayment)).toBeVisible()
    if (product === 'my') {
      const banner = page.getByTestId('bannerContainer')
      await readTo(page, banner)
      const opened = context.waitForEvent('page')
      await banner.tap()
      const sales = await opened
      await expect(sales).toHaveURL(/^https:\/\/transactionsite\.homes\.test\/transactions\//)
      // It lies over the app, and a browser does everything late in a page that nobody sees.
      await sales.close()
    }
    await follow(page, sandbox, product, `${site}/agent/510000`)
    // A competitor without a name is no word of theirs.
    await readTo(page, page.getByText(said.post))
    for (const [path, title] of [
      ['condo-for-rent', said.results],
      ['new-launches', said.launches],
      ['my-enquiries', said.activities],
    ]) {
      await follow(page, sandbox, product, `${site}/${path}`)
      await expect(page).toHaveTitle(`${title} · ${said.name}`)
    }

    await follow(page, sandbox, product, `${site}/sell`)
    const seller = page.frameLocator('iframe')
    await seller.locator('#list').tap()
    await expect(seller.getByRole('heading')).toHaveText(said.home)
    if (said === english) {
      await seller.locator('input').fill('Amber Road')
      await seller.locator('#sell').tap()
      await page.keyboard.type(await askForCode(page, sandbox))
      await expect(seller.locator('#told')).toContainText('Amber Road')
    }
    expect(strays).toEqual([])
    expect(problems).toEqual([])
  })
}

test('a release sends an enquiry', async ({page, context, sandbox, problems}) => {
  const strays = await start(context, sandbox, 'sg')
  const {verified} = await sandbox.homes('sg')
  await follow(page, sandbox, 'sg', `${SITE}/sg/listing/a-home-${verified}`)
  await page.getByRole('button', {name: 'Contact agent'}).tap()
  const send = page.getByRole('button', {name: 'Send enquiry', exact: true})
  await send.tap()
  await page.getByLabel('Email address').fill('demo@zorvani.example')
  await page.keyboard.press('Enter')
  await page.getByLabel('Password', {exact: true}).fill('welcome-home')
  await page.keyboard.press('Enter')
  await expect(page.getByLabel('Message')).toBeVisible()
  await readForm(page)
  const asked = page.waitForRequest('https://listings.homes.test/v2/listing/enquiry**')
  await send.tap()
  expect((await asked).headers()).toMatchObject({authorization: 'Basic forms-1', 'x-clientid': 'homes'})
  await expect(page.getByText('Your enquiry is on its way.')).toBeVisible()
  expect(strays).toEqual([])
  expect(problems).toEqual([])
})

test('kvt: a release opens its site’s links and pages, lets people in, and counts what a loan costs', async ({
  page,
  context,
  sandbox,
  problems,
}) => {
  const strays = await start(context, sandbox, 'kvt')
  await context.addInitScript(knowKelmora)
  const {verified, anotherProject} = await sandbox.homes('kvt')
  const press = (name: string | RegExp) => page.getByRole('button', {name, exact: true}).and(inReach(page)).last().tap()
  for (const [path, title] of [
    [`new-property/${anotherProject}`, 'Taman Rimbun 2'],
    [`property/${verified}`, 'Parkfold Residences'],
    ['great-property-deals', 'Great deals'],
  ]) {
    await follow(page, sandbox, 'kvt', `${SITE}/${path}`)
    await expect(page).toHaveTitle(`${title} · Kelmora`)
  }

  await page.goto(`${sandbox.address('kvt')}/#/me`)
  await press(/^Welcome/)
  const asked = page.waitForRequest('https://auth.homes.test/authenticator/**')
  await enterKelmora(page, sandbox)
  expect((await asked).headers()).toMatchObject({'x-clientid': 'homes', 'x-clientsecret': 'secret-2'})
  await press(/^Welcome/)
  await expect(page.frameLocator('iframe').getByRole('heading')).toHaveText('My profile')
  await page.goBack()
  await press(/^Mortgage calculator/)
  await expect(page.getByText(/^An estimate to plan with: Kelmora offers no loans/)).toBeVisible()
  expect(strays).toEqual([])
  expect(problems).toEqual([])
})
