import {useEffect} from 'react'
import {ScrollView} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Text} from '@/design-system/text/Text'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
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
    logEvent('view_item_list', {category: 'listingInteractions', action: 'impression', label: source, source, content: 'Listing'})
  }, [])
  return (
    <ScrollView contentContainerStyle={{paddingBottom: bottom}}>
      {listings.length === 0 && <Text style={{padding: 24, textAlign: 'center'}}>The homes you open are kept here.</Text>}
      {listings.map(listing => (
        <ListingRow key={listing.id} listing={listing} source={source} />
      ))}
    </ScrollView>
  )
}
