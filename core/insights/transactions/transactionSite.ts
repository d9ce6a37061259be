import type {AnyListing} from '@/core/listing/ListingFacts'
import type {Market} from '@/core/market-data/types'
import {serviceAddress} from '@/core/network/serviceAddress'

/** Malaysia's transactions are a site of their own; the app shows a part of them and leads there. */
export const TRANSACTION_SITE = 'Marlix'
export const TRANSACTION_SITE_ADDRESS = serviceAddress('transactionSite', 'Production', undefined, 'https://www.marlix.example')

/** How many of the newest sales only the site shows. */
export const LEFT_TO_SITE = 5

/** Who has registered the transactions. */
export const getSourceOption = (market: Market) => ({sg: 'URA / HDB', my: TRANSACTION_SITE, th: undefined})[market]

const sanitizeText = (text: string) =>
  text
    .replace(/[^\w\s-]/g, '-')
    .replace(/\s+/g, '-')
    .toLowerCase()

/** The site's page for the place that the app looked at. */
export function constructMarlixUrl(listing: AnyListing, level?: string): string {
  const {isLandOnly, isLanded, regionText, districtText, propertyName} = listing
  const places = [regionText, districtText, level === 'projectName' ? propertyName : undefined].flatMap(place =>
    place ? sanitizeText(place) : [],
  )
  return [
    TRANSACTION_SITE_ADDRESS,
    'transactions',
    isLandOnly ? 'land' : 'residential',
    ...places,
    isLanded ? 'landed' : 'non-landed',
    '',
  ].join('/')
}
