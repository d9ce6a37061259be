import {expectForEverybody} from './everybody'
import {expect, readForm, test} from './journey'
import {readTo} from './readTo'

test('somebody compares the loans of banks, looks into one and asks for a call', async ({page, sandbox, problems}) => {
  // The sums are long for the smallest phones.
  await page.setViewportSize({width: 320, height: 844})
  await page.goto(`${sandbox.address('sg')}/#/loans`)
  const loans = page.getByRole('button').filter({hasText: 'a month'})
  await expect(loans).toHaveCount(3)
  await expectForEverybody(page)
  const before = await loans.first().innerText()

  await page.getByRole('button', {name: 'Refine'}).tap()
  await page.getByLabel('Loan amount').fill('1230000')
  await page.getByRole('button', {name: /^Loan term/}).tap()
  await page.getByRole('radio', {name: '20 years'}).tap()
  await expectForEverybody(page)
  await page.getByRole('button', {name: 'Search loans'}).tap()
  await expect(page.getByText('S$ 1,200,000 over 20 years')).toBeVisible()
  await expect(loans).toHaveCount(3)
  await expect.poll(() => loans.first().innerText()).not.toBe(before)

  await loans.first().tap()
  await expect(page.getByText('Rates and payments')).toBeVisible()
  await expectForEverybody(page)
  await page.getByRole('button', {name: 'Ask about this loan'}).tap()
  await page.getByLabel('Name').fill('Mei Lin Sandoval')
  await page.getByLabel('Email address').fill(' mei@zorvani.example ')
  await page.getByLabel('Mobile number').fill('91234567')
  await page.getByRole('button', {name: 'Request a call'}).tap()
  await expect(page.getByText('An expert will call you on +65 91234567')).toBeVisible()
  expect(await sandbox.messages()).toMatchObject([{to: 'mei@zorvani.example'}])
  // Nobody has read that within a double tap.
  await readForm(page)
  await page.getByRole('button', {name: 'Back to the loans'}).tap()
  await expect(loans).toHaveCount(3)
  expect(problems).toEqual([])
})

test('a loan begins under “More” and on the page of a home', async ({open, sandbox, problems}) => {
  const {promoted} = await sandbox.homes('sg')
  const page = await open('sg', '/#/more')
  await page.getByRole('button', {name: 'Loan approval'}).tap()
  await expect(page.getByRole('button', {name: 'Start'})).toBeVisible()
  await page.goto('about:blank')
  await open('sg', `/#/listing/${promoted}`)
  const compare = page.getByRole('button', {name: 'Compare loans'})
  await readTo(page, compare)
  await expectForEverybody(page)
  await compare.tap()
  await expect(page.getByText('S$ 1,250,000 over 30 years')).toBeVisible()
  await expect(page.getByRole('button').filter({hasText: 'a month'})).toHaveCount(3)
  expect(problems).toEqual([])
})

test('a swipe leads from loans for a home to those in place of another one, and opens none', async ({page, sandbox}) => {
  await page.goto(`${sandbox.address('sg')}/#/loans`)
  const finger = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: {x: number; y: number}[]) =>
    finger.send('Input.dispatchTouchEvent', {type, touchPoints})
  const {x, y} = (await page.getByRole('button').filter({hasText: 'a month'}).first().boundingBox())!
  await touch('touchStart', {x: x + 300, y: y + 40})
  for (const way of [30, 60, 120, 200]) await touch('touchMove', {x: x + 300 - way, y: y + 44})
  await touch('touchEnd')
  await expect(page.getByRole('tab', {name: 'Refinance a loan', selected: true})).toBeVisible()
  await expect(page.getByRole('button').filter({hasText: 'saved monthly'})).toHaveCount(3)
})

test('a few answers lead to an expert’s call, and to where it is waited for', async ({page, sandbox}) => {
  await page.goto(`${sandbox.address('sg')}/#/mortgage`)
  await page.getByRole('button', {name: 'Start', exact: true}).tap()
  for (const answer of ['To buy a home', 'I’ve found some that I like', 'Yes']) await page.getByRole('radio', {name: answer}).tap()
  await expectForEverybody(page)
  await page.getByRole('button', {name: 'Continue'}).tap()
  await page.getByRole('button', {name: 'Ask an expert'}).tap()
  await page.getByLabel('Name').fill('陈美玲')
  await page.getByLabel('Email address').fill('mei@zorvani.example')
  await page.getByLabel('Mobile number').fill('91234567')
  await sandbox.switch({offline: true})
  await page.getByRole('button', {name: 'Request a call'}).tap()
  await page.getByRole('button', {name: 'Try again'}).waitFor()
  await sandbox.switch({})
  await page.getByRole('button', {name: 'Try again'}).tap()
  await expect(page.getByRole('heading', {name: 'We got your request'})).toBeVisible()
  await expectForEverybody(page)
  expect(await sandbox.messages()).toHaveLength(1)

  // Whoever comes back finds what became of it.
  await page.goto('about:blank')
  await page.goto(`${sandbox.address('sg')}/#/mortgage`)
  await expect(page.getByRole('heading', {name: 'We got your request'})).toBeVisible()
  await page.getByRole('button', {name: 'Start over'}).tap()
  await page.getByRole('button', {name: 'Start', exact: true}).tap()
  await expect(page.getByRole('radio', {name: 'To buy a home'})).not.toBeChecked()
})
