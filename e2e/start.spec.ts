import {expect, test} from './journey'

const firstScreens = {sg: 'Search', my: 'Search', th: 'Search', kvt: 'Kelmora'} as const

for (const product of ['sg', 'my', 'th', 'kvt'] as const) {
  test(`${product} starts its own app and loads no other`, async ({open, page, problems}) => {
    const scripts: string[] = []
    page.on('request', request => scripts.push(request.url()))
    await open(product)
    await expect(page.getByText(firstScreens[product]).first()).toBeVisible()
    await page.waitForLoadState('networkidle')
    const isLoaded = (root: string) => scripts.some(url => url.includes(root))
    expect([isLoaded('/ZorvaniApp'), isLoaded('/KelmoraApp')]).toEqual(product === 'kvt' ? [false, true] : [true, false])
    expect(problems).toEqual([])
  })
}

for (const weather of [{failing: true}, {offline: true}, {html: true}, {slow: 4000}]) {
  test(`the first screen needs no service: ${JSON.stringify(weather)}`, async ({page, sandbox}) => {
    await sandbox.reset()
    await sandbox.switch(weather)
    await page.goto(sandbox.address('sg'), {waitUntil: 'commit'})
    await expect(page.getByRole('heading').first()).toBeVisible({timeout: 4000})
  })
}

test('a first start needs no room in the browser’s storage', async ({open, page}) => {
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('full', 'QuotaExceededError')
    }
  })
  await open('sg')
  await expect(page.getByRole('button', {name: 'Home'})).toBeVisible()
})

test('a start without connection says so, and goes on when it is asked to', async ({page, sandbox}) => {
  await sandbox.reset()
  await page.route('**/ZorvaniApp*.js', route => route.abort())
  await page.goto(sandbox.address('sg'))
  const retry = page.getByRole('button', {name: 'Retry'})
  await expect(page.getByText('There seems to be a problem with your connection.')).toBeVisible()
  await retry.click()
  await expect(retry).toBeVisible()
  await page.unroute('**/ZorvaniApp*.js')
  await retry.click()
  await expect(page.getByRole('heading').first()).toBeVisible()
})

test('whom bot protection blocks is told so, and gets on once it lets go', async ({page, sandbox}) => {
  await sandbox.reset()
  await sandbox.switch({blocked: true})
  await page.goto(sandbox.address('sg'))
  await expect(page.getByText(/Ray ID: 8f2c41d9bb7e5a03-SIN/)).toBeVisible()
  await sandbox.switch({})
  await page.getByRole('button', {name: 'Close'}).click()
  await expect(page.getByRole('heading').first()).toBeVisible()
  await expect(page.getByText(/Ray ID/)).toBeHidden()
})

test('announced maintenance covers the app', async ({page, sandbox}) => {
  const hours = (count: number) => new Date(Date.now() + count * 3_600_000).toISOString()
  await sandbox.reset({configuration: {maintenanceStartDateTime: hours(-1), maintenanceEndDateTime: hours(1)}})
  await page.goto(sandbox.address('my'))
  await expect(page.getByText('We’ll be back soon')).toBeVisible()
})

test('a sign-in outlives the start, also with a token that has run out', async ({page, sandbox, request}) => {
  await sandbox.reset()
  const address = sandbox.address('sg')
  const form = {grant_type: 'password', username: 'demo@zorvani.example', password: 'welcome-home'}
  const headers = {'X-CLIENTID': 'sandbox-client', 'X-CLIENTSECRET': 'production-secret'}
  const login = await (await request.post(`${address.replace('sg.', '')}/v1/jwt/login`, {form, headers})).json()
  await page.addInitScript(data => {
    localStorage['sg/async-storage/auth'] ??= JSON.stringify({data})
  }, login)

  const tokens = () =>
    page.evaluate(() => [JSON.parse(localStorage['sg/default/AUTH'] ?? '{}'), JSON.parse(localStorage['sg/async-storage/auth']).data])
  await page.goto(address)
  await expect.poll(async () => (await tokens())[0].accessToken).toBe(login.accessToken)

  await sandbox.switch({expiredToken: true})
  await page.reload()
  await expect.poll(async () => (await tokens()).map(({accessToken}) => accessToken === login.accessToken)).toEqual([false, false])
  const [shared, older] = await tokens()
  expect(older).toMatchObject(shared)
})
