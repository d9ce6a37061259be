import {HydrateAtoms} from '@/core/container/HydrateAtoms'
import {ResultNavHeader} from '@/core/result-views/ResultNavHeader'
import {ScreenErrorBoundary} from '@/core/result-views/ScreenErrorBoundary'
import {SheetHost} from '@/core/sheets/SheetHost'
import {shownListingAtom} from '../state/listingUi'
import {atomValuesOf, type ListingScreenRouteParams} from '../state/params'
import {ToastProvider} from '../toast/ToastProvider'
import {Listing} from './Listing'
import {ListingLoader} from './ListingLoader'

/** One listing. Every open page has atoms of its own, also two pages of the same listing. */
export function ListingScreen({route}: {route: {params?: ListingScreenRouteParams}}) {
  return (
    <ScreenErrorBoundary>
      <HydrateAtoms atomValues={atomValuesOf(route.params)}>
        <SheetHost>
          <ListingLoader atom={shownListingAtom} HeaderComponent={ResultNavHeader}>
            <Listing />
          </ListingLoader>
        </SheetHost>
        {/* On phones above the sheets, too: what was pressed before one opened may fail while it is. */}
        <ToastProvider />
      </HydrateAtoms>
    </ScreenErrorBoundary>
  )
}
