import {act, cleanup, fireEvent, screen, within} from '@testing-library/react'
import {useAtomValue} from 'jotai'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import type {ListingMedia} from '@/core/storage/in-memory/tables/ListingEntity'
import {tapOnMapActionAtom} from '../state/wantedSectionAtom'
import {AboutProperty} from './about/AboutProperty'
import {PropertyDetails} from './details/PropertyDetails'
import {Amenities} from './features/Amenities'
import {MediaGallery} from './gallery/MediaGallery'
import {MediaGalleryScreen} from './gallery/viewer/MediaGalleryScreen'
import {Headline} from './headline/Headline'
import {MediaGalleryShortcut} from './shortcuts/MediaGalleryShortcut'
import {Snapshot} from './snapshot/Snapshot'
import {snapshotUiAtom} from './snapshot/snapshotUiAtom'
import {readTexts, type Answer} from './testing/listingOf'
import {renderSection} from './testing/renderSection'
import {UnitConfiguration} from './unit/UnitConfiguration'

beforeAll(() => readTexts())

const texts = () => document.body.textContent.replaceAll('\u00a0', ' ')

describe('gallery', () => {
  const picture = (id: number) => ({id, urlTemplate: `https://pictures.example/\${viewType}/${id}.jpg`})
  const answer: Answer = {
    media: {
      listingImages: [1, 2, 3].map(picture),
      listingFloorPlans: [picture(9)],
      listingVirtualTours: [{id: 10, embedHtml: '<iframe src="javascript:alert(1)">'}],
    },
  }

  test('loads the picture in sight alone; a press opens it, once the app has a screen for that', async () => {
    await renderSection(MediaGallery, {answer})
    expect(screen.queryByRole('button')).toBeNull()
    expect(screen.getAllByTestId('galleryImage')).toHaveLength(1)
    expect(screen.getByTestId('mediaCount').textContent).toBe('1/5')
    cleanup()

    offerRoutes([SHARED_ROUTES.MEDIA_GALLERY_SCREEN, SHARED_ROUTES.MEDIA_LISTING_SCREEN])
    const {events, opened} = await renderSection(MediaGallery, {answer, analyticsInfo: {originPage: 'VeravAridu'}})
    fireEvent.click(screen.getByRole('button', {name: 'Photo 1/5'}))
    expect(events()).toEqual([
      {name: 'Gallery_Engagement', action: 'GalleryOpen', source: 'Main', limit: 5, mediaType: 'image', position: 1},
    ])
    expect(opened()).toEqual([
      {
        name: SHARED_ROUTES.MEDIA_LISTING_SCREEN,
        params: expect.objectContaining({
          activeIndex: 0,
          activeTab: 'image',
          analyticsInfo: {originPage: 'ListingDetail', productSource: 'VeravAridu'},
        }),
      },
    ])
  })

  test('shortcuts lead to each kind of media and to the map', async () => {
    offerRoutes([SHARED_ROUTES.MEDIA_GALLERY_SCREEN, SHARED_ROUTES.MEDIA_LISTING_SCREEN])
    const MapTap = () => <p>{useAtomValue(tapOnMapActionAtom) && 'to the map'}</p>
    const Page = () => [<MediaGalleryShortcut key="shortcuts" />, <MapTap key="tap" />]
    const {opened, events} = await renderSection(Page, {answer: {...answer, location: {point: {lat: 1.3, lon: 103.8}}}})
    const names = screen.getAllByRole('button').map(({textContent}) => textContent)
    expect(names).toEqual(['3 photos', '1 floor plan', '1 virtual tour', 'Map'])
    for (const name of names) fireEvent.click(screen.getByRole('button', {name: name!}))
    expect(opened().map(({params}) => [params.activeIndex, params.activeTab])).toEqual([
      [0, 'image'],
      [3, 'floor_plan'],
      [4, 'virtual_tour'],
    ])
    expect(screen.getByText('to the map')).toBeTruthy()
    expect(events()[1]).toEqual({name: 'Gallery_Engagement', action: 'GalleryView', source: 'Shortcut', limit: 5, mediaType: 'floor_plan'})
  })

  test('opens at the picture of the card, goes where the full screen was left, and gives its place back', async () => {
    offerRoutes([SHARED_ROUTES.MEDIA_GALLERY_SCREEN, SHARED_ROUTES.MEDIA_LISTING_SCREEN])
    const onBeforeClose = jest.fn()
    const {opened, leave} = await renderSection(MediaGallery, {answer, initialImageIndex: 2, handlers: {onBeforeClose}})
    const place = () => screen.getByTestId('mediaCount').textContent
    expect([place(), screen.getByTestId('galleryImage').querySelector('img')?.src]).toEqual(['3/5', expect.stringContaining('3.jpg')])
    fireEvent.click(screen.getByRole('button', {name: 'Photo 3/5'}))
    act(() => void opened()[0].params.handlers.onClose(1))
    expect(place()).toBe('2/5')
    leave()
    expect(onBeforeClose).toHaveBeenCalledWith({activeImageIndex: 1})
  })

  test('a tour is out of reach in the gallery, and opens over the full screen', async () => {
    offerRoutes([SHARED_ROUTES.MEDIA_GALLERY_SCREEN, SHARED_ROUTES.MEDIA_LISTING_SCREEN])
    const tour = {id: 10, embedHtml: '<iframe src="https://tours.example/7">'}
    const {opened} = await renderSection(MediaGallery, {answer: {media: {listingVirtualTours: [tour]}}})
    expect(document.querySelector('iframe[inert]')).toBeTruthy()
    fireEvent.click(screen.getByRole('button', {name: 'Virtual tour 1/1'}))
    expect(opened()).toMatchObject([{name: SHARED_ROUTES.MEDIA_GALLERY_SCREEN, params: {galleryIndex: 0, hideRightButton: true}}])
  })

  test('the operator hears that the only tour of a developer’s project was closed', async () => {
    offerRoutes([SHARED_ROUTES.MEDIA_GALLERY_SCREEN, SHARED_ROUTES.MEDIA_LISTING_SCREEN])
    const ownEvents = {trackLead: jest.fn(), trackGallery: jest.fn()}
    const media = {listingVirtualTours: [{id: 10, embedHtml: '<iframe src="https://tours.example/7">'}]}
    const project: Answer = {listingType: {subTypeCode: 'PROJ'}, unitTypes: [{statusCode: 'ACT'}], media}
    const {opened} = await renderSection(MediaGallery, {answer: project, ownEvents})
    fireEvent.click(screen.getByRole('button', {name: 'Virtual tour 1/1'}))
    act(() => void opened()[0].params.handlers.onClose(0))
    expect(ownEvents.trackGallery.mock.calls).toMatchObject([[{isOpen: false, label: 'Back', currentPage: 'ProjectListingDetail'}]])
  })

  test('a home without pictures has no count of them', async () => {
    await renderSection(MediaGallery, {answer: {}})
    expect(screen.queryByTestId('mediaCount')).toBeNull()
  })
})

test('a developer’s project shows the floor plans of the type that is chosen', async () => {
  offerRoutes([SHARED_ROUTES.MEDIA_GALLERY_SCREEN, SHARED_ROUTES.MEDIA_LISTING_SCREEN])
  const Page = () => [<UnitConfiguration key="types" />, <MediaGalleryShortcut key="shortcuts" />]
  const types = [1, 2].map(id => ({id, unitTypeId: id * 100, statusCode: 'ACT', configuration: {bedrooms: {value: id}}}))
  const plans = types.map(({id}) => ({unitTypeId: id, floorPlans: [{id: id * 10, urlTemplate: `/${id}`}]}))
  const {opened} = await renderSection(Page, {
    answer: {listingType: {code: 'SALE', subTypeCode: 'PROJ'}, unitTypes: types, media: {unitTypes: {listing: plans}}},
  })
  const plan = () => {
    fireEvent.click(screen.getByRole('button', {name: '1 floor plan'}))
    return opened().at(-1).params.medias[0].id
  }
  expect(plan()).toBe(10)
  fireEvent.click(screen.getByRole('radio', {name: '2 beds'}))
  expect(plan()).toBe(20)
})

test('the full screen counts what is seen of a home, and for how long a film', async () => {
  const medias = [{id: 1, mediaType: 'video', viewType: 'iframe', url: '', caption: 'A walk through the flat'}] as ListingMedia[]
  const route = {params: {medias, listing: {id: 7, isDeveloperProject: true}, originAction: 'Main Gallery'}}
  const [trackGalleryView, trackGalleryPlay] = [jest.fn(), jest.fn()]
  await renderSection(() => <MediaGalleryScreen route={route} />, {answer: {}, ownEvents: {trackGalleryView, trackGalleryPlay}})
  expect(screen.getByText('A walk through the flat')).toBeTruthy()
  cleanup()
  const place = {currentPage: 'ProjectMediaGallery', mediaType: 'video', position: 1, limit: 1}
  expect(trackGalleryView.mock.calls).toEqual([[expect.objectContaining({...place, label: 'Main Gallery'})]])
  expect(trackGalleryPlay.mock.calls).toEqual([[expect.objectContaining({...place, durationPlayed: expect.stringMatching(/^0\.\d\d$/)})]])
})

describe('headline', () => {
  const unitType = (code: string) => ({
    statusCode: 'ACT',
    priceType: {code, text: 'Price on request'},
    minPrice: {text: 'S$ 1'},
    maxPrice: {text: 'S$ 2'},
  })
  const project = (code: string): Answer => ({listingType: {subTypeCode: 'PROJ'}, unitTypes: [unitType(code)]})

  test.each<[string, Answer, string]>([
    ['a home', {title: {en: 'Lakefold &amp; Co'}, price: {formatted: 'S$ 9', type: {text: 'Negotiable'}}}, 'Lakefold & CoS$ 9Negotiable'],
    [
      'an auction, where nobody bargains',
      {
        listingType: {subTypeCode: 'AUC'},
        price: {formatted: 'S$ 9', type: {text: 'Negotiable'}},
        dates: {auction: {timestamp: Date.parse('2027-01-08T17:00:00Z') / 1000}},
      },
      'S$ 9Auction on Sat 9 Jan',
    ],
    ['a project from its lowest price on', project('START'), 'S$ 1Starting from'],
    ['a project between two prices', project('RANGE'), 'S$ 1 - S$ 2'],
    ['a project on request', project('ASK'), 'Price on request'],
  ])('prices %s', async (_, answer, text) => {
    await renderSection(Headline, {answer})
    expect(texts()).toBe(text)
  })

  test('who asks what "verified" means is told', async () => {
    const {events} = await renderSection(Headline, {answer: {verification: {isVerified: true}}})
    fireEvent.click(screen.getByText('Verified listing'))
    expect(screen.getByRole('heading', {name: 'This property is really available'})).toBeTruthy()
    expect(events()).toEqual([{name: 'Click', action: 'Click_VerifiedAgent'}])
  })
})

describe('snapshot', () => {
  const Visible = () => (useAtomValue(snapshotUiAtom).visibility ? <Snapshot /> : null)
  const jurongEast = {id: 'sg-jurong-east-station', stationId: 'NS1/EW24', name: 'Jurong East Station', point: {lat: 1.333, lon: 103.742}}
  const near = {pointOfInterest: {mrt: [{...jurongEast, walkingDistanceKm: 0.95, walkingDurationMins: 0.4}]}}
  const sale: Answer = {listingType: {code: 'SALE'}, price: {min: 1_000_000}}

  test.each<[string, Answer, number | undefined, string]>([
    ['station and repayment', {...sale, ...near}, 2.6, '1 min (950 m) walk to Jurong EastEst. repayment S$ 3,002 /mo'],
    ['the repayment at a usual rate while none is known', sale, undefined, 'Est. repayment S$ 3,580 /mo'],
    [
      'the station of a home that can be rented now',
      {listingType: {code: 'RENT'}, ...near},
      undefined,
      '1 min (950 m) walk to Jurong East',
    ],
    ['nothing where there is nothing to say', {listingType: {code: 'RENT'}}, undefined, ''],
  ])('shows %s', async (_, answer, interestRate, text) => {
    await renderSection(Visible, {answer, interestRate})
    expect(texts()).toBe(text)
  })

  test('the repayment leads to the loan tool once the app has one', async () => {
    await renderSection(Snapshot, {answer: sale, interestRate: 2.6})
    expect(screen.queryByRole('link')).toBeNull()
    cleanup()

    offerRoutes([SHARED_ROUTES.PRE_QUALIFICATION_TOOL_SCREEN])
    const {events, opened} = await renderSection(Snapshot, {answer: sale, interestRate: 2.6})
    fireEvent.click(screen.getByRole('link'))
    expect(events()).toEqual([{name: 'Mortgage_Navigate_v2', action: 'Mortgage_Navigate', loc: 'Under Overview'}])
    expect(opened()).toMatchObject([{name: SHARED_ROUTES.PRE_QUALIFICATION_TOOL_SCREEN}])
  })
})

test("the lister's words come without contact details", async () => {
  await renderSection(AboutProperty, {answer: {descriptions: [{text: 'Call 91234567\n\n\n\nA &amp; B'}]}})
  expect(screen.getByTestId('description').textContent).toBe('Call 9*****\n\nA & B')
})

test('a seventh fact stands in the sheet with all of them', async () => {
  const six = {isHighCeiling: true, ramp: true, furnishing: {description: 'Unfurnished'}}
  const listingType = {code: 'SALE', text: 'For sale'}
  await renderSection(PropertyDetails, {answer: {listingType, unitDetails: six}})
  expect(screen.getAllByRole('listitem')).toHaveLength(6)
  expect(screen.queryByRole('button')).toBeNull()
  cleanup()

  const {events} = await renderSection(PropertyDetails, {answer: {listingType, unitDetails: {...six, petFriendly: true}}})
  expect(screen.getAllByRole('listitem')).toHaveLength(6)
  fireEvent.click(screen.getByRole('button', {name: 'See all details'}))
  expect(within(screen.getByRole('dialog')).getAllByRole('listitem')).toHaveLength(7)
  expect(events()).toEqual([{name: 'Click', action: 'Click_SeeMore', listingSection: 'Property Details'}])
  fireEvent.click(screen.getByTestId('propertyDetails-button'))
  fireEvent.click(screen.getByRole('button', {name: 'See all details', hidden: true}))
  expect(screen.getByRole('dialog')).toBeTruthy()
})

test('a fifth amenity stands in the sheet with all of them, each with its picture', async () => {
  const features = ['AIRC', 'BALC', 'MAID', 'WAS', 'gym'].map(code => ({code, description: `${code} HERE`}))
  const {events} = await renderSection(Amenities, {answer: {unitDetails: {features}}})
  expect(screen.getAllByRole('listitem').map(({textContent}) => textContent)).toEqual(['Airc here', 'Balc here', 'Gym here', 'Maid here'])
  const pictures = screen.getAllByRole('listitem').map(item => item.querySelector('path')?.getAttribute('d'))
  expect(new Set(pictures).size).toBe(4)
  fireEvent.click(screen.getByRole('button', {name: 'See all 5 amenities'}))
  expect(within(screen.getByRole('dialog')).getAllByRole('listitem')).toHaveLength(5)
  expect(events()).toEqual([{name: 'Click', action: 'Click_SeeMore', listingSection: 'Amenities'}])
})
