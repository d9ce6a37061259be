import type {Page} from '@playwright/test'
import {expectForEverybody} from './everybody'
import {expect, inReach, test} from './journey'

const english = {
  keep: 'Add to shortlist',
  drop: 'Remove from shortlist',
  hide: 'Hide this listing',
  shortlist: 'Shortlist',
  hidden: 'Hidden',
  choose: 'Edit',
  undo: 'Undo',
  unhide: 'Unhide',
  why: 'Already viewed',
  one: '1 listing',
  save: 'Save this search',
  unsave: 'Remove from saved searches',
  saved: 'Searches',
  rename: 'Rename',
  name: 'Name',
  done: 'Save',
  remove: 'Remove',
  address: 'Email address',
  goOn: 'Continue',
  password: 'Password',
  logIn: 'Log in',
}
const thai: typeof english = {
  keep: 'เพิ่มในรายการโปรด',
  drop: 'นำออกจากรายการโปรด',
  hide: 'ซ่อนประกาศนี้',
  shortlist: 'รายการโปรด',
  hidden: 'ที่ซ่อนไว้',
  choose: 'แก้ไข',
  undo: 'เลิกทำ',
  unhide: 'เลิกซ่อน',
  why: 'ดูแล้ว',
  one: 'ประกาศ 1 รายการ',
  save: 'บันทึกการค้นหานี้',
  unsave: 'นำออกจากการค้นหาที่บันทึกไว้',
  saved: 'การค้นหา',
  rename: 'เปลี่ยนชื่อ',
  name: 'ชื่อ',
  done: 'บันทึก',
  remove: 'นำออก',
  address: 'อีเมล',
  goOn: 'ต่อไป',
  password: 'รหัสผ่าน',
  logIn: 'เข้าสู่ระบบ',
}
const audiences = [
  {market: 'sg', locale: 'en-GB', typed: 'tampines', texts: english},
  {market: 'th', locale: 'th-TH', typed: 'บาง', texts: thai},
] as const

/** Of a card. Its middle may lie under a hint. */
const corner = {x: 24, y: 24}

async function search(page: Page, typed: string) {
  await page.getByRole('button', {name: /^(Search by|ค้นหาตาม)/}).tap()
  await page.getByRole('combobox').fill(typed)
  await page.getByRole('option').nth(1).tap()
}

/** What the pages beside the open one hold is there before they are. */
async function openTab(page: Page, name: string | RegExp) {
  await page.getByRole('tab', {name}).tap()
  await expect(page.getByRole('tab', {name, selected: true})).toBeVisible()
  // Scrolling to what it holds would stop the pages that are still sliding.
  const places = () => page.evaluate(() => Array.from(document.querySelectorAll('[role=list]'), list => list.getBoundingClientRect().x))
  await expect(async () => {
    const before = await places()
    await page.waitForTimeout(300)
    expect(await places()).toEqual(before)
  }).toPass()
}

async function logIn(page: Page, texts: typeof english, who = 'demo') {
  await page.getByLabel(texts.address).fill(`${who}@zorvani.example`)
  await page.getByRole('button', {name: texts.goOn, exact: true}).tap()
  await page.getByLabel(texts.password, {exact: true}).fill('welcome-home')
  await page.getByRole('button', {name: texts.logIn, exact: true}).tap()
}

for (const {market, locale, typed, texts} of audiences) {
  test.describe(`${market}, ${locale}`, () => {
    test.use({locale})

    test('a guest keeps a home, signs in on the way, finds it again, and takes it off by mistake', async ({open, answered, problems}) => {
      const page = await open(market)
      await search(page, typed)
      await page.getByRole('button', {name: texts.keep}).first().tap()
      await logIn(page, texts)
      await expect(page.getByRole('button', {name: texts.drop})).toHaveCount(1)
      await page.getByRole('link').first().tap({position: corner})
      await expect(page.getByTestId('shortlistedIcon')).toBeVisible()
      await expectForEverybody(page)

      await answered()
      await page.goto('about:blank')
      await open(market, '/#/activities')
      await openTab(page, texts.shortlist)
      await expect(page.getByText(texts.one, {exact: true})).toBeVisible()
      const drop = page.getByRole('button', {name: texts.drop})
      // The count comes before the home.
      await expect(drop).toBeVisible()
      await expectForEverybody(page)
      await page.getByRole('button', {name: texts.choose, exact: true}).tap()
      await expect(drop).toBeHidden()
      await page.goBack()
      await drop.tap()
      await expect(page.getByText(texts.one, {exact: true})).toBeHidden()
      await page.getByText(texts.undo).tap()
      await answered()
      await page.reload()
      await openTab(page, texts.shortlist)
      await expect(page.getByText(texts.one, {exact: true})).toBeVisible()
      expect(problems).toEqual([])
    })

    test('a hidden home is gone from the results until it is wanted back', async ({open, answered, problems}) => {
      const page = await open(market)
      await search(page, typed)
      const homes = page.getByRole('button', {name: texts.hide})
      await homes.first().tap()
      await logIn(page, texts)
      await page.getByRole('button', {name: texts.undo}).waitFor()
      await expectForEverybody(page)
      await page.getByRole('link').first().tap({position: corner})
      await page.getByTestId('headerRightMore').tap()
      await page.getByTestId('hideIconLdp').tap()
      await expectForEverybody(page)
      await page.getByRole('button', {name: texts.why}).tap()
      await page.getByTestId('backButton').tap()

      await answered()
      await page.goto('about:blank')
      await open(market, '/#/activities')
      await openTab(page, texts.hidden)
      const unhide = page.getByRole('button', {name: texts.unhide})
      await expect(unhide).toHaveCount(2)
      await expectForEverybody(page)
      await unhide.first().tap()
      await expect(unhide).toHaveCount(1)
      expect(problems).toEqual([])
    })

    test('a search is saved, renamed, removed by mistake and run again', async ({open, answered, problems}) => {
      const page = await open(market)
      await search(page, typed)
      await page.getByRole('button', {name: texts.save}).tap()
      await logIn(page, texts)
      await expect(page.getByRole('button', {name: texts.unsave})).toBeVisible()
      await expectForEverybody(page)

      await answered()
      await page.goto('about:blank')
      await open(market, '/#/activities')
      await openTab(page, texts.saved)
      await page.getByRole('button', {name: texts.rename}).tap()
      await page.getByLabel(texts.name, {exact: true}).fill('My & your home')
      await expectForEverybody(page)
      await page.getByRole('button', {name: texts.done, exact: true}).tap()
      await expect(page.getByLabel(texts.name, {exact: true}), 'the form has slid away').toHaveCount(0)
      // A press at once would be taken for the second of a double tap.
      await page.waitForTimeout(500)
      await page.getByRole('button', {name: texts.remove, exact: true}).tap()
      await page.getByText(texts.undo).tap()
      await answered()
      await page.reload()
      await openTab(page, texts.saved)
      await expectForEverybody(page)
      await page.getByRole('button', {name: 'My & your home'}).tap()
      await expect(page.getByRole('button', {name: texts.unsave})).toBeVisible()
      expect(problems).toEqual([])
    })
  })
}

for (const [market, typed] of [
  ['sg', 'tampines'],
  ['my', 'petaling'],
] as const) {
  test(`an agent in ${market} has a search watched, hears the next day what is new, and looks at it`, async ({open, sandbox, problems}) => {
    const page = await open(market)
    await sandbox.reset({homes: 5200})
    await search(page, typed)
    await page.getByRole('button', {name: english.save}).tap()
    await logIn(page, english, 'agent')
    await page.getByRole('link', {name: 'Watch lists'}).tap()
    await expect(page.getByText('No updates yet')).toBeVisible()
    await expectForEverybody(page)

    await sandbox.switch({daysLater: 2})
    await page.goto('about:blank')
    await page.goto(`${sandbox.address(market)}/#/activities`)
    await openTab(page, /Watch lists \(\d+\)/)
    await expect(page.getByLabel(/^\d+ unread$/)).toBeVisible()
    await expectForEverybody(page)
    await page.getByRole('button', {name: /^Updates/}).tap()
    await page.getByRole('button', {name: 'You’re watching this search'}).tap()
    await expectForEverybody(page)
    await page.getByRole('button', {name: 'Remove', exact: true}).tap()
    await expect(page.getByRole('button', {name: 'Watch this search'})).toBeVisible()
    await page.goBack()
    await expect(page.getByText('No watch lists yet')).toBeVisible()
    await expect(page.getByRole('tab', {name: 'Watch lists', exact: true})).toBeVisible()
    // That is how the service says that a search is watched.
    expect(problems.filter(text => !text.includes('409'))).toEqual([])
  })
}

test('what had no connection comes by itself on each tab, once there is one', async ({open}) => {
  const page = await open('sg', '/#/activities')
  await page.getByRole('button', {name: 'Log in'}).and(inReach(page)).tap()
  await logIn(page, english)
  await expect(page.getByText('No enquiries yet')).toBeVisible()
  await page.context().setOffline(true)
  const trouble = page.getByText(/your connection/).and(inReach(page))
  for (const tab of ['Searches', 'Hidden']) {
    await openTab(page, tab)
    await expect(trouble).toBeVisible()
  }
  await page.context().setOffline(false)
  for (const tab of ['Hidden', 'Searches']) {
    await openTab(page, tab)
    await expect(trouble).toBeHidden()
  }
})
