import {formatMarkerPriceDisplay} from '@/core/listing/formatMarkerPriceDisplay'
import type {PictureSource} from '@/platform/picture'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import {ProjectInsightTab} from '@zv/criteria/config/codes'
import type {ProjectInsightsData} from '../../../insights/mapProjectInsights'

const ListingPrice: PictureSource = require('./listing-price.svg')
const PastPrice: PictureSource = require('./past-price.svg')
const Train: PictureSource = require('./train.svg')

interface SnippetOptions {
  isRent: boolean
  t: Translation['t']
}

/** What to know of a project at a glance: its prices, and how people get away from it. */
export function snippetsOf({priceInsights, location}: ProjectInsightsData, {isRent, t}: SnippetOptions) {
  const {bedroom, listingPrice, transactions} = priceInsights
  const rooms = bedroom ? t('project_snippets.bedrooms_short', {count: bedroom}) : ''
  const money = (amount: number) => `${t('currency_sign')} ${formatMarkerPriceDisplay(amount, t)}`
  const prices = listingPrice.medianListings.map(({price}) => price)
  const [last] = transactions.data
  const [station] = location.train
  return [
    prices.length > 0 && {
      id: 'listing-price',
      tab: ProjectInsightTab.Price,
      image: ListingPrice,
      title: t('project_snippets.asking_price', {rooms}),
      description: t('project_snippets.asking_price_median', {price: money(prices.reduce((sum, price) => sum + price, 0) / prices.length)}),
    },
    last && {
      id: 'past-transaction',
      tab: ProjectInsightTab.Price,
      image: PastPrice,
      title: t(isRent ? 'project_snippets.last_rented' : 'project_snippets.last_sold', {rooms}),
      description: last.date
        ? t('project_snippets.price_in_year', {price: money(last.price), year: last.date.slice(0, 4)})
        : money(last.price),
    },
    station && {
      id: 'train',
      tab: ProjectInsightTab.Location,
      image: Train,
      title: station.name,
      description: t('project_snippets.station_walk', {count: station.walkingTime ?? Math.ceil(station.walkingDistance / 80)}),
    },
  ].filter(snippet => snippet !== false && snippet !== undefined)
}
