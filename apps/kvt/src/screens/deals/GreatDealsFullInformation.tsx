/*
 * Shows the whole deal of one project on a scrolling page. The listing arrives complete in the
 * route params, so nothing is fetched here, and whoever navigates has to pass it.
 */
import {useEffect} from 'react'
import {ScrollView} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {logScreen} from '@kvt/analytics/logEvent'
import type {Listing} from '@kvt/listings/Listing'
import {listingParameters} from '@kvt/listings/listingParameters'
import {GreatDealInformation} from '@kvt/listings/page/GreatDealInformation'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'

declare module '@kvt/base/routes' {
  interface RouteParams {
    GreatDealsFullInformation: {listing: Listing}
  }
}

/** All that there is to know about the deal of one project. */
export function GreatDealsFullInformation({route}: ScreenProps<'GreatDealsFullInformation'>) {
  const {listing} = route.params
  // The inset pads the content rather than the scroll view, so text scrolls through to the
  // screen's edge but its end can still be pulled clear of it.
  const {bottom} = useSafeAreaInsets()
  useEffect(() => logScreen('projectDetails', 'gdnpdpMoreDeals', listingParameters(listing)), [listing])
  return (
    <ScrollView contentContainerStyle={{paddingBottom: bottom}}>
      <GreatDealInformation fullPage listing={listing} />
    </ScrollView>
  )
}
