/*
 * Picks the picture for a section's header, which depends on the intent only for past
 * transactions.
 */
import {ListingIntent} from '@/core/market-data/codes'
import type {PictureSource} from '@/platform/picture'
import type {Section} from './Section'

const Sale: PictureSource = require('./illustrations/past-sale.svg')
const Rent: PictureSource = require('./illustrations/past-rent.svg')

/**
 * Leaving out a section here is a type error, so a new one needs its picture.
 */
const illustrations: Record<Exclude<Section, 'past-transaction'>, PictureSource> = {
  'listing-price': require('./illustrations/listing-price.svg'),
  trend: require('./illustrations/graph.svg'),
  train: require('./illustrations/train.svg'),
  school: require('./illustrations/school.svg'),
  commute: require('./illustrations/saved-location.svg'),
}

/**
 * Without an intent this counts as a sale; other intents get the rent picture.
 */
export const getSectionIllustration = (section: Section, intent: string = ListingIntent.Sale) =>
  section === 'past-transaction' ? (intent === ListingIntent.Sale ? Sale : Rent) : illustrations[section]
