import {HydrateAtoms} from '@/core/container/HydrateAtoms'
import {registerNamespace} from '@/core/i18n/modular/t'
import {ResultNavHeader} from '@/core/result-views/ResultNavHeader'
import {ScreenErrorBoundary} from '@/core/result-views/ScreenErrorBoundary'
import {SheetHost} from '@/core/sheets/SheetHost'
import {LdpTranslation} from '../ListingDetailModule'
import {shownListingAtom} from '../state/listingUi'
import {atomValuesOf, type ListingScreenRouteParams} from '../state/params'
import {useLoadWhenConnected} from '../state/useLoadWhenConnected'
import {Listing} from './Listing'
import {ListingLoader} from './ListingLoader'

/** Loads the page for apps that fetch its code late, with its texts. */
export async function loadListingScreen() {
  await registerNamespace(LdpTranslation.namespace, new LdpTranslation().resource())
  return ListingScreen
}

/** One listing. Every open page has atoms of its own, also two pages of the same listing. */
export function ListingScreen({route}: {route: {params?: ListingScreenRouteParams}}) {
  return (
    <ScreenErrorBoundary>
      <HydrateAtoms atomValues={atomValuesOf(route.params)}>
        <SheetHost>
          <LoadedListing />
        </SheetHost>
      </HydrateAtoms>
    </ScreenErrorBoundary>
  )
}

function LoadedListing() {
  useLoadWhenConnected()
  return (
    <ListingLoader atom={shownListingAtom} HeaderComponent={ResultNavHeader}>
      <Listing />
    </ListingLoader>
  )
}
