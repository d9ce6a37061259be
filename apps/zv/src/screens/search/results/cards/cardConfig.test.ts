/*
 * Checks how a listing and its lister's entitlements become a card's config. The tests build
 * configs with configOf from one sample listing and some changed fields, then compare a small
 * part: which elements show, the strip's colour, the reason, the station colours or the order of
 * the pictures. The station test looks its expected colours up in MRT_LINES rather than repeating
 * them.
 */
import type {LocaleCode} from '@/core/config/markets'
import type {ProjectListingMedia} from '@/core/listing/ListingFacts'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {MRT_LINES} from '@zv/listings/stations/mrtLines'
import {srpCardConfigResolver, type SrpEntitlements} from './cardConfig'

/**
 * Gives back the key and the parameter values, so no translations need loading: t('a', {n: 2}) is
 * 'a 2'.
 */
const t = ((key: string, params?: object) => [key, ...Object.values(params ?? {})].join(' ')) as never

/**
 * A change replaces whole fields: an agent given there drops the sample agent, and the
 * entitlements argument with it.
 */
function configOf(change: Partial<ListingRecord> = {}, entitlements?: SrpEntitlements, locale: LocaleCode = 'en-SG') {
  const agent = {name: 'Ann', agencyId: 4186, agencyName: 'Homely', photoUrl: 'ann.jpg', entitlements: {srpCard: entitlements as never}}
  const listing = {id: 1, typeText: 'For Sale', localizedTitle: 'The Reef', agent, ...change}
  return srpCardConfigResolver(listing, {averageRating: 4.8, reviewsReceived: 12}, t, locale, MRT_LINES['en-SG'])
}
const detailsOf = (change: Partial<ListingRecord>, locale?: LocaleCode) => configOf(change, undefined, locale).details.listingDetails

/** What of the lister and the pictures a card shows. */
function shownBy({header, mediaCarousel, details, badge}: ReturnType<typeof configOf>) {
  const shown = {
    name: header.title,
    photo: header.avatar,
    agency: header.description,
    rating: header.rating.shouldShow,
    pictures: mediaCarousel.isCarouselVisible,
    slideshow: mediaCarousel.autoPlay,
    contact: details.contactCTA,
    headline: details.listingDetails.localizedHeadline,
    badge,
  }
  // Keeps the names of truthy values in the order written above, which the expected lists must
  // follow.
  return Object.entries(shown).flatMap(([name, value]) => (value ? name : []))
}

// An empty subscription counts as none and gets the defaults, but one with a single field is taken
// as it is: {cardType: 'medium'} shows none of the parts. Without a cardType the ratio is
// undefined.
test.each<[string, Partial<ListingRecord>, SrpEntitlements | undefined, string[], string | undefined]>([
  ['no subscription', {}, undefined, ['name', 'photo', 'agency', 'rating', 'pictures', 'slideshow', 'contact'], '4:3'],
  ['an empty one', {}, {}, ['name', 'photo', 'agency', 'rating', 'pictures', 'slideshow', 'contact'], '4:3'],
  ['one that names a size only', {}, {cardType: 'medium'}, [], '16:9'],
  ['one without a size', {localizedHeadline: 'Sunny'}, {headline: true}, ['headline'], undefined],
  ['a promoted listing', {isPromoted: true}, undefined, ['name', 'pictures', 'slideshow', 'contact'], '4:3'],
  [
    'a company',
    {isCorporateListing: true, flagType: 'corporate'},
    {agentName: true, agentRnr: true, corporateTag: true},
    ['name', 'badge'],
    undefined,
  ],
])('%s decides what the card shows', (_, listing, entitlements, shown, ratio) => {
  const config = configOf(listing, entitlements)
  expect([shownBy(config), config.mediaCarousel.aspectRatio]).toEqual([shown, ratio])
})

// Agency 1 has no colour of its own and falls to the default; a large card gets none, whatever its
// agency.
test.each([
  ['extra_large', 4186, '#B5531C'],
  ['extra_large', 1, '#1C1F22'],
  ['large', 4186, undefined],
] as const)('the banner of a card of size %s in the colour of agency %s', (cardType, agencyId, color) => {
  expect(configOf({agent: {agencyId, entitlements: {srpCard: {cardType}}}}).header.backgroundColor).toBe(color)
})

// The reason is what stands between the first and second colon, so 'Why: Near: a park' ends at
// 'near'.
test.each([
  ['Why: Cheaper than 80% of similar units', 'cheaper than 80% of similar units', true],
  ['Why: Near: a park', 'near', false],
  ['Why:  ', null, false],
  ['Cheaper', null, false],
  [undefined, null, false],
])('the reason in "%s"', (explainerLabel, extractedText, containsDistance) => {
  expect(detailsOf({explainerLabel}).explainer).toEqual({extractedText, containsDistance})
})

test('a station shows the colours of its own lines, not those of a station whose code begins alike', () => {
  const colorsAt = (stationId: string) => detailsOf({mrtStationList: [{id: 'x', stationId, walkingDistanceKm: 1}]}).mrt.mrtColors
  const lineOf = (code: string) => MRT_LINES['en-SG']!.flatMap(line => line.stations).find(({id}) => id.split('/').includes(code))!.colors
  // The code goes into the compared pair so that a failure names it.
  for (const code of ['DT1', 'DT11', 'NS1']) expect([code, colorsAt(code)]).toEqual([code, lineOf(code)])
  expect(colorsAt('XX1')).toEqual([])
})

test('a cover video opens the pictures where it may play', () => {
  const picture = {id: 1, mediaClass: 'image' as const, url: 'a.jpg'}
  const video = {id: 2, mediaClass: 'video' as const, url: 'a.mp4', isFile: true, isCover: true}
  const projectListingMedia = {
    coverVideoMedia: [video],
    listingMedia: [picture],
    videoMedia: [video],
  } as unknown as ProjectListingMedia
  const idsOf = (entitlements?: SrpEntitlements) => configOf({projectListingMedia}, entitlements).mediaCarousel.medias.map(({id}) => id)
  // Where the cover may play, video 2 moves to the front and isn't repeated at the end.
  expect([idsOf(), idsOf({coverVideoAutoPlay: true})]).toEqual([
    [1, 2],
    [2, 1],
  ])
})
