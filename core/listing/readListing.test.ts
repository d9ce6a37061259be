/*
 * Checks `readListing` from the outside, from a raw answer to finished facts. One test compares
 * the complete fixture with its complete facts; the tables then change single parts of that
 * fixture through `read` and look at the few facts concerned. Small builders make the units,
 * projects, pictures and players for the rows, and the build profile varies where market or
 * product changes the result.
 */
import type {BuildProfile} from '@/core/config/BuildProfile'
import {SubTypeCodes} from '@/core/market-data/codes'
import type {AnswerUnitType, AnswerVideo, ListingAnswer} from './ListingAnswer'
import type {ListingFacts} from './ListingFacts'
import {readListing} from './readListing'
import {fullListing, fullListingFacts} from './testing/fullListing.fixture'

/**
 * The spread is shallow, so a changed part replaces the fixture's whole part: `{price: {}}` leaves
 * no price field behind, and `media` with one list has no cover.
 */
const read = (change: Partial<ListingAnswer>, buildProfile: BuildProfile = 'sg') =>
  readListing({...fullListing, ...change}, {buildProfile, language: 'en'})

test('every fact of a listing has its name', () => {
  // This compares the whole record, so a fact with a value that the fixture does not list fails
  // here, though `toEqual` lets keys that are undefined pass.
  expect(readListing(fullListing, {buildProfile: 'sg', language: 'th'})).toEqual(fullListingFacts)
})

/**
 * `id` and `unitTypeId` differ on purpose, since floor plans of the listing are matched by the
 * first and those of the property by the second.
 */
const unit = (change: Partial<AnswerUnitType>): AnswerUnitType => ({
  id: 1,
  unitTypeId: 100,
  statusCode: 'ACT',
  configuration: {bedrooms: {value: 2}},
  property: {type: {code: 'N', text: 'Condo'}},
  ...change,
})
const project = {listingType: {code: 'SALE', subTypeCode: SubTypeCodes.Project}}
/**
 * `type` has to equal the key inside `metaByType`, as that is how the entry is found.
 */
const group = (code: string, subType?: string) => ({type: 'p', metaByType: {p: {property: {type: {code}, subType: {code: subType}}}}})

// Each row gives a title, the change, the expected facts and, where 'sg' will not do, a profile.
// In the first row `id` follows the spread, or it would be blanked with the other parts.
// `&amp;amp;` must end as `&amp;`, which shows that unescaping runs once. In the row on plans,
// unit 1 of type 100 gets plan 5 from the listing and plans 5 and 6 from the property, so 5 and 6
// remain; type 200 has no plans and gets an empty list.
test.each<[string, Partial<ListingAnswer>, Partial<ListingFacts>, BuildProfile?]>([
  [
    'nothing but a number',
    {...Object.fromEntries(Object.keys(fullListing).map(part => [part, undefined])), id: 1},
    {id: 1, isSale: false, isRent: false},
  ],
  ['parts that nobody told', {unitDetails: {parkingSpots: null, isBumiLot: null}}, {parkingSpaces: undefined, isBumiLot: null}],
  ['a title in English only', {title: {en: 'The Reef'}}, {localizedTitle: 'The Reef'}],
  [
    'names written as on a web page',
    {lister: {type: 'agent', metaByType: {agent: {name: 'Ann &amp; Ben'}}}, organization: {name: 'Dan&#39;s Homes'}},
    {agent: expect.objectContaining({name: 'Ann & Ben', agencyName: "Dan's Homes"})},
  ],
  [
    'signs written as on a web page, once',
    {
      title: {en: 'Reef &amp;amp; Co'},
      headlines: [{text: 'The reef&#39;s best'}],
      location: {address: {formatted: '2 Jalan Dato&#39; Reef, Cyberjaya &amp; Putrajaya'}},
      project: {type: 'p', metaByType: {p: {name: 'D&#39;Reef'}}},
      unitTypes: [{statusCode: 'ACT', name: 'A &amp; B', minPricePerArea: [{text: '฿9 &#x2F; sqm'}]}],
    },
    {
      localizedTitle: 'Reef &amp; Co',
      localizedHeadline: "The reef's best",
      fullAddress: "2 Jalan Dato' Reef, Cyberjaya & Putrajaya",
      propertyName: "D'Reef",
      unitTypes: [expect.objectContaining({name: 'A & B', minPricePerArea: '฿9 / sqm'})],
    },
  ],
  ['a price on request', {price: {min: null, type: {text: 'On request'}}}, {prettyPrice: 'On request', rawPrice: undefined}],
  ['no price at all', {price: {}}, {prettyPrice: null}],
  [
    'the furnishing where the condition says nothing',
    {unitDetails: {condition: {}, furnishing: {code: 'FULL', description: 'Fully Furnished'}}},
    {furnishingCode: 'FULL', furnishingText: 'Fully Furnished'},
  ],
  ['land with a price of its own', {price: {perArea: {land: [{uom: 'sqft', min: 90, text: 'S$ 90'}], floor: []}}}, {pricePerArea: 'S$ 90'}],
  ['a sale', {listingType: {code: 'SALE'}}, {isSale: true, availability: null}],
  [
    'a project on offer',
    {...project, unitTypes: [unit({}), unit({id: 2, statusCode: 'DEL'})]},
    {isDeveloperProject: true, unitTypes: [expect.objectContaining({id: 1, bedroom: 2, propertyTypeText: 'Condo'})]},
  ],
  [
    'the plans of each type of home',
    {
      ...project,
      unitTypes: [unit({}), unit({id: 2, unitTypeId: 200})],
      media: {
        unitTypes: {
          listing: [{unitTypeId: 1, floorPlans: [{id: 5, urlTemplate: '/5'}]}],
          property: [
            {
              unitTypeId: 100,
              floorPlans: [
                {id: 5, urlTemplate: '/5'},
                {id: 6, urlTemplate: '/6'},
              ],
            },
          ],
        },
      },
    },
    {
      projectListingMedia: expect.objectContaining({
        unitTypeFloorPlanMedia: {100: [expect.objectContaining({id: 5}), expect.objectContaining({id: 6})], 200: []},
      }),
    },
  ],
  ['a project sold out', {...project, unitTypes: [unit({statusCode: 'DEL'})]}, {isDeveloperProject: false, unitTypes: []}],
  ['a house in Singapore', {project: group('L')}, {isLanded: true, isLandOnly: false}],
  ['land in Singapore', {project: group('L', 'RLAND')}, {isLanded: true, isLandOnly: true}],
  ['a house in Malaysia', {project: group('T')}, {isLanded: true, isLandOnly: false}, 'my'],
  ['land in the second app', {project: group('L')}, {isLanded: true, isLandOnly: true}, 'kvt'],
])('reads %s', (_, change, facts, profile = 'sg') => {
  // Only the facts named in a row are compared, so the rest of the fixture may change without
  // touching these rows.
  expect(read(change, profile)).toMatchObject(facts)
})

test.each<[BuildProfile, string, string, string | undefined]>([
  ['sg', '200 value', '500 value', undefined],
  ['my', '300 value', '600 value', '700 value'],
  ['kvt', '300 value', '600 value', '700 value'],
  ['th', '300 value', '500 value', '600 value'],
])('%s knows region, district and area by levels of its own', (profile, regionText, districtText, areaText) => {
  // All the levels are offered at once, including '100', which no market uses, so a wrong choice
  // shows up in the text. Singapore names no level for the area and must get undefined although
  // '600' and '700' are there.
  const levels = ['100', '200', '300', '500', '600', '700'].map(level => ({level, id: level, value: `${level} value`}))
  const facts = read({location: {levels}}, profile)
  expect([facts.regionText, facts.districtText, facts.areaText]).toEqual([regionText, districtText, areaText])
})

/**
 * The backslash keeps `${viewType}` as literal text in the address, for the code under test to
 * replace with a size.
 */
const picture = (id: number, folder = 'p') => ({id, urlTemplate: `/${folder}/\${viewType}/${id}`})

// The fixed size needs both the 'kvt' profile and a '/premium' folder. Then it stands in for every
// requested size, so the normal and the large address are the same; with either condition missing,
// V550 and V800 stay apart.
test.each<[BuildProfile, string, string, string]>([
  ['sg', 'premium', '/premium/V550/1', '/premium/V800/1'],
  ['kvt', 'premium', '/premium/500x500-fit/1', '/premium/500x500-fit/1'],
  ['kvt', 'p', '/p/V550/1', '/p/V800/1'],
])('%s gets %s pictures from %s', (profile, folder, url, large) => {
  // The picture without an address comes first, so the cover has to skip it and the list has to
  // drop it.
  const {coverImageUrl, projectListingMedia} = read({media: {listingImages: [{id: 0}, picture(1, folder)]}}, profile)
  // Arrays must agree in length here, so a leftover entry for picture 0 would fail.
  expect([coverImageUrl, projectListingMedia?.listingMedia]).toMatchObject([url, [{url, resizeUrl: {800: large}}]])
})

const embed = (src: string) => ({embedHtml: `<iframe src="${src}"></iframe>`})

// The rows follow the order in which forms are tried: converted file, embedded player, plain file
// by type. The uploaded file counts as a file only while the configured media host covers the host
// in that row; otherwise the whole iframe would come back, as in the last row.
test.each<[string, AnswerVideo, object[]]>([
  [
    'a converted file',
    {isConverted: true, converted: ['/a.mp4'], thumbnailUrl: '/t/${viewType}'},
    [{url: '/a.mp4', isFile: true, thumb: '/t/V550'}],
  ],
  ['a file by its ending', {url: '/a.mp4', type: 'mp4'}, [{url: '/a.mp4', isFile: true}]],
  ['a file that nothing here plays', {url: '/a.avi', mimeType: 'video/x-msvideo'}, []],
  [
    'an uploaded file in a player',
    embed('https://cdn.media.zorvani.example/a.mp4'),
    [{url: 'https://cdn.media.zorvani.example/a.mp4', isFile: true}],
  ],
  ['a player of another site', embed('https://tours.example/1'), [{url: '<iframe src="https://tours.example/1"></iframe>', isFile: false}]],
])('the video of %s', (_, video, items) => {
  expect(read({media: {listingVideos: [video]}}).projectListingMedia?.videoMedia).toMatchObject(items)
})
