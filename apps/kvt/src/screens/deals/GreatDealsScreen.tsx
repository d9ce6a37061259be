import {useEffect, useState} from 'react'
import {PercentSalesOutline} from '@/design-system/icons/PercentSalesOutline'
import {logScreen} from '@kvt/analytics/logEvent'
import {Showcase} from './Showcase'
import {ShowcaseList} from './ShowcaseList'

declare module '@kvt/base/routes' {
  interface RouteParams {
    GreatDeals: undefined
  }
}

/** New projects with something extra for those who buy now. */
export function GreatDealsScreen() {
  const [deals] = useState(() => new Showcase('hasGreatDeal'))
  useEffect(() => logScreen('propertyGreatDeals', 'greatDeals'), [])
  return (
    <ShowcaseList
      isWarm
      showcase={deals}
      source="greatDeals"
      icon={PercentSalesOutline}
      title="A little extra"
      description="Rebates, free legal fees and more, straight from the developers."
    />
  )
}
