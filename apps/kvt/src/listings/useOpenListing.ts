import {StackActions, useNavigation} from '@react-navigation/native'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import type {Listing} from './Listing'
import {isNew} from './listingFacts'
import {listingParameters} from './listingParameters'
import {sendEventsToSegment} from './sendEventsToSegment'

/** Opens the page of a home, or of a developer's project. `source` says which list it stood in. */
export function useOpenListing(source: Source) {
  const navigation = useNavigation()
  return (listing: Listing) => {
    const {id} = listing
    if (isNew(listing)) navigation.dispatch(StackActions.push('ProjectProfile', {id, listing}))
    else {
      const told = {category: 'listingInteractions', action: 'listClick', label: source, source, content: 'Listing'} as const
      logEvent('select_content', told, listingParameters(listing))
      navigation.dispatch(StackActions.push('UnifiedLdp', {listing}))
    }
    sendEventsToSegment('ListingClick', listing)
  }
}
