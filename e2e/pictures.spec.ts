import {expect, test} from './journey'

test('a picture stays in sight from its card to the page, over the full screen, and back', async ({open, sandbox, problems}) => {
  const page = await open('sg')
  await sandbox.reset({homes: 300})
  await page.getByRole('button', {name: /^Search by/}).tap()
  await page.getByText(/^Anywhere in/).tap()
  const card = page.getByRole('listitem').nth(2)
  await card.scrollIntoViewIfNeeded()
  const {x, y} = (await card.boundingBox())!
  /** Pictures are numbered, by their names too. */
  const pictureAt = (left: number, top: number) =>
    page.evaluate(
      ([...point]) => {
        const seen = document.elementsFromPoint(...point).find(found => found instanceof HTMLImageElement)
        return Number(/\d+$/.exec((seen as HTMLImageElement | undefined)?.src ?? '')?.[0])
      },
      [left, top] as const,
    )

  const fetched: string[] = []
  page.on('request', request => fetched.push(request.url()))
  const finger = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: {x: number; y: number}[]) =>
    finger.send('Input.dispatchTouchEvent', {type, touchPoints})
  await expect(async () => {
    await touch('touchStart', {x: x + 300, y: y + 100})
    for (const moved of [80, 160, 240]) await touch('touchMove', {x: x + 300 - moved, y: y + 100})
    await touch('touchEnd')
    expect(await pictureAt(x + 150, y + 100)).toBeGreaterThan(2)
  }).toPass()

  // Beside the hint that lies over the middle of the first verified home.
  await card.tap({position: {x: 40, y: 400}})
  const counter = page.getByText(/^\d+\/\d+$/).last()
  await expect(counter).toBeVisible()
  const place = parseInt(await counter.innerText(), 10)
  expect(place).toBeGreaterThan(2)
  await expect.poll(() => pictureAt(150, 100)).toBe(place)
  // The card has fetched it already.
  expect(fetched.filter(address => address.endsWith(`-${place}`))).toHaveLength(1)

  await page.getByRole('button', {name: `Photo ${place}/`}).tap()
  await page.getByRole('button', {name: `Photo ${place}`, exact: true}).tap()
  await expect(page.getByRole('button', {name: 'Close'})).toBeVisible()
  await page.keyboard.press('ArrowRight')
  await expect(counter).toHaveText(new RegExp(`^${place + 1}/`))
  await page.getByRole('button', {name: 'Close'}).tap()
  await expect(page.getByTestId('galleryIndexText')).toHaveCount(0)
  await page.goBack()
  await expect.poll(() => pictureAt(150, 100)).toBe(place + 1)
  await page.goBack()
  await expect.poll(() => pictureAt(x + 150, y + 100)).toBe(place + 1)
  expect(problems).toEqual([])
})
