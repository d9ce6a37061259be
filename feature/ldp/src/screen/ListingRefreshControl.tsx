import {useAtomValue, useSetAtom} from 'jotai'
import type {RefreshControlProps} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Loading} from '@/core/network/Result'
import {RefreshControl} from '@/platform/refresh-control'
import {RefreshListingAction, refreshActionAtom, refreshResultAtom} from '../state/results'

/** Fetches the listing again when the page is pulled down. */
export function ListingRefreshControl(props: Partial<RefreshControlProps>) {
  const refresh = useSetAtom(refreshActionAtom)
  const result = useAtomValue(refreshResultAtom)
  const {top} = useSafeAreaInsets()
  return (
    <RefreshControl
      tintColor="#000000"
      progressViewOffset={top}
      {...props}
      refreshing={result === Loading}
      onRefresh={() => refresh(RefreshListingAction.Refresh)}
    />
  )
}
