/*
 * Builds the choices that each filter offers, with codes and with descriptions in the words of one
 * locale. Reading a locale from FILTER_REFERENCE goes through madeOnce to filterReferenceOf, which
 * combines the market's own property types, steps and tenures with lists that all markets share.
 * The result stays in a module-wide cache, so later reads get the same object and nobody should
 * change it.
 */
import {languageOf, type LocaleCode} from '@/core/config/markets'
import {ANY_CODE, FIVE_OR_MORE, LISTING_TYPE_GROUP_HDB, SortField} from '@/core/market-data/codes'
import {filterSteps} from '@/core/market-data/filterSteps'
import * as values from '@/core/market-data/filterValues'
import {flatsByRooms, flatTypeNames} from '@/core/market-data/flatTypes'
import {propertyTypes as myPropertyTypes} from '@/core/market-data/propertyTypes/my'
import {propertyTypes as sgPropertyTypes} from '@/core/market-data/propertyTypes/sg'
import {propertyTypes as thPropertyTypes} from '@/core/market-data/propertyTypes/th'
import type {LocalName, Market, PropertyTypeGroup} from '@/core/market-data/types'
import type {SvgIcon} from '@/design-system/icon/Icon'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {mapSortReversed} from '../valueMappers'
import {RentalType} from './filterCodes'

/** A choice of a filter. */
export interface FilterChoice {
  code: string
  /**
   * Already in the language of the locale, so it can't be compared across locales; the code is
   * there for that, except under KEYWORD.
   */
  description: string
  /** Names it where the choice is told in a line. */
  shortDescription?: string
  isHidden?: boolean
  /**
   * Property types nest deepest: residential, then a group, then for Singapore's flats a number of
   * rooms, then the single types.
   */
  children?: FilterChoice[]
  // What a switch of its own may tell beside it; the text and the icon take a card.
  type?: 'card'
  subtext?: string
  iconProps?: {icon: SvgIcon; color?: ColorToken}
  isNew?: boolean
}

/** A toggle that only some searches offer. */
export interface ToggleChoice extends FilterChoice {
  /**
   * Holds 'residential' or 'commercial' here, not a country as the type Market does.
   */
  market: string[]
  intent: string[]
}

/**
 * Inferred from the builder, so a filter added to its result is typed without further work.
 */
export type FilterReference = ReturnType<typeof filterReferenceOf>

/**
 * Links are read with this too: criteriaOfWebSearch finds a group by its code and takes its
 * commercial flag to tell the market, so both matter beyond the filter screen.
 */
export const propertyTypes: Record<Market, PropertyTypeGroup[]> = {sg: sgPropertyTypes, my: myPropertyTypes, th: thPropertyTypes}
/**
 * English grouping serves every locale, Thai included.
 */
const grouped = new Intl.NumberFormat('en')

/**
 * The country decides which choices exist, the locale only how they are worded.
 */
function filterReferenceOf(country: Market, locale: LocaleCode) {
  // A name without Thai text falls back to English instead of leaving the choice blank.
  const text = (name: LocalName) => (languageOf(locale) === 'th' && name.th) || name.en
  const choice = (code: string, en: string, th: string): FilterChoice => ({code, description: text({en, th})})
  const choices = (list: values.FilterValue[]): FilterChoice[] => list.map(({code, name}) => ({code, description: text(name)}))
  // 1500000 becomes the code "1500000" with the description "1,500,000". The code has to stay free
  // of separators, since Number("1,500,000") is NaN.
  const steps = (list: number[]): FilterChoice[] => list.map(value => ({code: String(value), description: grouped.format(value)}))
  // Bedrooms, bathrooms and car parks reuse these four objects, and MAX_TENANTS takes them from
  // "2" on.
  const counts = ['1', '2', '3', '4'].map(code => ({code, description: code}))
  const fiveOrMore = {code: FIVE_OR_MORE, description: '5+'}
  const {salePrice, rentPrice, pricePerArea, rentPerArea, floorSize, landSize} = filterSteps[country]
  const tenure = choices(values.tenure[country])
  const leaseTerms = choices(values.leaseTerms)
  // "0" stands for a studio, so a test of the code as a number must not take it for absent. The
  // same list is nested under the entire unit in RENTAL_BEDRROM.
  const bedrooms = [choice('0', 'Studio', 'สตูดิโอ'), ...counts, fiveOrMore]

  // Called once with false and once with true, which splits the market's groups between the two
  // headings. Only the HDB group in Singapore gets the extra level by rooms; other groups list
  // their types directly.
  const groupsOf = (commercial: boolean): FilterChoice[] =>
    propertyTypes[country]
      .filter(group => group.commercial === commercial)
      .map(({code, name, types}) => ({
        code,
        description: text(name),
        children: code === LISTING_TYPE_GROUP_HDB && country === 'sg' ? byRooms(choices(types)) : choices(types),
      }))

  return {
    PROPERTY_TYPE: [
      {...choice('residential', 'Residential', 'ที่อยู่อาศัย'), children: groupsOf(false)},
      {...choice('commercial', 'Commercial', 'เชิงพาณิชย์'), children: groupsOf(true)},
    ] as FilterChoice[],
    FURNISHING: choices(values.furnishing),
    BEDROOM: bedrooms,
    RENTAL_BEDRROM: [choice(ANY_CODE, 'Room', 'แบ่งเช่าเฉพาะห้อง'), {...choice('unit', 'Entire unit', 'เช่าทั้งยูนิต'), children: bedrooms}],
    BATHROOM: [...counts, fiveOrMore],
    CARPARK: [...counts, fiveOrMore],
    TENURE: {RESIDENTIAL: tenure, COMMERCIAL: tenure},
    LEASE_TERM: {RESIDENTIAL: leaseTerms, COMMERCIAL: leaseTerms},
    FLOOR_SIZE: {RESIDENTIAL: steps(floorSize.residential), COMMERCIAL: steps(floorSize.commercial)},
    FLOOR_LEVEL: choices(values.floorLevels),
    LAND_SIZE: steps(landSize),
    BUILT_YEAR: ['1980', '1990', '2000', '2005', '2010', '2015', '2020', '2025', '2030'].map(code => ({code, description: code})),
    COMPLETION_YEAR: [choice('completed', 'Completed', 'สร้างเสร็จแล้ว')],
    SALE_PRICE: steps(salePrice),
    RENT_PRICE: steps(rentPrice),
    PSF: steps(pricePerArea),
    RENT_PSF: steps(rentPerArea),
    DISTANCE: ['0.5', '1.0', '2.0', '3.0', '5.0'].map(code => choice(code, `${Number(code)} km`, `${Number(code)} กม.`)),
    SORT: [
      choice(mapSortReversed(SortField.Date, 'desc'), 'Newest', 'ใหม่ที่สุด'),
      choice(mapSortReversed(SortField.Price), 'Price: low to high', 'ราคา: ต่ำไปสูง'),
      choice(mapSortReversed(SortField.Price, 'desc'), 'Price: high to low', 'ราคา: สูงไปต่ำ'),
      choice(mapSortReversed(SortField.FloorSize), 'Size: small to large', 'ขนาด: เล็กไปใหญ่'),
      choice(mapSortReversed(SortField.FloorSize, 'desc'), 'Size: large to small', 'ขนาด: ใหญ่ไปเล็ก'),
      choice(mapSortReversed(SortField.PricePerArea), 'Price per area: low to high', 'ราคาต่อพื้นที่: ต่ำไปสูง'),
      choice(mapSortReversed(SortField.PricePerArea, 'desc'), 'Price per area: high to low', 'ราคาต่อพื้นที่: สูงไปต่ำ'),
    ],
    ONLY_ON_ZORVANI: [
      {
        ...choice('isVerifiedListing', 'Verified listings', 'ประกาศที่ตรวจสอบแล้ว'),
        market: ['residential', 'commercial'],
        intent: ['sale', 'rent'],
      },
      {...choice('isDiversityFriendly', 'Everyone welcome', 'ยินดีต้อนรับทุกคน'), market: ['residential'], intent: ['rent']},
      {
        ...choice('isVerifiedAgent', 'Verified agents', 'ตัวแทนที่ผ่านการตรวจสอบ'),
        market: ['residential', 'commercial'],
        intent: ['sale', 'rent'],
      },
    ] as ToggleChoice[],
    LISTING_FEATURES: [
      choice('with_stream', 'Video', 'มีวิดีโอ'),
      choice('isLiveTourAvailable', 'Live tour', 'มีไลฟ์พาชม'),
      choice('with_floorplans', 'Floor plan', 'มีแบบแปลน'),
    ],
    LISTED_ON: choices(values.listedWithinDays),
    PROPERTY_UNIT_TYPE: choices(values.propertyUnitTypes),
    AVAILABILITY: [
      choice('0', 'Ready to move in', 'พร้อมเข้าอยู่'),
      choice('1', 'Within 1 month', 'ภายใน 1 เดือน'),
      choice('2', 'In 1 to 2 months', 'ใน 1 ถึง 2 เดือน'),
      choice('3', 'In 2 to 3 months', 'ใน 2 ถึง 3 เดือน'),
      choice('4', 'In 3 months or later', 'หลังจาก 3 เดือน'),
    ],
    DISTANCE_TO_MRT: ['0.5', '1', '2'].map(code => choice(code, `Within ${code} km`, `ภายใน ${code} กม.`)),
    UNIT_FEATURES: choices(values.unitFeatures),
    FACILITIES: choices(values.facilities),
    ROOM_TYPE: choices(values.roomTypes),
    // Any room takes one.
    MAX_TENANTS: counts.slice(1),
    TENANTS_GENDER: choices(values.tenantGenders),
    TENANCY_CONDITIONS: choices(values.tenancyConditions),
    COOKING_RULES: choices(values.cookingRules),
    RENTAL_TYPE: [
      choice(RentalType.All, 'Any', 'ทั้งหมด'),
      choice(RentalType.EntireUnit, 'Entire unit', 'เช่าทั้งยูนิต'),
      choice(RentalType.RoomOnly, 'Room', 'แบ่งเช่าเฉพาะห้อง'),
    ],
    KEYWORD: choices(values.unitFeatures).map(({description}) => ({code: description, description})),
  }
}

/** Flat types come as many codes; people choose them by the number of rooms. */
function byRooms(choices: FilterChoice[]): FilterChoice[] {
  // The names in flatTypeNames win over the descriptions passed in, and a code without one keeps
  // its description. New objects are made, so the choices of the caller stay as they were.
  const types = choices.map(({code, description}) => ({code, description: flatTypeNames[code] ?? description}))
  // Within a group the types keep the order of the list passed in, not the order of the group's
  // codes.
  const rooms = flatsByRooms.map(({code, name, types: codes}) => ({
    code,
    description: name,
    children: types.filter(type => codes.includes(type.code)),
  }))
  // Holds the very objects in types, because filter doesn't copy them. The includes below compares
  // by identity, so copying a child here would make every type count as left over.
  const sorted = rooms.flatMap(({children}) => children)
  // What no room group claims is split: the first goes ahead of the groups, the rest after them.
  // With types A, B, C, D and B and C in groups, the result is A, the groups, D. The order of the
  // market's data thus decides which one leads, and at least one type must be left over, or the
  // list would begin with undefined.
  const [oneRoom, ...others] = types.filter(type => !sorted.includes(type))
  return [oneRoom, ...rooms, ...others]
}

/**
 * The locale alone is enough as a key because each getter below ties it to one country.
 */
const made: Partial<Record<LocaleCode, FilterReference>> = {}
const madeOnce = (country: Market, locale: LocaleCode) => (made[locale] ??= filterReferenceOf(country, locale))

/** The choices of every filter, in the words of each locale. Nobody needs more than one, and each takes its time. */
export const FILTER_REFERENCE: Readonly<Record<LocaleCode, FilterReference>> = {
  // These are getters so that importing the module builds nothing. Spreading the object or taking
  // its Object.values would read, and so build, all four.
  get 'en-SG'() {
    return madeOnce('sg', 'en-SG')
  },
  get 'en-MY'() {
    return madeOnce('my', 'en-MY')
  },
  get 'en-TH'() {
    return madeOnce('th', 'en-TH')
  },
  // Same market as en-TH, yet an entry of its own. KEYWORD uses its descriptions as codes, so
  // those codes follow the language as well.
  get 'th-TH'() {
    return madeOnce('th', 'th-TH')
  },
}
