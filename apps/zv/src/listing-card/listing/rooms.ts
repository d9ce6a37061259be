import {DateService} from '@/core/dates/DateService'
import {buildConfig} from '@/platform/build-config'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {LISTING_CONFIG} from '@zv/listings/listingConstants'

type Translate = Translation['t']

const {BEDROOMS_COUNT_ROOM_RENTAL, BEDROOMS_COUNT_STUDIO} = LISTING_CONFIG[buildConfig.COUNTRY]

export const isRoomRental = ({bedsCount}: Pick<ListingRecord, 'bedsCount'>) => bedsCount === BEDROOMS_COUNT_ROOM_RENTAL
export const isStudio = ({bedsCount}: Pick<ListingRecord, 'bedsCount'>) => bedsCount === BEDROOMS_COUNT_STUDIO

/** The older and the newer service each have their own codes. */
const roomTexts = {
  COMMON: 'common_room',
  COM: 'common_room',
  SHARED: 'shared_room',
  SHARE: 'shared_room',
  MASTER: 'master_room',
  MAS: 'master_room',
} as const

export const getRoomTypeText = (t: Translate, roomType = '') => t(roomTexts[roomType as keyof typeof roomTexts] ?? 'room')

const genderTexts = {MALE: 'tenant_male', FEMALE: 'tenant_female', FEMA: 'tenant_female'} as const

/** Stands before "tenants", and is empty where anyone may come. */
export function getTenantGenderText(t: Translate, gender = '') {
  return gender in genderTexts ? t(genderTexts[gender as keyof typeof genderTexts]) : ''
}

/** How many people may live in a room for rent, and who. */
export function tenantsText({maxTenants, tenantGender}: Pick<ListingRecord, 'maxTenants' | 'tenantGender'>, t: Translate) {
  if (!maxTenants) return undefined
  return t('max_pax_tenants', {count: maxTenants, maxTenants, tenantGenderText: getTenantGenderText(t, tenantGender)})
}

/** When a home for rent can be moved into. */
export function availabilityText({availability}: Pick<ListingRecord, 'availability'>, t: Translate) {
  if (!availability) return undefined
  return DateService.isDateAfterNow(availability * 1000)
    ? t('listing_availability_available_from', {date: formatListingAvailability(availability)})
    : t('listing_availability_ready_to_move_in')
}

export const formatListingAvailability = (seconds: number) => DateService.format(seconds * 1000, 'D MMM', true)
