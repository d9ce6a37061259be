import {expectForEverybody} from './everybody'
import {expect, test} from './journey'
import {readTo} from './readTo'

function lyingOverOthers(texts: Element[]) {
  const places = texts.map(text => text.getBoundingClientRect())
  const isOver = (one: DOMRect, other: DOMRect) =>
    one !== other && one.left < other.right && other.left < one.right && one.top < other.bottom - 1 && other.top < one.bottom - 1
  return texts.filter((_, index) => places.some(place => isOver(places[index], place))).map(({textContent}) => textContent)
}

test('from what neighbours paid to how the price stands, and on to the homes it is compared with', async ({open, sandbox, problems}) => {
  const {promoted} = await sandbox.homes('sg')
  const page = await open('sg', `/#/listing/${promoted}`)
  const shown = (name: string | RegExp) => page.getByRole('button', {name}).filter({visible: true})
  await readTo(page, shown('Filters'))
  await expect(page.getByText(/^Transactions in/)).toBeAttached()
  await expectForEverybody(page)

  await shown('Filters').tap()
  await page.getByRole('checkbox', {name: '3', exact: true}).tap()
  await expectForEverybody(page)
  await shown('Apply').tap()
  for (const filter of ['2 bedrooms', '3 bedrooms']) await shown(filter).tap()
  await shown(/^See all \d+$/).tap()
  const rows = page.getByRole('dialog', {name: 'Price history'})
  await rows.getByRole('button', {name: /psf$/}).first().tap()
  await expect(rows.getByText('Tenure')).toBeVisible()
  await expectForEverybody(page)
  await page.goBack()
  await expect(rows).toBeHidden()

  await shown('See more insights').scrollIntoViewIfNeeded()
  const sentence = await page.getByTestId('similarListing-text').textContent()
  await shown('See more insights').tap()
  await expect(page.getByTestId('similarListing-comparisonText')).toHaveText(sentence!)
  const graph = page.getByRole('img', {name: /^This listing: S\$/}).first()
  await expect(graph).toBeVisible()
  await expectForEverybody(page)
  const enlarged = await page.addStyleTag({content: '* {text-size-adjust: 200% !important}'})
  await expect.poll(() => graph.locator('[dir=auto]').evaluateAll(lyingOverOthers)).toEqual([])
  await enlarged.evaluate(tag => (tag as Element).remove())
  await shown('See similar listings').tap()
  await expect(page.getByText(/^\d+ residential properties for sale$/)).toBeVisible()
  expect(problems).toEqual([])
})

test('from the homes of one project to its prices, its trend and the ways from there, and back', async ({open, sandbox, problems}) => {
  const page = await open('sg')
  await page.getByRole('button', {name: /^Search by/}).tap()
  await expect(page.getByRole('combobox')).toBeFocused()
  await page.keyboard.type('Linden Court')
  await page.getByText('Linden Court', {exact: true}).first().tap()
  const snippet = page.getByRole('button', {name: /^Price Median S\$/})
  await snippet.tap()

  const section = (name: string | RegExp) => page.getByRole('button', {name, expanded: true})
  await expect(section(/^Asking prices/)).toBeVisible()
  await expectForEverybody(page)
  await page.getByRole('button', {name: 'Median'}).tap()
  await expect(page.getByRole('dialog', {name: 'Median'})).toBeVisible()
  await page.keyboard.press('Escape')
  await page.getByRole('button', {name: /^Price trend/}).tap()
  await expect(section(/^Price trend/)).toBeInViewport()
  await expect(page.getByRole('rowheader', {name: 'Change'})).toBeVisible()
  await expectForEverybody(page)

  await sandbox.switch({failing: ['marketplaceBff']})
  await page.getByRole('radio', {name: '3 bedrooms'}).tap()
  await page.getByRole('button', {name: 'Retry'}).waitFor()
  await sandbox.switch({})
  await page.getByRole('button', {name: 'Retry'}).tap()
  await expect(page.getByText(/^Last sale/)).toBeVisible()

  await page.getByRole('tab', {name: 'Location'}).tap()
  await page.getByRole('button', {name: /^Schools/}).tap()
  await expectForEverybody(page)
  await page.getByRole('button', {name: 'Primary schools'}).tap()
  await expect(page.getByRole('dialog')).toContainText('within 1 km')
  await page.keyboard.press('Escape')
  await page.getByRole('button', {name: /^Commute/}).tap()
  await expect(page.getByRole('group', {name: 'By car'})).toBeVisible()
  await expectForEverybody(page)
  await page.goBack()
  await expect(snippet).toBeVisible()
  expect(problems.filter(problem => !problem.includes('500'))).toEqual([])
})

test('a finger that lands on a choice scrolls the page, too', async ({open, sandbox}) => {
  const {promoted} = await sandbox.homes('sg')
  const page = await open('sg', `/#/listing/${promoted}`)
  const choice = page.getByRole('tab', {name: 'Rentals'}).filter({visible: true})
  await readTo(page, choice)
  await choice.evaluate(tab => tab.scrollIntoView({block: 'center'}))
  const finger = await page.context().newCDPSession(page)
  const {x, y} = (await choice.boundingBox())!
  for (const way of [0, 20, 60, 100, 140]) {
    await finger.send('Input.dispatchTouchEvent', {type: way ? 'touchMove' : 'touchStart', touchPoints: [{x: x + 20, y: y + 20 - way}]})
  }
  await finger.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []})
  await expect.poll(async () => (await choice.boundingBox())!.y).toBeLessThan(y - 60)
})
