import {StackActions, useNavigation} from '@react-navigation/native'
import type {Listing} from './Listing'
import {isNew} from './listingFacts'

/** Opens the page of a home, or of a developer's project. */
export function useOpenListing() {
  const navigation = useNavigation()
  return (listing: Listing) => {
    const {id} = listing
    navigation.dispatch(isNew(listing) ? StackActions.push('ProjectProfile', {id}) : StackActions.push('UnifiedLdp', {listing}))
  }
}
