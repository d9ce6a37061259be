import {askForCode} from './askForCode'
import {expectForEverybody} from './everybody'
import {expect, inReach, test} from './journey'
import {readTo} from './readTo'

const markets = [
  {product: 'sg', home: 25000008, agent: 510000, name: 'Rachel Tan', way: 'Chat on WhatsApp', to: '6590010112', enquiry: 'WhatsApp'},
  {product: 'my', home: 41000008, agent: 520000, name: 'Farah Izzati', way: 'Chat on WhatsApp', to: '60110010112', enquiry: 'WhatsApp'},
  {
    product: 'th',
    home: 61000008,
    agent: 530000,
    name: 'ณัฐยา ศรีสุข|Nattaya Srisuk',
    way: 'Chat on LINE',
    to: '@nattaya.home',
    enquiry: undefined,
  },
] as const

test('from a home to its agent, what others say of them, to another home of theirs, to its agent again, and all the way back', async ({
  open,
  page,
  problems,
}) => {
  await open('sg', '/#/listing/25000008')
  await page.getByTestId('bottomAgentAvatar-cta').tap()
  const profile = page.getByRole('heading', {name: 'Rachel Tan'})
  await expect(profile).toBeVisible()
  await expect(page.getByRole('heading', {name: 'About Rachel'})).toBeVisible()
  await expectForEverybody(page)

  await page.getByText('4.9 (64) reviews').tap()
  await expect(page.getByText('from 64 ratings')).toBeVisible()
  await expectForEverybody(page)
  await page.goBack()

  await page.getByTestId('listing-card-25000051').and(inReach(page)).first().dblclick()
  await expect(page.getByTestId('listingName').filter({hasText: 'Orrin Heights'})).toBeVisible()
  await page.getByTestId('bottomAgentAvatar-cta').and(inReach(page)).tap()
  await expect(profile.last()).toBeVisible()
  for (const title of ['Orrin Heights', 'Rachel Tan', 'Lakefold']) {
    await page.goBack()
    await expect(page.getByRole('heading', {name: title}).last()).toBeVisible()
  }
  expect(problems).toEqual([])
})

for (const {product, agent, name, way, to, enquiry} of markets) {
  test(`${product}: a guest signs in and reaches an agent from their profile`, async ({open, page, sandbox, answered, problems}) => {
    await open(product, `/#/agent/${agent}`)
    await expect(page.getByRole('heading', {name: new RegExp(name), level: 1})).toBeVisible()
    await page.getByRole('button', {name: 'Contact', exact: true}).tap()
    await page.getByRole('radio', {name: 'Sell'}).tap()
    await expectForEverybody(page)
    await page.getByRole('button', {name: way}).dblclick()
    await page.keyboard.type(await askForCode(page, sandbox))
    await expect(page.getByRole('dialog').filter({hasText: to})).toBeVisible()
    await answered()
    await expect.poll(sandbox.enquiries).toMatchObject(enquiry ? [{agentId: agent, enquiryType: enquiry, leadIntent: 'SELL'}] : [])
    expect(problems).toEqual([])
  })
}

test('all homes of an agent are a search, with its order and its filters', async ({open, problems}) => {
  const page = await open('sg', '/#/agent/510000')
  const all = page.getByRole('button', {name: /^See all \d+$/})
  await readTo(page, all)
  const count = /\d+/.exec(await all.innerText())![0]
  await all.tap()
  await expect(page.getByText(new RegExp(`^${count} residential properties for .* listed by Rachel Tan$`))).toBeVisible()
  await expectForEverybody(page)
  await page.goBack()
  await expect(all).toBeInViewport()
  expect(problems).toEqual([])
})

test('with the newer flow a chat goes to the operator, who knows by its reference whom it is for', async ({page, sandbox}) => {
  await sandbox.reset({configuration: {enquiryVersion: 2}})
  await page.goto(`${sandbox.address('sg')}/#/agent/510000`)
  const chat = page.getByRole('button', {name: 'Chat on WhatsApp'})
  await page.getByRole('button', {name: 'Contact', exact: true}).tap()
  await chat.tap()
  const code = await askForCode(page, sandbox)
  await sandbox.switch({failing: ['enquiryBot']})
  await page.keyboard.type(code)
  await expect(page.getByRole('alert')).toContainText('We couldn’t start the chat')
  expect(await sandbox.enquiries()).toEqual([])
  await sandbox.switch({})
  await chat.tap()
  await expect(
    page
      .getByRole('dialog')
      .filter({hasText: '6580000001'})
      .getByText(/Ref ID: [0-9a-f]{12}/),
  ).toBeVisible()
})

test('an agent’s homes are on the map, and their documents can be read', async ({open, page, problems}) => {
  await open('sg', '/#/agent/510000')
  // Of so few homes this agent lets all.
  await page.getByRole('button', {name: /^Rent \(\d/}).tap()
  await page.getByTestId('map-preview').tap()
  await page
    .getByRole('button', {name: /^(\d+ listings?|Listing \d+ of \d+)$/})
    .first()
    .waitFor()
  await expectForEverybody(page)
  await page.goBack()
  await page.getByTestId('post-card-2').tap()
  await expect(page.getByText('1 / 4')).toBeVisible()
  await expectForEverybody(page)
  expect(problems).toEqual([])
})
