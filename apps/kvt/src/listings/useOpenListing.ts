import {StackActions, useNavigation} from '@react-navigation/native'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import type {Listing} from './Listing'
import {isNew} from './listingFacts'
import {listingParameters} from './listingParameters'
import {sendEventsToSegment} from './sendEventsToSegment'

export type Player = 'video' | 'virtual_tour'

/** Opens the page of a home, or of a developer's project, and over it a film or a tour. `source` says which list it stood in. */
export function useOpenListing(source: Source) {
  const navigation = useNavigation()

  async function play(listing: Listing, player: Player) {
    const {groupsOf, mediasOf} = await import('./page/media')
    const group = groupsOf(mediasOf(listing)).find(({mediaType}) => mediaType === player)
    if (!group) return
    const gallery = {listing, initialItemIndex: group.index, eventSource: 'npdpGallery'}
    navigation.dispatch(StackActions.push('PropertyGallery', gallery))
  }

  return (listing: Listing, player?: Player) => {
    const {id} = listing
    if (isNew(listing)) navigation.dispatch(StackActions.push('ProjectProfile', {id, listing}))
    else {
      const told = {category: 'listingInteractions', action: 'listClick', source, content: 'Listing'} as const
      logEvent('select_content', told, listingParameters(listing))
      navigation.dispatch(StackActions.push('UnifiedLdp', {listing}))
    }
    sendEventsToSegment('ListingClick', listing)
    if (player) void play(listing, player)
  }
}
