import {BuildProfile} from '@/core/config/BuildProfile'
import type {Locale} from '@/core/config/markets'
import {formatDateWithMonthName, formatTopMonth, isDateAfterNow, isDateBeforeNow} from '@/core/dates/plainDates'
import type {ListingEntity} from '@/core/storage/app/tables/ListingEntity'
import {capitalize} from '@/core/text/words'
import type {HdbReferenceEntry} from '../../state/params'
import {listingText} from '../../texts/listingText'

interface Facts {
  listing: ListingEntity
  buildProfile?: BuildProfile
  locale: Locale
  hdbReferenceData: readonly HdbReferenceEntry[]
}

/** Codes and some texts come in capitals. */
export const asSentence = (text: string) => capitalize(text.toLowerCase())

const joined = (separator: string, ...parts: (string | number | null | undefined | false)[]) => parts.filter(Boolean).join(separator)

export function getListingPropertyType({listing, hdbReferenceData}: Facts): string {
  const {code, text} = listing.projectMetaDataByType?.property?.subType ?? {}
  const flatType = code === 'HDB' && listing.unitDetailsHdbTypeCode && descriptionOf(listing.unitDetailsHdbTypeCode, hdbReferenceData)
  const parts = {type: flatType ? `${flatType} HDB` : (text ?? ''), offer: listing.listingTypeText?.toLowerCase() ?? ''}
  return listingText('listing_details_property_type', parts).trim()
}

function descriptionOf(code: string, entries: readonly HdbReferenceEntry[]): string | undefined {
  for (const entry of entries) {
    if (entry.code === code) return entry.description
    const found = descriptionOf(code, entry.children ?? [])
    if (found !== undefined) return found
  }
  return undefined
}

/** A project is finished part by part, so its month says little. */
export function getListingBuiltUpDate({projectMetaDataByType, isDeveloperProject}: ListingEntity, locale: Locale): string | undefined {
  const {completionMonth, completionYear} = projectMetaDataByType ?? {}
  const month = completionMonth && !isDeveloperProject && formatTopMonth(completionMonth, locale)
  const monthYear = joined(' ', month, completionYear)
  return monthYear ? listingText('top_completed_in', {monthYear}) : undefined
}

export function getTenureValue({listing}: Facts): string | undefined {
  const {code, text} = listing.projectMetaDataByType?.tenure ?? {}
  if (!text) return undefined
  if (code === 'F') return listingText('freehold_tenure')
  return code === 'L' ? listingText('leasehold_tenure') : asSentence(text)
}

/** The dearest of the prices per unit of area, in the market's own unit where there is one. */
export function getListingDetailsPsf(
  {pricePerAreaFloor, pricePerAreaLand}: ListingEntity,
  kind: string,
  unit?: string,
): string | undefined {
  const all = (kind === 'FloorPsf' ? pricePerAreaFloor : pricePerAreaLand) ?? []
  const local = all.filter(({uom}) => uom === unit)
  const prices = local.length ? local : all
  const amounts = prices.map(({min}) => parseInt(String(min), 10) || 0)
  return prices[amounts.indexOf(Math.max(...amounts))]?.text
}

export function getListingTenantedDate({listing: {isSale, unitDetailsTenantUtilTimestamp: until}, locale}: Facts): string | undefined {
  if (!isSale) return undefined
  if (!until || isDateBeforeNow(until * 1000)) return listingText('not_currently_tenanted')
  return listingText('listing_details_tenanted_until', {date: formatDateWithMonthName(until, locale)})
}

export function getListingAvailability({listing: {listingAvailabilityTimestamp: from}, locale}: Facts): string | undefined {
  if (!from) return undefined
  if (isDateAfterNow(from * 1000)) return listingText('listing_availability_available_from', {date: formatDateWithMonthName(from, locale)})
  return isDateBeforeNow(from * 1000) ? listingText('listing_availability_ready_to_move_in') : undefined
}

export function getFloorLevel({listing, buildProfile}: Facts): string | undefined {
  const {floorPosition, unitDetailsFloorLevelCode, unitDetailsFloorLevelDescription} = listing
  if (buildProfile === BuildProfile.Thailand)
    return floorPosition ? listingText('listing_details_floor_position', {floor_position: floorPosition}) : undefined
  if (!unitDetailsFloorLevelDescription) return undefined
  const floorLevel = asSentence(unitDetailsFloorLevelDescription)
  return unitDetailsFloorLevelCode === 'PENT' ? floorLevel : listingText('listing_details_floor_level', {floorLevel})
}

export function getBumiLot({listing: {isBumiLot}, buildProfile}: Facts): string | undefined {
  if ((buildProfile !== BuildProfile.Malaysia && buildProfile !== BuildProfile.Kelmora) || isBumiLot === undefined) return undefined
  if (isBumiLot === null) return listingText('bumi_lot_not_specified')
  return listingText(isBumiLot ? 'listing_details_bumi_lot' : 'not_bumi_lot')
}

export function getListingElectricity({listing}: Facts): string | undefined {
  const {unitDetailsElectricityPhaseCode: phases, unitDetailsElectricitySupply: supply} = listing
  const phase = phases && listingText('listing_details_electricity_phase', {count: parseInt(phases, 10)})
  const watts = supply && `${supply} ${listingText('watt')}`
  if (!phase && !watts) return undefined
  return listingText('listing_details_power_supply', {supply: joined(' ', watts, phase && (watts ? `(${phase})` : phase))})
}

export function getParkingDetails({listing}: Facts): string | undefined {
  const {unitDetailsParkingLot: count, unitDetailsParkingFee: fee} = listing
  return count ? joined(' ', listingText('listing_details_parking_spaces', {count}), fee && `(${fee})`) : undefined
}

export function getListingDetailCentralAircon({listing: {unitDetailsAircon, isRoomRental}}: Facts): string | undefined {
  if (unitDetailsAircon === 'INC')
    return listingText(isRoomRental ? 'listing_details_air_conditioned_room' : 'listing_details_central_aircon_included')
  return unitDetailsAircon === 'EXC' && !isRoomRental ? listingText('listing_details_central_aircon_excluded') : undefined
}

export function getUnitNumber({listing}: Facts): string | undefined {
  const {locationAddressMaskUnitNumber, locationAddressBlock: block, locationAddressFloor: floor, locationAddressUnit: unit} = listing
  if (locationAddressMaskUnitNumber) return undefined
  return joined(
    '-',
    block && listingText('block_description', {block}),
    floor && listingText('floor_description', {floor}),
    unit && listingText('unit_description', {unit}),
  )
}
