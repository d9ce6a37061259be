/*
 * Checks that a picture keeps its identity across the orders used by the card, the full screen and
 * the caller of the page. A mocked remote setting puts tours first, then photos. The tests render
 * the gallery, press and close it, and compare the places that come out.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {FeatureHelper} from '@/platform/remote-config'
import {MediaGalleryShortcut} from '../shortcuts/MediaGalleryShortcut'
import {readTexts} from '../testing/listingOf'
import {renderSection} from '../testing/renderSection'
import {MediaGallery} from './MediaGallery'

beforeAll(() => readTexts())
beforeEach(() => {
  // Only the sequence setting is replaced. Other keys give back the initial value they were asked
  // with.
  jest
    .spyOn(FeatureHelper, 'getStringValue')
    .mockImplementation(async (key, initial) => (key === 'gallerySequenceExperiment' ? 'virtual_tour,image' : initial))
  offerRoutes([SHARED_ROUTES.MEDIA_GALLERY_SCREEN, SHARED_ROUTES.MEDIA_LISTING_SCREEN])
})

test('the operator may try out another order; the card and the full screen still mean the same picture', async () => {
  const picture = (id: number) => ({id, urlTemplate: `https://pictures.example/${id}.jpg`})
  const media = {
    listingImages: [1, 2, 3].map(picture),
    listingFloorPlans: [picture(9)],
    listingVirtualTours: [{id: 10, embedHtml: '<iframe src="https://tours.example/7">'}],
  }
  const onBeforeClose = jest.fn()
  const Page = () => [<MediaGallery key="gallery" />, <MediaGalleryShortcut key="shortcuts" />]
  // The 2 passed in counts in the order photos, plans, tours, so it means photo 3. The card shows
  // 10, 1, 9, 2, 3, which puts that photo on page 5.
  const {opened, leave} = await renderSection(Page, {answer: {media}, initialImageIndex: 2, handlers: {onBeforeClose}})
  // Keeps the buttons whose text begins with a digit and a blank. The others yield an empty list,
  // which flatMap drops.
  const shortcuts = screen.getAllByRole('button').flatMap(({textContent}) => /^\d .*/.exec(textContent) ?? [])
  expect(shortcuts).toEqual(['1 virtual tour', '3 photos', '1 floor plan'])

  // One of each kind comes first.
  expect(screen.getByTestId('mediaCount').textContent).toBe('5/5')
  fireEvent.click(screen.getByRole('button', {name: 'Photo 5/5'}))
  // The full screen groups by kind, so the photo from page 5 of the card is at index 3 there.
  const {activeIndex, handlers, medias} = opened()[0].params
  expect([activeIndex, medias.map(({id}: {id: number}) => id)]).toEqual([3, [10, 1, 2, 3, 9]])
  // Index 4 of the full screen is the floor plan 9, which is third on the card.
  act(() => void handlers.onClose(4))
  expect(screen.getByTestId('mediaCount').textContent).toBe('3/5')
  leave()
  // The caller gets its own order back: the floor plan follows three photos and so has index 3.
  expect(onBeforeClose).toHaveBeenCalledWith({activeImageIndex: 3})
})

test('who hasn’t swiped on the card sees what the order begins with', async () => {
  const media = {
    listingImages: [{id: 1, urlTemplate: '/1'}],
    listingVirtualTours: [{id: 10, embedHtml: '<iframe src="https://tours.example/7">'}],
  }
  // A start index of 0 counts as not having swiped. Translated like other places, it would mean
  // the photo and show 2/2.
  await renderSection(MediaGallery, {answer: {media}, initialImageIndex: 0})
  expect(screen.getByTestId('mediaCount').textContent).toBe('1/2')
  expect(screen.getByRole('button', {name: 'Virtual tour 1/2'})).toBeTruthy()
})
