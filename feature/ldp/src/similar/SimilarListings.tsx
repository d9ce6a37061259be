import {useAtomValue, useSetAtom} from 'jotai'
import {readShortListing} from '@/core/listing/readShortListing'
import {succeededOr} from '@/core/network/Result'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {useVandra} from '@/design-system/theme/useVandra'
import {OtherHomes} from '../ui/OtherHomes'
import {ListingCardsToCome} from '@/core/listing-card/ListingCardsToCome'
import {listingText} from '../texts/listingText'
import {BriefFailure} from '@/core/result-views/BriefFailure'
import {ListingAttributePreview} from '../ui/ListingAttributePreview'
import {similarListingsAttemptAtom, similarListingsResultAtom} from './similarListingsUiAtom'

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
  return <OtherHomes listings={listings} section="Recommendations" originPage="SimilarListings" />
}
