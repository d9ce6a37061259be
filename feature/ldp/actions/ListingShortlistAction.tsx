/*
 * Draws the heart button and turns a press into a saved or removed listing. The press goes through
 * the login gating first; the action it carries runs when the user may act, and hands the state
 * shown at the press to toggleShortlistActionAtom. Saving gives nothing back to the button: the
 * heart follows shortlistedAtom, and a refusal arrives separately through the repository's
 * refusals, which useRefusals turns into a toast.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import {useEffect} from 'react'
import {useListingActionGating} from '@/core/account/useListingActionGating'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {RoundButton} from '@/design-system/button/RoundButton'
import {Icon} from '@/design-system/icon/Icon'
import {HeartFill} from '@/design-system/icons/HeartFill'
import {HeartOutline} from '@/design-system/icons/HeartOutline'
import {ShortlistsRepository} from '@/feature/listing-actions'
import {listingUiAtom} from '../state/listingUi'
import {listingIdParamAtom, recommenderAtom} from '../state/params'
import {useCommonTracker} from '../state/useCommonTracker'
import {useLoginTracker} from '../state/useLoginTracker'
import {useProjectEvents} from '../state/useProjectEvents'
import {ShortlistTestId} from '../testIds'
import {listingText} from '../texts/listingText'
import {ToastService} from '../toast/ToastService'
import {shortlistedAtom, toggleShortlistActionAtom} from './shortlist'

/** The heart of the page. */
export function ListingShortlistAction() {
  const shortlisted = useAtomValue(shortlistedAtom)
  const {originPageNumber, rankInOriginPage} = useAtomValue(listingUiAtom)
  const recommender = useAtomValue(recommenderAtom)
  const toggleShortlist = useSetAtom(toggleShortlistActionAtom)
  const handleListingAction = useListingActionGating()
  const track = useScreenEventTracker()
  const tracker = useCommonTracker()
  const trackLogin = useLoginTracker()
  const project = useProjectEvents()
  useRefusals()
  // Stands below the hooks, since React needs them called in the same order on every render, also
  // when there is no button to show.
  if (!handleListingAction) return null

  function press() {
    const eventData = {loc: 'Top Bar', rankInOriginPage, originPageNumber, ...recommender}
    const [event, action] = shortlisted ? ['UnShortlist_v2', 'Un_Shortlist'] : ['Shortlist_v2', 'Shortlist']
    // Without project events the press itself is counted, login or not. A project is counted
    // inside the action instead.
    if (!project) track(event, {...tracker, action, subPageType: 'Listing Detail', eventData})
    // The check above doesn't narrow the type inside a hoisted function, hence the assertion.
    void handleListingAction!({
      productSource: 'Shortlist',
      action(method) {
        // Guests may turn back at the login.
        project?.events.trackShortlist({...project.page, ...recommender, isShortlistAction: !shortlisted, location: 'Header'})
        trackLogin('Shortlist', method)
        // This is the value from the render that was pressed. A guest sees an empty heart, so
        // false is passed even if the login reveals the listing as kept already.
        toggleShortlist(shortlisted)
      },
    })
  }
  return (
    <RoundButton
      small
      appearance="light"
      aria-label={listingText(shortlisted ? 'remove_from_shortlist' : 'add_to_shortlist')}
      testID={shortlisted ? ShortlistTestId.shortlistedIcon : ShortlistTestId.unShortlistIcon}
      onPress={press}
    >
      {shortlisted ? <Icon icon={HeartFill} color="icon/error/primary" /> : <HeartOutline />}
    </RoundButton>
  )
}

/** The heart has gone back by itself by then. */
function useRefusals() {
  const listingId = useAtomValue(listingIdParamAtom)
  const shortlists = useAtomValue(getRootContainerAtom).get(ShortlistsRepository)
  useEffect(() => {
    const following = shortlists.refusals.subscribe(refused => {
      // The stream names the listing that was refused, so refusals of other homes are passed over
      // here.
      if (refused === listingId) ToastService.show({text: listingText('shortlist_failed')})
    })
    return () => following.unsubscribe()
  }, [shortlists, listingId])
}
