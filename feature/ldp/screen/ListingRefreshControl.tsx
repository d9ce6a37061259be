/*
 * Pulling down refreshes a complete listing; one known only from a card or a link is loaded as at
 * first. The spinner follows the refresh result alone, so a plain load doesn't turn it.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import type {RefreshControlProps} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Loading} from '@/core/network/Result'
import {useVandra} from '@/design-system/theme/useVandra'
import {RefreshControl} from '@/platform/refresh-control'
import {loadActionAtom, RefreshListingAction, refreshActionAtom, refreshResultAtom} from '../state/listingResults'
import {isCompleteAtom} from '../state/listingUi'

/** Fetches the listing again when the page is pulled down. */
export function ListingRefreshControl(props: Partial<RefreshControlProps>) {
  const {color} = useVandra()
  const load = useSetAtom(loadActionAtom)
  const refresh = useSetAtom(refreshActionAtom)
  const isComplete = useAtomValue(isCompleteAtom)
  const result = useAtomValue(refreshResultAtom)
  const {top} = useSafeAreaInsets()
  // On Android `ScrollView` clones its refresh control and passes it a style and children, so the
  // props have to be handed on. `refreshing` and `onRefresh` come last and can't be overridden.
  return (
    <RefreshControl
      tintColor={color('text/inactive/primary')}
      progressViewOffset={top}
      {...props}
      refreshing={result === Loading}
      onRefresh={() => (isComplete ? refresh(RefreshListingAction.Refresh) : load())}
    />
  )
}
