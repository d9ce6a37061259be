import {useAtomValue, useSetAtom} from 'jotai'
import {useEffect, useEffectEvent} from 'react'
import {ListingCardsToCome} from '@/core/listing-card/ListingCardsToCome'
import {readShortListing} from '@/core/listing/readShortListing'
import {ListingIntent} from '@/core/market-data/codes'
import {succeededOr} from '@/core/network/Result'
import {BriefFailure} from '@/core/result-views/BriefFailure'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {useVandra} from '@/design-system/theme/useVandra'
import {seenSectionsAtom} from '../state/seenSectionsAtom'
import {useProjectEvents} from '../state/useProjectEvents'
import {listingText} from '../texts/listingText'
import {ListingAttributePreview} from '../ui/ListingAttributePreview'
import {OtherHomes} from '../ui/OtherHomes'
import {similarListingsAttemptAtom, similarListingsResultAtom} from './similarListingsUiAtom'

const SECTION = 'Recommendations'

/** For who likes this home, but not enough. */
export function SimilarListings() {
  const {spacing} = useVandra()
  return (
    <ListingAttributePreview withPadding={false}>
      <ListingAttributePreview.Title style={{marginHorizontal: spacing('x4'), marginBottom: spacing('x3')}}>
        {listingText('listing_details_recommendations')}
      </ListingAttributePreview.Title>
      <ResultLoader
        atom={similarListingsResultAtom}
        LoadingComponent={ListingCardsToCome}
        FailureComponent={BriefFailure}
        onRetry={useSetAtom(similarListingsAttemptAtom)}
      >
        <Recommendations />
      </ResultLoader>
    </ListingAttributePreview>
  )
}

function Recommendations() {
  const listings = succeededOr(useAtomValue(similarListingsResultAtom), []).map(readShortListing)
  const isSeen = useAtomValue(seenSectionsAtom).has('similar')
  const project = useProjectEvents()
  const reportSeen = useEffectEvent(() => {
    const listingType = project?.page.listing.isRent ? ListingIntent.Rent : ListingIntent.Sale
    project?.events.trackProductImpression({currentPage: 'ListingDetail', param: {listingType}, listings})
  })
  useEffect(() => {
    if (isSeen) reportSeen()
  }, [isSeen])
  return <OtherHomes listings={listings} section={SECTION} originPage="SimilarListings" testID="similarProperty" />
}
