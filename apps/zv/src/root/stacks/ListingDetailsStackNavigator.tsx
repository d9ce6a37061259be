/*
 * Opens the details of a listing or of a developer project under one route name. On the way it
 * records the listing as viewed, reports the product view to analytics where the page and its
 * origin call for it, and adds the flat types that a public housing listing needs. All of this
 * works on the params of the first render, which are kept in state.
 */
import {useEffect, useState} from 'react'
import {LISTING_TYPE_GROUP_HDB} from '@/core/market-data/codes'
import {afterInteractions} from '@/core/navigation/afterInteractions'
import {createStack} from '@/core/navigation/stack/createStack'
import {findChildren} from '@/core/reference-data/converters'
import type {StoreWith} from '@/core/store/Members'
import {shouldTrackEcommerce} from '@zv/analytics/mapping/pageTypes'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {referenceDataMembers} from '@zv/base/store/referenceDataMembers'
import {listingMembers} from '@zv/listings/listingMembers'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ParamsOf} from '@zv/navigation/RouteParams'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {usePreload} from '@zv/navigation/usePreload'
import {transitionOf} from './deeplinkTransitionSpec'
import {useScreens} from './useScreens'

/** Property-type code of public housing, in lower case. */
const HDB = 'hdb'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.LISTING_DETAILS_SCREEN

/** Names of the kinds of public flats, for a listing that is one. */
function flatTypesFor(
  {propertyTypeCode}: ParamsOf<'LISTING_DETAILS_STACK'>['listing'],
  {referenceDataService}: StoreWith<typeof referenceDataMembers>,
) {
  // Compared in lower case, so both HDB and hdb match. A listing without a code counts as not
  // public housing and gets no flat types.
  if (propertyTypeCode?.toLowerCase() !== HDB) return undefined
  return findChildren(['residential', LISTING_TYPE_GROUP_HDB], referenceDataService.listingReferenceData.propertyTypes)
}

export function ListingDetailsStackNavigator({route}: ScreenProps<'LISTING_DETAILS_STACK'>) {
  const store = useStore(listingMembers)
  usePreload('AGENT_DETAILS_HOME_STACK_V2')
  // A stable object, so the effects below do not run again when the route's params change.
  const [initial] = useState(route.params)
  const {id} = initial.listing
  // Results tell which homes were looked at, wherever they were opened.
  useEffect(() => afterInteractions(() => void store.listingsRepository.addViewedListing(String(id))), [store, id])
  const {trackProductViewed} = useAnalytics()
  // The type of listing picks the page name, which is then checked together with the origin page.
  // If that pair is not to be tracked, nothing is sent.
  useEffect(() => {
    const {listing, analyticsInfo, searchId} = initial
    const currentPage = listing.isDeveloperProject ? 'ProjectListingDetail' : 'ListingDetail'
    if (!shouldTrackEcommerce({currentPage, originPage: analyticsInfo?.originPage})) return
    // The page name follows the spread, so it wins over a currentPage that analyticsInfo might
    // hold.
    trackProductViewed({...analyticsInfo, currentPage, listing: listing as ListingRecord, searchId})
  }, [trackProductViewed, initial])
  // The function form makes the lookup run on the first render only. Reference data that changes
  // later does not reach the screen through these params.
  const [params] = useState(() => ({...route.params, hdbReferenceData: flatTypesFor(route.params.listing, store)}))
  // The route name stays the same for both screens, so the initial route holds for either. The
  // choice rests on isDeveloperProject of the params themselves, whereas the page name for
  // analytics reads it from the listing.
  const screens = useScreens('LISTING_DETAILS_STACK', {
    LISTING_DETAILS_SCREEN: {
      initialParams: params,
      screen: params.isDeveloperProject ? 'DEVELOPER_PROJECT_SCREEN' : 'LISTING_DETAILS_SCREEN',
      options: props => transitionOf(props.route),
    },
  })
  return (
    <Stack.Navigator
      initialRouteName={getInitialRouteName()}
      screenOptions={{headerShown: false, cardStyle: {flex: 1, backgroundColor: 'white'}}}
    >
      {screens}
    </Stack.Navigator>
  )
}
