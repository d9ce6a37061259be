/*
 * Puts the state chips above a scrolling list of projects with deals, all fed by one GreatDeals
 * model. The model is made here, its first load is started by ShowcaseList, and the chips change
 * its state and load again. As an observer the screen follows the model's state and featured
 * deals: choosing a state takes away the introduction and, with it, the sponsored cards. Each
 * project is drawn as a listing card with its terms inside.
 */
import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ListScroll} from '@/core/list/ListScroll'
import {useScrollPosition} from '@/core/list/useScrollPosition'
import {PercentSalesOutline} from '@/design-system/icons/PercentSalesOutline'
import {SparkleStarsOutline} from '@/design-system/icons/SparkleStarsOutline'
import {PressArea} from '@/design-system/internal/PressArea'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {logScreen} from '@kvt/analytics/logEvent'
import {formatDateText} from '@kvt/base/dates'
import {textsFrom} from '@kvt/base/texts'
import {ListingCard} from '@kvt/listings/card/ListingCard'
import type {Listing} from '@kvt/listings/Listing'
import {useOpenListing} from '@kvt/listings/useOpenListing'
import {FeaturedGreatDealsProperty} from './FeaturedGreatDealsProperty'
import {GreatDeals} from './GreatDeals'
import {GreatDealsStateSelector} from './GreatDealsStateSelector'
import {isCampaign} from './isCampaign'
import {ShowcaseList} from './ShowcaseList'

declare module '@kvt/base/routes' {
  interface RouteParams {
    GreatDeals: undefined
  }
}

/**
 * The date is put in already formatted: an end date of 2027-01-05T04:00:00Z reads "Until 5 Jan
 * 2027".
 */
const t = textsFrom({
  great_property_deals_header_title: 'A little extra',
  great_property_deals_header_subtitle: 'Rebates, free legal fees and more, straight from the developers.',
  great_property_deals_disclaimer: 'Developers set the terms. Ask for them before you book.',
  latest_great_deals_header: 'Latest deals',
  deal_availability: 'Until {{date}}',
})

/** New projects with something extra for those who buy now. */
export const GreatDealsScreen = observer(function GreatDealsScreen() {
  // The initialiser runs on mount alone, so the loaded pages and the chosen state last as long as
  // the screen does. A model made in the render body would start empty each time, and ShowcaseList
  // would load it anew.
  const [deals] = useState(() => new GreatDeals())
  const isInCampaign = isCampaign()
  const scrollPosition = useScrollPosition()
  useEffect(() => logScreen('propertyGreatDeals', 'greatDeals'), [])
  return (
    <View style={styles.page}>
      <GreatDealsStateSelector deals={deals} />
      <ListScroll value={scrollPosition}>
        <ShowcaseList
          isWarm
          hasHero={!deals.state}
          showcase={deals}
          renderItem={renderDeal}
          isCampaign={isInCampaign}
          icon={isInCampaign ? SparkleStarsOutline : PercentSalesOutline}
          title={t('great_property_deals_header_title')}
          description={t('great_property_deals_header_subtitle')}
          disclaimer={t('great_property_deals_disclaimer')}
          listTitle={t('latest_great_deals_header')}
        >
          {deals.featured.map(deal => (
            <FeaturedGreatDealsProperty key={deal.CTAURL} featuredDeal={deal} />
          ))}
        </ShowcaseList>
      </ListScroll>
    </View>
  )
})

/**
 * Defined outside the screen, so the list gets the same function on every render.
 */
const renderDeal = ({item}: {item: Listing}) => (
  <ListingCard listing={item} source="greatDeals">
    <Terms listing={item} />
  </ListingCard>
)

/** What the deal is, and how long there is to decide. */
function Terms({listing}: {listing: Listing}) {
  const openListing = useOpenListing('greatDeals')
  // A listing without a greatDeal falls back to an empty object, which leaves both title and date
  // unset.
  const {title, dealEndDate} = listing.greatDeal ?? {}
  const date = formatDateText(dealEndDate)
  // Either half can stand alone. With neither, the card gets no coloured box at all, rather than
  // an empty one.
  if (!title && !date) return null
  return (
    <PressArea onPress={() => openListing(listing)}>
      <Surface backgroundColor="fill/warning/secondary" borderRadius="small" style={styles.terms}>
        {title ? <Text typography="label/s">{title}</Text> : null}
        {date ? <Text typography="body/s">{t('deal_availability', {date})}</Text> : null}
      </Surface>
    </PressArea>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  terms: {padding: 12},
})
