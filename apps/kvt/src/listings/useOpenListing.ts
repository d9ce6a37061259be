import {StackActions, useNavigation} from '@react-navigation/native'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {usePush} from '@kvt/navigation/usePush'
import type {Listing} from './Listing'
import {isNew} from './listingFacts'
import {agentParameters, listingParameters} from './listingParameters'
import {sendEventsToSegment} from './sendEventsToSegment'

export type Player = 'video' | 'virtual_tour'

/** Shows the page of a home, or of a developer's project, and over it a film or a tour. */
export function useShowListing() {
  const navigation = useNavigation()
  const openProject = usePush('ProjectProfile')
  const openPage = usePush('UnifiedLdp')

  async function play(listing: Listing, player: Player) {
    const {groupsOf, mediasOf} = await import('./page/mediaGroups')
    const group = groupsOf(mediasOf(listing)).find(({mediaType}) => mediaType === player)
    if (!group) return
    const gallery = {listing, initialItemIndex: group.index, eventSource: 'npdpGallery'}
    // By now the page is on top, and no press leads here.
    navigation.dispatch(StackActions.push('PropertyGallery', gallery))
  }

  return (listing: Listing, player?: Player) => {
    // The second press of a double tap would begin a second film.
    if (!navigation.isFocused()) return
    if (isNew(listing)) openProject({id: listing.id, listing})
    else openPage({listing})
    if (player) void play(listing, player)
  }
}

/** Opens a home that somebody has pressed in a list, which `source` names. `around` is what else events tell of the list. */
export function useOpenListing(source: Source, around?: object) {
  const navigation = useNavigation()
  const show = useShowListing()
  return (listing: Listing) => {
    // The second press of a double tap is none of its own.
    if (!navigation.isFocused()) return
    const isResult = source === 'srp'
    // Among results, presses on projects are counted by their pages.
    if (!isResult || !isNew(listing)) {
      const developer = source === 'developerProfilePage' ? listing.organisations?.[0] : undefined
      const told = {category: 'listingInteractions', action: 'listClick', source, content: developer ? 'Developer' : 'Listing'} as const
      logEvent('select_content', told, listingParameters(listing), developer ? agentParameters({...developer, type: 'developer'}) : around)
    }
    if (isResult) sendEventsToSegment('ListingClick', listing)
    show(listing)
  }
}
