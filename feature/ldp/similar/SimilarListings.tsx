import {useAtomValue, useSetAtom} from 'jotai'
import {useEffect, useEffectEvent} from 'react'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {ListingCardsToCome} from '@/core/listing-card/ListingCardsToCome'
import {readShortListing} from '@/core/listing/readShortListing'
import {succeededOr} from '@/core/network/Result'
import {BriefFailure} from '@/core/result-views/BriefFailure'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {useVandra} from '@/design-system/theme/useVandra'
import {seenSectionsAtom} from '../state/seenSectionsAtom'
import {useCommonTracker} from '../state/useCommonTracker'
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
  const tracker = useCommonTracker()
  const track = useScreenEventTracker()
  const reportSeen = useEffectEvent(() => {
    const products = listings.map(({id}, index) => ({product_id: String(id), position: index + 1}))
    track('Product List Viewed', {
      ...tracker,
      action: 'ProductImpression',
      eventData: {section: SECTION, resultCount: products.length, products},
    })
  })
  useEffect(() => {
    if (isSeen) reportSeen()
  }, [isSeen])
  return <OtherHomes listings={listings} section={SECTION} originPage="SimilarListings" testID="similarProperty" />
}
