import {mainPriceOf, tellApart} from '@/core/listing/floorAndLand'
import {roomTypes} from '@/core/market-data/filterValues'
import {appConfiguration} from '@kvt/base/appConfiguration'
import {formatWeekday} from '@kvt/base/dates'
import {roundedAmount} from '@kvt/base/price'
import {formatSize, singleUnit, spanText} from '@kvt/base/size'
import {textsFrom} from '@kvt/base/texts'
import type {Listing, PriceType} from './Listing'
import {listingText} from './listingText'

const t = textsFrom({
  auction: 'Auction {{date}}',
  sold: 'Sold',
  rented: 'Rented out',
  new_launch: 'New launch',
  studio: 'Studio',
  room: 'Room',
  max_pax_tenants_one: '1 person',
  max_pax_tenants_other: 'Up to {{count}} people',
  male: 'men only',
  female: 'women only',
  beds_one: '1 bed',
  beds_other: '{{rooms}} beds',
  baths_one: '1 bath',
  baths_other: '{{rooms}} baths',
  car_parks_one: '1 car park',
  car_parks_other: '{{rooms}} car parks',
  land: '{{size}} land',
  per_sqft: '{{price}} psf',
  per_unit: '{{price}} per {{unit}}',
})

const priceTypes: readonly unknown[] = ['sale', 'rent', 'new'] satisfies PriceType[]

/** For sale, for rent, or a developer's new project. */
export function resolvePriceType({prices, channels}: Pick<Listing, 'prices' | 'channels'>): PriceType {
  return [prices?.[0]?.type, channels?.[0]].find((type): type is PriceType => priceTypes.includes(type)) ?? 'sale'
}

export const isNew = (listing: Pick<Listing, 'prices' | 'channels'>) => resolvePriceType(listing) === 'new'

/** A project's own name, or the building that a home is in. */
export const titleOf = (listing: Listing) => (isNew(listing) ? listing.title : (listing.locationTitle ?? listing.title))

export function propertyTypeOf({propertyType, attributes}: Listing): string | null | undefined {
  const unitType = attributes?.unitType
  return propertyType && unitType && appConfiguration.showsUnitType ? `${propertyType} (${unitType})` : propertyType
}

export interface Feature {
  icon: 'bedroom' | 'bathroom' | 'carpark' | 'occupants'
  text: string
  /** The same for people who don't see the icon: "3 beds". */
  name: string
}

const nouns = {bedroom: 'beds', bathroom: 'baths', carpark: 'car_parks'} as const

function known(features: {icon: Feature['icon']; text?: string | number | null | false}[]): Feature[] {
  return features.flatMap(({icon, text: fact}) => {
    if (!fact || fact === '0') return []
    const text = spanText(String(fact))
    const isCount = icon !== 'occupants' && /^\d/.test(text)
    return [{icon, text, name: isCount ? t(nouns[icon], {rooms: text, count: Number(text)}) : text}]
  })
}

function bedroomsOf({bedroom, extraroom}: NonNullable<Listing['attributes']>) {
  if (bedroom === 'STUDIO') return t('studio')
  // Kept so by the page that both apps share.
  if (bedroom === '-1') return t('room')
  return bedroom && extraroom && !bedroom.includes('+') ? `${bedroom}+${extraroom}` : bedroom
}

const genders: Record<string, 'male' | 'female'> = {MALE: 'male', FEMA: 'female'}

type Room = Listing['lcv3Fields'] | Listing['attributes']

/** What is told of a single room: on cards apart, on pages among the other facts. */
function roomOf({attributes, lcv3Fields, channels}: Listing): Room {
  if (channels?.[0] !== 'rent') return undefined
  if (lcv3Fields?.rentalType === 'ROOM') return lcv3Fields
  // A whole home may have a code there, too.
  return roomTypes.some(({code}) => code === attributes?.roomType) ? attributes : undefined
}

function tenantsOf({maxTenants, tenantGender}: NonNullable<Room>) {
  const count = Number(maxTenants)
  const gender = genders[tenantGender ?? '']
  return count && [t('max_pax_tenants', {count}), gender && t(gender)].filter(Boolean).join(', ')
}

/** How many rooms a home has, or who may live in a room. What there is none of isn't told. */
export function featuresOf(listing: Listing): Feature[] {
  const {attributes} = listing
  const room = roomOf(listing)
  if (room) {
    const roomType = roomTypes.find(({code}) => code === room.roomType)
    return known([
      {icon: 'bedroom', text: roomType?.name.en ?? t('room')},
      {icon: 'occupants', text: tenantsOf(room)},
    ])
  }
  return known([
    {icon: 'bedroom', text: attributes && bedroomsOf(attributes)},
    {icon: 'bathroom', text: attributes?.bathroom},
    {icon: 'carpark', text: attributes?.carPark},
  ])
}

/** "3 beds", "2 baths" and "1 car park", or what there is in place of a number. */
export const roomsInWordsOf = (listing: Listing) => featuresOf(listing).map(({name}) => name)

export const builtUpOf = ({attributes}: Listing) => attributes?.builtUp && formatSize(attributes.builtUp, attributes.sizeUnit)

export function landAreaOf({attributes}: Listing) {
  const {landArea, sizeUnit, sizeUnitLandArea} = attributes ?? {}
  // Developers may write the unit themselves.
  const hasUnit = /[a-z]/i.test(landArea ?? '')
  return landArea && t('land', {size: hasUnit ? landArea : formatSize(landArea, sizeUnitLandArea ?? sizeUnit)})
}

function perSize(value?: string | number | null, code?: string | null) {
  const price = roundedAmount(value)
  const unit = singleUnit(code)
  return price && t(unit === 'sqft' ? 'per_sqft' : 'per_unit', {price, unit})
}

/** What a square foot costs would give away the price of such a home. */
export const isPricedOnRequest = ({prices}: Pick<Listing, 'prices'>) => Boolean(prices?.length && !prices[0].min && !prices[0].max)

/** What a square foot costs, in the words of the page that opens from here. */
export function pricePerSizeOf(listing: Listing): string | undefined {
  if (isPricedOnRequest(listing)) return undefined
  const {pricePSF, pricePerSizeUnitBuiltUp, pricePerSizeUnitLandArea, sizeUnit, sizeUnitLandArea} = listing.attributes ?? {}
  const floor = perSize(pricePSF ?? pricePerSizeUnitBuiltUp, sizeUnit)
  return mainPriceOf(tellApart({floor, land: perSize(pricePerSizeUnitLandArea, sizeUnitLandArea)}, listingText, 'floor_price_format'))
}

/** Of a home with one price, and a size that is one whole number. */
function calculatedPerSize({prices}: Listing, size?: string | null, unit?: string | null) {
  const {min, max} = prices?.[0] ?? {}
  const area = Number(size?.replaceAll(',', ''))
  return min && min === max && Number.isInteger(area) && area > 0 && perSize(Math.round(min / area), unit)
}

/** The built-up size and the land area of a card, with what a unit of them costs where the market wants that said there. */
export function detailedSizesOf(listing: Listing) {
  const {builtUp, landArea, sizeUnit, sizeUnitLandArea, ...told} = listing.attributes ?? {}
  const shows = isPricedOnRequest(listing) ? undefined : appConfiguration
  const join = (size: string | null | undefined, ...prices: unknown[]) => size && [size, ...prices].filter(Boolean).join(' ')
  return {
    builtUp: join(
      builtUpOf(listing),
      shows?.showsPricePerBuiltUpSize && perSize(told.pricePerSizeUnitBuiltUp, sizeUnit),
      shows?.calculatesPricePerBuiltUpSize && calculatedPerSize(listing, builtUp, sizeUnit),
    ),
    land: join(
      landAreaOf(listing),
      shows?.showsPricePerLandArea && perSize(told.pricePerSizeUnitLandArea, sizeUnitLandArea),
      shows?.calculatesPricePerLandArea && calculatedPerSize(listing, landArea, sizeUnitLandArea),
    ),
  }
}

interface Badge {
  kind: 'auction' | 'new' | 'gone'
  text: string
}

/** What somebody has to know before all else. */
export function badgeOf(listing: Listing): Badge | undefined {
  const {attributes, transacted} = listing
  const date = formatWeekday(attributes?.auctionDate)
  if (date) return {kind: 'auction', text: t('auction', {date})}
  const type = resolvePriceType(listing)
  if (type === 'new') return {kind: 'new', text: attributes?.projectStage || t('new_launch')}
  return transacted ? {kind: 'gone', text: t(type === 'sale' ? 'sold' : 'rented')} : undefined
}
