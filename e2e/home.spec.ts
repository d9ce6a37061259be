/*
 * Follows a chain of homes, each opened from the one before, and checks on the way back that every
 * page stands where it was left. Places are measured in the window, not in the page, so they tell
 * how far a page is scrolled. They are taken only after the answers are in and the page rests, and
 * compared by polling, since pages slide in and out.
 */
import type {Locator} from '@playwright/test'
import {expectForEverybody} from './everybody'
import {expect, inReach, test} from './journey'
import {readTo} from './readTo'

/**
 * Pixels from the top of the window, rounded because layout may differ by fractions. An element
 * that isn't drawn has no box, and this throws.
 */
const placeOf = async (element: Locator) => Math.round((await element.boundingBox())!.y)

/** Once the page has come to rest. */
async function restingPlaceOf(element: Locator) {
  await element.scrollIntoViewIfNeeded()
  // Equal to no reading, so the first look always fails and at least two are needed. Readings of
  // 412, 380 and 380 fail, fail and pass.
  let place = NaN
  await expect(async () => {
    const before = place
    place = await placeOf(element)
    expect(place).toBe(before)
  }).toPass({intervals: [300]})
  return place
}

test('from a home to another of its project, to a similar one, and back to where each page was left', async ({
  open,
  answered,
  problems,
}) => {
  const page = await open('sg', '/#/listing/25000005')
  // While pages slide, both can be seen.
  const shown = page.getByTestId('listingName').filter({visible: true}).last()
  // Similar homes elsewhere may come first.
  const cards = page
    .getByTestId('moreListings-0')
    .getByTestId(/^listing-card-/)
    .filter({visible: true})
  const count = page.getByTestId('mediaCount').filter({visible: true}).last()

  await readTo(page, page.getByRole('heading', {name: 'Shared facilities'}))
  await expectForEverybody(page)
  await readTo(page, cards.first())
  await expectForEverybody(page)
  await answered()
  // Taken before the tap: the place is for the way back, the price tells that the home which opens
  // is the one on the card.
  const first = {place: await restingPlaceOf(cards.first()), price: await cards.first().getByText(/^S\$/).textContent()}
  await cards.first().tap()

  await expect(shown).toHaveText('The Fennel')
  await expect(page.getByText(first.price!, {exact: true}).filter({visible: true}).first()).toBeVisible()
  // The card knew one picture.
  await expect(count).not.toHaveText(/\/1$/)
  // The wheel turns what is under the pointer, so the pointer goes to the pictures first.
  await page.mouse.move(190, 150)
  await page.mouse.wheel(390, 0)
  await expect(count).toHaveText(/^2\//)
  const similar = page.getByRole('heading', {name: 'Similar listings', exact: true}).filter({visible: true})
  await readTo(page, similar)
  const likeIt = page
    .getByRole('list')
    .filter({visible: true})
    .last()
    .getByTestId(/^listing-card-/)
    .first()
  await readTo(page, likeIt)
  // What is still to come above moves it.
  await answered()
  await restingPlaceOf(likeIt)
  // Read after the card has been scrolled into view, as that moves the heading too.
  const second = await placeOf(similar)
  await likeIt.tap()

  await expect(count).toHaveText(/^1\//)
  await expect(shown).not.toHaveText('The Fennel')
  await page.getByRole('button', {name: 'Back', exact: true}).and(inReach(page)).tap()
  // While the pages slide, the one that is left may show such a heading as well. The first belongs
  // to the page beneath.
  await expect.poll(() => placeOf(similar.first())).toBe(second)
  await page.goBack()
  await expect.poll(() => placeOf(cards.first())).toBe(first.place)

  await readTo(page, page.getByRole('button', {name: 'See all listings'}))
  await page.getByRole('button', {name: 'See all listings'}).tap()
  await expect(page.getByRole('heading', {name: 'The Fennel'}).filter({visible: true}).first()).toBeVisible()
  await expect(page.getByText(/^\d+ residential properties for sale$/)).toBeVisible()
  expect(problems).toEqual([])
})
