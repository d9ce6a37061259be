import type {searchResultScreen} from '@/core/automation/tables/search'
import type {ContactOrigin, ContactSheetRef} from '@zv/actions/contact/contactSheet'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {OpenedCard} from '../openListing'
import type {SearchResultsViewModel} from '../SearchResultsViewModel'

/** What every card of the result list takes. It is drawn anew for another record only. */
export interface ResultCardProps extends Omit<ContactOrigin, 'searchId'> {
  item: ListingRecord
  viewModel: SearchResultsViewModel
  onItemPress: (card: OpenedCard) => void
  /** Without it the card tells who offers the home, and no more. */
  onAgentPress?: (listing: ListingRecord) => void
  /** Without it there is no button to get in touch. */
  contactSheetRef?: ContactSheetRef
  /** A project tells what all its types of home cost. */
  hasPriceCarousel?: boolean
  /** Opens what "verified" means. */
  toggleVerifiedListingModal?: () => void
  id?: string
  containerId?: string
  listingTestIds?: Partial<typeof searchResultScreen>
}
