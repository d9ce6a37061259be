import {tellApart} from '@/core/listing/floorAndLand'
import {LISTING_TYPE_LANDED_LIST} from '@/core/market-data/codes'
import {propertyTypes} from '@/core/market-data/propertyTypes/my'
import {formatBarePrice} from '@kvt/base/price'
import {listingText} from '@kvt/listings/listingText'
import {t} from './texts'

/** Whole ringgit: nobody paid a median to the sen. */
export const ringgit = (value?: number | null) => (value ? formatBarePrice({min: Math.round(value), max: Math.round(value)}) : '–')

const perSquareFoot = (value?: number | null) => (value ? t('psf', {price: ringgit(value)}) : undefined)

interface PerSquareFoot {
  floor?: number | null
  land?: number | null
}

/** "RM 582 psf built-up" and "RM 694 psf land", in the words of a home's own page. */
export const pricesPerSquareFoot = ({floor, land}: PerSquareFoot) =>
  tellApart({floor: perSquareFoot(floor), land: perSquareFoot(land)}, listingText, 'floor_price_format')

const soldByLand = new Set(
  propertyTypes.flatMap(group =>
    [group, ...group.types].flatMap(type =>
      LISTING_TYPE_LANDED_LIST.includes(group.code) || type.code.endsWith('LAND') ? type.name.en : [],
    ),
  ),
)

/** As houses and plots are. */
export const isSoldByLand = (types: readonly string[]) => types.length > 0 && types.every(type => soldByLand.has(type))

/** The register writes "N/A" where it knows nothing. */
export const isKnown = (text?: string | null): text is string => Boolean(text) && text!.toUpperCase() !== 'N/A'

/** The register writes "FREEHOLD". */
export const sentenceCase = (text?: string | null) => (text ? text[0].toUpperCase() + text.slice(1).toLowerCase() : '')
