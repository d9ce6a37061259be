import {useAtomValue} from 'jotai'
import {FlatList, View} from 'react-native'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingUiAtom} from '../state/listingUi'
import {listingScreenParamsAtom} from '../state/params'
import {useCommonTracker} from '../state/useCommonTracker'
import {usePush} from '../ui/usePush'
import {ListingCard} from './ListingCard'

const MOST = 8

interface ListingCardRowProps {
  listings: readonly ListingFacts[]
  /** Where the row stands, in events. */
  section: string
  /** What the page of a card's home tells of where it was opened. */
  originPage: string
}

/** Other homes, each of which opens its own page over this one. */
export function ListingCardRow({listings, section, originPage}: ListingCardRowProps) {
  const {buildProfile} = useAtomValue(listingUiAtom)
  const {isHeroVideoProjectListing, faInfoCode, isPromoted, promotedType, originPageNumber, rankInOriginPage} =
    useAtomValue(listingScreenParamsAtom)
  const {spacing} = useVandra()
  const tracker = useCommonTracker()
  const track = useScreenEventTracker()
  const push = usePush(SHARED_ROUTES.LISTING_DETAILS_STACK)

  const open = (listing: ListingFacts) => {
    track('ListingClick', {...tracker, action: 'ListingClick', eventData: {section}})
    push?.({
      listing: {...listing, isHeroVideoProjectListing, faInfo: {code: faInfoCode}, isPromoted, promotedType},
      originPageNumber,
      rankInOriginPage,
      analyticsInfo: {originPage},
    })
  }
  return (
    <FlatList
      horizontal
      role="list"
      data={listings.slice(0, MOST)}
      keyExtractor={({id}) => String(id)}
      initialNumToRender={3}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{paddingHorizontal: spacing('x4'), paddingVertical: spacing('x1'), gap: spacing('x3')}}
      onScrollBeginDrag={() =>
        track('View_Listing_Card_v2', {
          ...tracker,
          action: 'View_Listing_Card',
          eventData: {section, limit: MOST, resultCount: listings.length},
        })
      }
      renderItem={({item}) => (
        <View role="listitem">
          <ListingCard listing={item} buildProfile={buildProfile} onPress={open} />
        </View>
      )}
    />
  )
}
