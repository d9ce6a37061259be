import {useEffect, useState} from 'react'
import {Three60VirtualTourFill} from '@/design-system/icons/Three60VirtualTourFill'
import {logScreen} from '@kvt/analytics/logEvent'
import {Showcase} from './Showcase'
import {ShowcaseList} from './ShowcaseList'

declare module '@kvt/base/routes' {
  interface RouteParams {
    ThreeSixtyListings: undefined
  }
}

/** New projects that can be walked through from the sofa. */
export function ThreeSixtyListingsScreen() {
  const [tours] = useState(() => new Showcase('hasThreeSixtyImages'))
  useEffect(() => logScreen('propertyOrbix', 'orbix'), [])
  return (
    <ShowcaseList
      showcase={tours}
      source="orbix"
      icon={Three60VirtualTourFill}
      title="Look around from home"
      description="These projects have 360° tours: open one and turn as you like."
    />
  )
}
