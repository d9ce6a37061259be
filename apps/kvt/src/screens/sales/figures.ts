import {formatBarePrice} from '@kvt/base/price'
import {t} from './texts'

/** Whole ringgit: nobody paid a median to the sen. */
export const ringgit = (value?: number | null) => (value ? formatBarePrice({min: Math.round(value), max: Math.round(value)}) : '–')

export const perSquareFoot = (value?: number | null) => (value ? t('psf', {price: ringgit(value)}) : '–')

/** The register writes "FREEHOLD". */
export const sentenceCase = (text?: string | null) => (text ? text[0].toUpperCase() + text.slice(1).toLowerCase() : '')
