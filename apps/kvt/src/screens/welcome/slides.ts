/*
 * Holds the words of the slides and picks those that somebody has still to see. `slidesDue`
 * compares the version read last with the current one: newcomers get the introduction, readers of
 * another version the news, and readers of the current one nothing. The slide about notifications
 * is added at the end of a set that has others. The lists are shared constants, so longer sets are
 * built as copies.
 */
import type {SvgIcon} from '@/design-system/icon/Icon'
import {BuildingsOutline} from '@/design-system/icons/BuildingsOutline'
import {ChartStatisticsFlipchartPresentationGraph2Outline} from '@/design-system/icons/ChartStatisticsFlipchartPresentationGraph2Outline'
import {MapPinLocationOutline} from '@/design-system/icons/MapPinLocationOutline'
import {MoneyHandCoinsOutline} from '@/design-system/icons/MoneyHandCoinsOutline'
import {NotificationBellActivityOutline} from '@/design-system/icons/NotificationBellActivityOutline'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {StarFavoriteAwardFill} from '@/design-system/icons/StarFavoriteAwardFill'
import {CURRENT_VERSION} from './FirstSteps'

export interface Slide {
  icon: SvgIcon
  title: string
  description: string
  /** What it is about happens with its main button, and the other one goes on without. */
  action?: 'notification'
}

/**
 * Used twice: by the newcomers' slide about prices and by the first of the news.
 */
const pastSales = 'See what homes really sold for, place by place, before you make an offer.'

const introduction: Slide[] = [
  {
    icon: SearchMagnifyingGlassOutline,
    title: 'Search the way you think',
    description: 'A town, a building, a station: type what you know, and we’ll find the homes there.',
  },
  {
    icon: StarFavoriteAwardFill,
    title: 'Keep the ones you like',
    description: 'Press the star on a home: it waits for you under “Saved”, on every phone that you log in to.',
  },
]

/**
 * These slides all build on past sales, which is why `slidesDue` holds them back while the service
 * has none.
 */
const news: Slide[] = [
  {icon: MoneyHandCoinsOutline, title: 'New: past sales', description: pastSales},
  {icon: MapPinLocationOutline, title: 'Choose a place', description: 'A state, a town or a single building: each has its own prices.'},
  {
    icon: ChartStatisticsFlipchartPresentationGraph2Outline,
    title: 'Follow the trend',
    description: 'A chart shows how prices have moved, month by month.',
  },
  {icon: BuildingsOutline, title: 'Then look around', description: 'From the figures it’s one step to the homes listed there.'},
]

const notification: Slide = {
  icon: NotificationBellActivityOutline,
  title: 'Be the first to know',
  description: 'Allow notifications, and Kelmora can tell you when there’s news about the homes you like.',
  action: 'notification',
}

interface Circumstances {
  /** The service has past sales. */
  transactionData: boolean
  /** The phone hasn't been asked yet whether it shows notifications. */
  canNotify: boolean
}

/** What somebody who has read an introduction of that version has still to hear: newcomers all, others what is new. */
export function slidesDue(version: number, {transactionData, canNotify}: Circumstances): readonly Slide[] {
  // Somebody at version 1 gets nothing without past sales, but their version stays 1, so the news
  // is still due once the toggle is on. Version 0 passes in either case.
  if (version === CURRENT_VERSION || (version > 0 && !transactionData)) return []
  const sales = {icon: MoneyHandCoinsOutline, title: 'Know the real prices', description: pastSales}
  // With past sales, version 0 gets 2 + 1 = 3 slides and version 1 gets the 4 of the news. Any
  // other version above 0 that isn't the current one gets this same list, so it has to suit them
  // all when `CURRENT_VERSION` is raised.
  const slides = version > 0 ? news : transactionData ? [...introduction, sales] : introduction
  // Last on purpose: `OnBoarding` goes on after the phone's question, which ends the introduction
  // there.
  return canNotify ? [...slides, notification] : slides
}
