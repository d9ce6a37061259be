/*
 * Turns search criteria into the short texts of a search card, in the words, currency and units of
 * a locale. The main function picks the locale's words, has a helper format each criterion and
 * drops what comes out empty. Helpers therefore answer an unset criterion with an empty or falsy
 * value instead of a placeholder. Names of property types, tenures and floor levels come from the
 * market data, the other words from the tables here.
 */
import {languageOf, type LocaleCode} from '@/core/config/markets'
import {ANY_CODE, FIVE_OR_MORE, SearchMarket} from '@/core/market-data/codes'
import {type FilterValue, floorLevels, tenure} from '@/core/market-data/filterValues'
import {flatsByRooms} from '@/core/market-data/flatTypes'
import {propertyTypes as myPropertyTypes} from '@/core/market-data/propertyTypes/my'
import {propertyTypes as sgPropertyTypes} from '@/core/market-data/propertyTypes/sg'
import {propertyTypes as thPropertyTypes} from '@/core/market-data/propertyTypes/th'
import type {LocalName, PropertyTypeGroup} from '@/core/market-data/types'
import {formatThousands, inCurrency} from '@/core/text/numbers'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'

const STUDIO = '0'
/**
 * Below this an amount is written in full: 9999 reads "9,999", 10000 reads "10K".
 */
const COMPACT_FROM = 10_000

/**
 * Takes the finished text of counts, not a number: "1" gives "1 bathroom", but "1 / 2" gives "1 /
 * 2 bathrooms".
 */
const counted = (thing: string) => (counts: string) => `${counts} ${thing}${counts === '1' ? '' : 's'}`

/**
 * Its type is also the pattern for the Thai words. Listing types are partial because one without a
 * word simply yields no text.
 */
const english = {
  listingTypes: {sale: 'Buy', rent: 'Rent', room: 'Rent a room'} as Partial<Record<string, string>>,
  commercial: 'Commercial',
  newProjects: 'New projects',
  studio: 'Studio',
  room: 'Room',
  beds: counted('bedroom'),
  baths: counted('bathroom'),
  floors: (levels: string) => `${levels} Floor`,
  range: {min: 'Min', max: 'Max'},
  constructed: {min: 'Later than', max: 'Earlier than'},
  nearStation: (km: number) => `Within ${km} km of an MRT station`,
}

const thai: typeof english = {
  listingTypes: {sale: 'ซื้อ', rent: 'เช่า'},
  commercial: 'เชิงพาณิชย์',
  newProjects: 'โครงการใหม่',
  studio: 'สตูดิโอ',
  room: 'ห้อง',
  beds: counts => `${counts} ห้องนอน`,
  baths: counts => `${counts} ห้องน้ำ`,
  floors: levels => levels,
  range: {min: 'ขั้นต่ำ', max: 'สูงสุด'},
  constructed: {min: 'หลังปี', max: 'ก่อนปี'},
  nearStation: km => `ไม่เกิน ${km} กม. จากสถานีรถไฟฟ้า`,
}

/**
 * What both languages of Thailand share. Only the words and the unit of area differ between them.
 */
const thailand = {propertyTypes: thPropertyTypes, tenure: tenure.th, currency: '฿'}

/**
 * Later spreads and keys win, so English in Thailand replaces the English station text with its
 * own. The check against LocaleCode makes a new locale without an entry fail to compile, yet keeps
 * the exact type of each entry.
 */
const RECENT_SEARCHES = {
  'en-SG': {...english, propertyTypes: sgPropertyTypes, tenure: tenure.sg, currency: 'S$', area: 'sqft'},
  'en-MY': {...english, propertyTypes: myPropertyTypes, tenure: tenure.my, currency: 'RM', area: 'sqft'},
  'en-TH': {...english, ...thailand, area: 'sqm', nearStation: (km: number) => `Within ${km} km of a BTS or MRT station`},
  'th-TH': {...thai, ...thailand, area: 'ตร.ม.'},
} satisfies Record<LocaleCode, object>

/** A search in a few short texts, the most telling first. Its place is not among them. */
export function preparedItems(search: SearchCriteria, locale: LocaleCode): string[] {
  const words = RECENT_SEARCHES[locale]
  // Falls back to English where a name has no Thai form.
  const textOf = (name: LocalName) => (languageOf(locale) === 'th' && name.th) || name.en
  // Goes through the known values, not the chosen codes. The names thus come in the order of the
  // market data, and an unknown code such as "?" gives nothing.
  const namesOf = (values: readonly FilterValue[], codes: readonly string[] = []) =>
    joined(values.filter(({code}) => codes.includes(code)).map(({name}) => textOf(name)))

  // An amount of 0 stays 0 and later counts as no limit: from 0 to 500,000 reads "Max S$ 500K".
  const amounts = (minimum?: number, maximum?: number) => [minimum, maximum].map(amount => amount && formatNumber(amount, locale))
  const levels = namesOf(floorLevels, search.getFloorLevel())
  // The order matters beyond reading: the card shows the first four texts and only counts the
  // rest.
  return [
    words.listingTypes[search.getListingType() ?? ''],
    preparePropertyTypeTitle(search.getPropertyTypeCode(), search.getPropertyType(), words.propertyTypes, textOf) ||
      // All kinds of shops, offices and factories: no group has their name.
      (search.market === SearchMarket.Commercial && words.commercial),
    search.newProject && words.newProjects,
    formatRange(amounts(search.getMinPrice(), search.getMaxPrice()), words.range, {before: words.currency}),
    formatBeds(search.getBeds(), words),
    formatRange(amounts(search.getMinSize(), search.getMaxSize()), words.range, {after: words.area}),
    formatCounts(search.getBaths(), words.baths),
    formatRange(amounts(search.getMinPSF(), search.getMaxPSF()), words.range, {after: words.currency}),
    namesOf(words.tenure, search.getTenure()),
    formatRange([search.getMinTop(), search.getMaxTop()], words.constructed),
    levels && words.floors(levels),
    search.distanceToMRT && words.nearStation(search.distanceToMRT),
  ].flatMap(text => text || [])
}

/** The chosen types. A group of which all are chosen goes by its own name, as one does that is chosen as a whole. */
export function preparePropertyTypeTitle(
  codes: readonly string[] = [],
  chosenGroup: string | undefined,
  groups: readonly PropertyTypeGroup[],
  textOf: (name: LocalName) => string,
) {
  // The comparison is made within one group. CLUS and CONDO are two codes, but each group finds
  // only its own among them, so neither passes for a whole group of two.
  const names = groups.flatMap(({name, types}) => {
    const chosen = types.filter(({code}) => codes.includes(code))
    return chosen.length === types.length ? textOf(name) : chosen.flatMap(type => flatsOfOneSize(type.code, codes) ?? textOf(type.name))
  })
  // Used only if no code gave a name, as with "-1", which stands in no group: N and "-1" read
  // "Condo". A group that isn't in the list, such as ALL_R, leaves the title empty.
  const group = groups.find(({code}) => code === chosenGroup)
  return joined(names) || (group && textOf(group.name))
}

/** "4-room" in place of the first of all flats with four rooms, and of the others nothing. */
function flatsOfOneSize(code: string, chosen: readonly string[]) {
  // Undefined if not all flats of that size are chosen, and the caller then uses the type's own
  // name. The empty list is not undefined, so flatMap drops that type without a trace.
  const flats = flatsByRooms.find(({types}) => types.includes(code) && types.every(type => chosen.includes(type)))
  return flats && (flats.types[0] === code ? flats.name : [])
}

const joined = (texts: readonly string[]) => texts.join(' / ')

function formatBeds(beds: readonly string[] = [], words: typeof english) {
  // The order is fixed, whatever the order of the choice: "-1", "3" and "0" read "Studio, 3
  // bedrooms, Room".
  const rooms = [beds.includes(STUDIO) && words.studio, formatCounts(beds, words.beds), beds.includes(ANY_CODE) && words.room]
  return rooms.filter(Boolean).join(', ')
}

/** A value may stand for several counts joined by commas; it goes by the lowest. */
function formatCounts(values: readonly string[] = [], withUnit: (counts: string) => string) {
  // Studio and the any code are no counts and go first. Of "2,3" the search from the lowest finds
  // 2, and "5" becomes "5+", so both together read "2 / 5+". Values without a known count vanish.
  const counts = values
    .filter(value => value !== STUDIO && value !== ANY_CODE)
    .flatMap(value => ['1', '2', '3', '4', FIVE_OR_MORE].find(count => value.split(',').includes(count)) ?? [])
    .map(count => (count === FIVE_OR_MORE ? '5+' : count))
  return counts.length ? withUnit(joined(counts)) : ''
}

function formatRange(
  [minimum, maximum]: (string | number | undefined)[],
  words: typeof english.range,
  {before = '', after = ''}: {before?: string; after?: string} = {},
) {
  // With both ends the currency or unit is written once: "500K" and "1.2M" become "S$ 500K -
  // 1.2M".
  const amount = minimum && maximum ? `${minimum} - ${maximum}` : minimum || maximum
  if (!amount) return ''
  // The word for an open end is needed only if one limit is missing.
  const open = minimum && maximum ? '' : minimum ? words.min : words.max
  return [open, inCurrency(before, amount), after].filter(Boolean).join(' ')
}

/** "9,999", "10K", "2.25M": phones can't be relied on for the short form. */
function formatNumber(amount: number, locale: LocaleCode) {
  if (amount < COMPACT_FROM) return formatThousands(amount, locale, true)
  // Rounds to two decimals, and Number takes off trailing zeros: 1,200,000 gives 1.2 in millions.
  const short = (unit: number) => Number((amount / unit).toFixed(2))
  // The unit is chosen after rounding. 999,999 rounds to 1000 thousands, which is not below 1000,
  // and so reads "1M" rather than "1000K".
  return short(1e3) < 1000 ? `${short(1e3)}K` : short(1e6) < 1000 ? `${short(1e6)}M` : `${short(1e9)}B`
}
