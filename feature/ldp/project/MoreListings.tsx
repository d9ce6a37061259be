/*
 * Draws a heading, and below it the project's other homes, from the result held in
 * projectListingsResultAtom. The component reads that result itself to build the cards, while
 * ResultLoader follows the same atom to choose between placeholder, failure and list. A retry
 * writes projectListingsAttemptAtom, which makes the result atom ask again.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import {View} from 'react-native'
import {ListingCardsToCome} from '@/core/listing-card/ListingCardsToCome'
import {readShortListing} from '@/core/listing/readShortListing'
import {succeededOr} from '@/core/network/Result'
import {BriefFailure} from '@/core/result-views/BriefFailure'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingFactsAtom} from '../state/listingUi'
import {listingText} from '../texts/listingText'
import {OtherHomes} from '../ui/OtherHomes'
import {projectListingsAttemptAtom, projectListingsResultAtom} from './projectResults'

/** What else is on offer in the project. */
export function MoreListings() {
  const {spacing} = useVandra()
  const {isHdb, isNewLaunch} = useAtomValue(listingFactsAtom)
  const result = useAtomValue(projectListingsResultAtom)
  const retry = useSetAtom(projectListingsAttemptAtom)
  const items = succeededOr(result, [])
  // The fallback makes the list empty while loading and after a failure too, so the status is
  // tested as well. By length alone, the heading, the placeholders and the retry would be gone
  // until homes arrived.
  if (result.status === 'success' && items.length === 0) return null
  // Homes of a new project are new, whatever their own adverts say.
  const listings = items.map(item => ({...readShortListing(item), isNewLaunch}))
  return (
    <View style={{gap: spacing('x2')}}>
      <Text typography="label/l" role="heading" aria-level={3} style={{marginHorizontal: spacing('x4')}}>
        {listingText(isHdb ? 'listing_details_more_listings_hdb' : 'listing_details_more_listings_project')}
      </Text>
      <ResultLoader atom={projectListingsResultAtom} LoadingComponent={ListingCardsToCome} FailureComponent={BriefFailure} onRetry={retry}>
        <OtherHomes listings={listings} section="Project Overview" originPage="MoreListings" testID="moreListings" />
      </ResultLoader>
    </View>
  )
}
