import {useSetAtom} from 'jotai'
import {HydrateAtoms} from '@/core/container/HydrateAtoms'
import {registerNamespace} from '@/core/i18n/modular/t'
import {HTTPError} from '@/core/network/errors'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {ResultNavHeader} from '@/core/result-views/ResultNavHeader'
import {ScreenErrorBoundary} from '@/core/result-views/ScreenErrorBoundary'
import {SheetHost} from '@/core/sheets/SheetHost'
import {LdpTranslation} from '../ListingDetailModule'
import {shownListingAtom} from '../state/listingUi'
import {atomValuesOf, type ListingScreenRouteParams} from '../state/params'
import {loadActionAtom} from '../state/results'
import {listingText} from '../texts/listingText'
import {Listing} from './Listing'

/** For apps that fetch the page's code late: its texts come with it. */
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
  const load = useSetAtom(loadActionAtom)
  return (
    <ResultLoader atom={shownListingAtom} HeaderComponent={ResultNavHeader} onRetry={load} extraErrorReason={reasonOf}>
      <Listing />
    </ResultLoader>
  )
}

const reasonOf = (error: unknown) => (error instanceof HTTPError && error.response.status === 404 ? listingText('listing_gone') : undefined)
