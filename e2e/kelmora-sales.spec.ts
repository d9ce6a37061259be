import {expectForEverybody} from './everybody'
import {expect, inReach, test} from './journey'
import {readTo} from './readTo'

test('what homes of one building sold for, narrowed, and a home for sale there', async ({open, problems}) => {
  const page = await open('kvt', '/#/sales')
  const press = (name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last().tap()
  await expect(page.getByRole('heading', {name: /^What homes sold for in Malaysia/})).toBeVisible()
  await expect(page.getByRole('img', {name: /Dec 2026|RM/}).first()).toBeVisible()
  await expectForEverybody(page)

  await press('Malaysia')
  const field = page.getByRole('textbox', {name: 'City, township or building'})
  await expect(field).toBeFocused()
  await page.keyboard.type('damansara kaya')
  await expect(page.getByRole('status').filter({hasText: /\d+ places?/})).toBeAttached()
  await press(/^Damansara Kayangan/)
  await expect(page.getByRole('heading', {name: /^What homes sold for in Damansara Kayangan/})).toBeVisible()
  await expectForEverybody(page)

  await press('Filters')
  await expect(page.getByRole('button', {name: /^Show \d+ result/})).toBeVisible()
  await expectForEverybody(page)
  await page.getByRole('radio', {name: 'Land', exact: true}).tap()
  await expect(page.getByRole('button', {name: 'No results'})).toBeDisabled()
  await page.getByRole('radio', {name: 'Residential', exact: true}).tap()
  await press(/^Show \d+ result/)
  await expect(page.getByRole('heading', {name: /^What homes sold for in Damansara Kayangan/})).toBeVisible()

  await press('Show the latest 10')
  await expect(page.getByText(/^The latest 10 of/).last()).toBeVisible()
  await expectForEverybody(page)
  await page.goBack()
  await page.reload()
  await expect(page.getByRole('heading', {name: /^What homes sold for in Damansara Kayangan/})).toBeVisible()
  expect(problems).toEqual([])
})

test('an order that somebody chooses goes with them, and stays as it was when the line is cut', async ({open, sandbox, answered}) => {
  const page = await open('kvt', '/#/sales')
  const press = (name: string | RegExp, role: 'button' | 'radio' = 'button') =>
    page.getByRole(role, {name}).filter({visible: true}).last().tap()
  const order = (name: string) =>
    expect(
      page
        .getByRole('button', {name: `Sort: ${name}`})
        .filter({visible: true})
        .last(),
    ).toBeVisible()
  await press('Sort: Most sales')
  await answered()
  await sandbox.switch({failing: ['graphql']})
  await press('Highest price', 'radio')
  await page.getByRole('button', {name: 'Retry'}).waitFor()
  await order('Most sales')
  await sandbox.switch({})
  await press('Retry')
  await order('Highest price')
  await press('Show all projects')
  // The page below has the same button, until it is covered.
  await expect(page.getByRole('button', {name: 'Show all projects'})).toHaveCount(0)
  await press('Sort: Highest price')
  await press('Lowest price', 'radio')
  await order('Lowest price')
  await page.goBack()
  await order('Lowest price')
})

test('a house has one price by area, on its card and on its page', async ({open, sandbox}) => {
  await sandbox.reset({homes: 5200})
  const page = await open('kvt')
  const press = (name: string | RegExp) => page.getByRole('button', {name}).filter({visible: true}).last().tap()
  await press('Place, building or station')
  await page.getByRole('textbox', {name: 'Where would you like to buy?'}).fill('Bandar Puteri Lestari')
  await press(/^Bandar Puteri Lestari/)
  const card = page
    .getByRole('link', {name: /^RM.* psf land/})
    .and(inReach(page))
    .first()
  // Browsers have no inner text for what is still beside the screen.
  const [perArea] = /RM\s[\d,]+ psf land/.exec((await card.textContent())!)!
  await card.tap()
  await expect(page.getByText(perArea).filter({visible: true}).first()).toBeVisible()
})

test('what a home costs a month and by area is the same in the calculators and among past sales, one press away', async ({
  open,
  sandbox,
}) => {
  const homes = await sandbox.homes('kvt')
  const page = await open('kvt', `/#/property/${homes.house}`)
  const shown = (text: string | RegExp) => page.getByText(text, {exact: true}).filter({visible: true})
  const figureIn = async (text: RegExp) => text.exec(await shown(text).first().innerText())![1]
  const monthly = await figureIn(/^Est\. repayment (RM\s[\d,]+)\s\/mo$/)
  const measure = await figureIn(/^RM\s[\d,]+ (psf.*)$/)

  await readTo(page, page.getByRole('textbox', {name: 'Price'}))
  // The section's own, and that of the calculator below it.
  await expect(shown(monthly)).toHaveCount(2)

  const toSales = page.getByRole('link', {name: /^See the latest sales/})
  await readTo(page, toSales)
  await expect(page.getByRole('button', {name: / beds/}).filter({hasText: 'RM', visible: true}).first()).toContainText(measure)
  await toSales.tap()
  await expect(page.getByRole('heading', {name: /^What homes sold for in/})).toBeVisible()
  await readTo(
    page,
    page
      .getByText(new RegExp(`^RM\\s[\\d,]+ ${measure}$`))
      .filter({visible: true})
      .last(),
  )

  await page.goto(`${sandbox.address('kvt')}/?link=vedidazev://app/new-property/${homes.project}`)
  const ofProject = page.getByRole('button', {name: /^From RM.* a month/})
  const [figure] = /RM\s[\d,]+/.exec(await ofProject.innerText())!
  await ofProject.tap()
  await expect(page.getByRole('textbox', {name: 'Property price'})).toBeVisible()
  await expect(page.getByText(figure).filter({visible: true}).first()).toBeVisible()
})
