import {useEffect} from 'react'
import {ScrollView} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {HomeOpenHouseOutline} from '@/design-system/icons/HomeOpenHouseOutline'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import {EmptyView} from '@kvt/kit/EmptyView'
import {ListingRow} from '@kvt/listings/card/ListingRow'
import {useViewedListings} from '@kvt/listings/useViewedListings'

declare module '@kvt/base/routes' {
  interface RouteParams {
    ViewedListings: undefined
  }
}

const source = 'homeRecentlyViewed'

/** All homes that the phone remembers having shown. */
export function ViewedListingsScreen() {
  const listings = useViewedListings()
  const {bottom} = useSafeAreaInsets()
  useEffect(() => {
    logScreen('recentlyViewed', source)
    logEvent('view_item_list', {category: 'listingInteractions', action: 'impression', source})
  }, [])
  return (
    <ScrollView contentContainerStyle={{flexGrow: 1, paddingBottom: bottom}}>
      {listings.length === 0 && <EmptyView icon={HomeOpenHouseOutline} title="No homes yet" text="The homes you open are kept here." />}
      {listings.map(listing => (
        <ListingRow key={listing.id} listing={listing} source={source} starSource="recentlyViewedListings" />
      ))}
    </ScrollView>
  )
}
