import {formatBarePrice} from '@kvt/base/price'
import {t} from './texts'

/** Whole ringgit: nobody paid a median to the sen. */
export const ringgit = (value?: number | null) => (value ? formatBarePrice({min: Math.round(value), max: Math.round(value)}) : '–')

export const perSquareFoot = (value?: number | null) => (value ? t('psf', {price: ringgit(value)}) : '–')

const month = new Intl.DateTimeFormat('en-GB', {month: 'short', year: 'numeric', timeZone: 'UTC'})
const day = new Intl.DateTimeFormat('en-GB', {day: 'numeric', month: 'short', year: 'numeric', timeZone: 'UTC'})
const written = (format: Intl.DateTimeFormat, date?: string | null) => (date ? format.format(Date.parse(date)) : '')

/** "Mar 2024" */
export const formatDateWindow = (date?: string | null) => written(month, date)
/** "5 Mar 2024" */
export const formatSaleDate = (date?: string | null) => written(day, date)

/** The register writes "FREEHOLD". */
export const sentenceCase = (text?: string | null) => (text ? text[0].toUpperCase() + text.slice(1).toLowerCase() : '')
