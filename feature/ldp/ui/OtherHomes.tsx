import {useAtomValue} from 'jotai'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {ListingCardRow} from '@/core/listing-card/ListingCardRow'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {listingUiAtom} from '../state/listingUi'
import {listingScreenParamsAtom} from '../state/params'
import {useCommonTracker} from '../state/useCommonTracker'
import {useProjectEvents} from '../state/useProjectEvents'
import {listingText} from '../texts/listingText'

const MOST = 8

interface OtherHomesProps {
  listings: readonly ListingFacts[]
  /** Where the row stands, in events. */
  section: string
  /** What the page of a card's home tells of where it was opened. */
  originPage: string
  testID: string
}

/** Other homes, each of which opens its own page over this one. */
export function OtherHomes({listings, section, originPage, testID}: OtherHomesProps) {
  const {buildProfile} = useAtomValue(listingUiAtom)
  const {isHeroVideoProjectListing, faInfoCode, isPromoted, promotedType, originPageNumber, rankInOriginPage} =
    useAtomValue(listingScreenParamsAtom)
  const tracker = useCommonTracker()
  const track = useScreenEventTracker()
  const project = useProjectEvents()
  const push = usePush(SHARED_ROUTES.LISTING_DETAILS_STACK)

  const open = (listing: ListingFacts) => {
    if (!project) track('ListingClick', {...tracker, action: 'ListingClick', eventData: {section}})
    // Homes like this one are counted, as seen and as pressed, the project’s own aren’t.
    else if (section === 'Recommendations') project.events.trackProductClicked({...project.page, currentPage: 'ListingDetail', listing})
    push?.({
      // `isPromoted` and the like are those of the home it is opened from: events of its page name them, its leads don't.
      listing: {...listing, isHeroVideoProjectListing, faInfo: {code: faInfoCode}, isPromoted, promotedType},
      plainCard: listing,
      originPageNumber,
      rankInOriginPage,
      analyticsInfo: {originPage: project?.page.currentPage ?? originPage},
    })
  }
  return (
    <ListingCardRow
      listings={listings.slice(0, MOST)}
      buildProfile={buildProfile}
      t={listingText}
      testID={testID}
      onPress={open}
      onScrollBeginDrag={() =>
        track('View_Listing_Card_v2', {
          ...tracker,
          action: 'View_Listing_Card',
          eventData: {section, limit: MOST, resultCount: listings.length},
        })
      }
    />
  )
}
