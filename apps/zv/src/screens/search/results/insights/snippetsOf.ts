import {priceText} from '@/core/insights/figures'
import {ProjectInsightTab} from '@/core/insights/ProjectInsightTab'
import {ListingIntent} from '@/core/market-data/codes'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import {getSectionIllustration} from '../../../insights/project/getSectionIllustration'
import type {ProjectInsightsData} from '../../../insights/project/mapProjectInsights'
import {medianPriceOf} from '../../../insights/project/medianPriceOf'
import {Section} from '../../../insights/project/Section'

interface SnippetOptions {
  isRent: boolean
  /** Its place is a part of what the app tells of a project. */
  withLocation: boolean
  t: Translation['t']
}

/** What to know of a project at a glance: its prices, and how people get away from it. */
export function snippetsOf({priceInsights, location}: Omit<ProjectInsightsData, 'overview'>, {isRent, withLocation, t}: SnippetOptions) {
  const {bedroom, listingPrice, transactions} = priceInsights
  const rooms = bedroom ? t('project_snippets.bedrooms_short', {count: bedroom}) : ''
  const money = (amount: number) => priceText(amount, t)
  const median = medianPriceOf(listingPrice.medianListings)
  const [last] = transactions.data
  const station = withLocation ? location?.train[0] : undefined
  const image = (section: Section) => getSectionIllustration(section, isRent ? ListingIntent.Rent : ListingIntent.Sale)
  return [
    median && {
      id: Section.ListingPrice,
      tab: ProjectInsightTab.Price,
      image: image(Section.ListingPrice),
      title: t('project_snippets.asking_price', {rooms}),
      description: t('project_snippets.asking_price_median', {price: money(median)}),
    },
    last && {
      id: Section.PastTransactions,
      tab: ProjectInsightTab.Price,
      image: image(Section.PastTransactions),
      title: t(isRent ? 'project_snippets.last_rented' : 'project_snippets.last_sold', {rooms}),
      description: last.date
        ? t('project_snippets.price_in_year', {price: money(last.price), year: last.date.slice(0, 4)})
        : money(last.price),
    },
    station && {
      id: Section.Train,
      tab: ProjectInsightTab.Location,
      image: image(Section.Train),
      title: station.name,
      description: t('project_snippets.station_walk', {count: station.walkingTime ?? Math.ceil((station.walkingDistance ?? 0) / 80)}),
    },
  ].filter(snippet => typeof snippet === 'object')
}
