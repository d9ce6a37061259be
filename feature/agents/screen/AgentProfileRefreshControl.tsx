/*
 * Ties the pull gesture to the profile's atoms; what a pull does depends on whether a profile is
 * there already.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import type {RefreshControlProps} from 'react-native'
import {Loading} from '@/core/network/Result'
import {useVandra} from '@/design-system/theme/useVandra'
import {RefreshControl} from '@/platform/refresh-control'
import {agentProfileAtom, loadActionAtom, RefreshAgentProfileAction, refreshActionAtom, refreshResultAtom} from '../state/profileResults'

/** Fetches the profile again when the page is pulled down. */
export function AgentProfileRefreshControl(props: Partial<RefreshControlProps>) {
  const {color} = useVandra()
  const load = useSetAtom(loadActionAtom)
  const refresh = useSetAtom(refreshActionAtom)
  // With no profile there is nothing to renew, so a pull starts the ordinary load, as Retry does.
  // The indicator follows only the refresh, not that load.
  const isComplete = useAtomValue(agentProfileAtom) !== undefined
  return (
    <RefreshControl
      tintColor={color('text/inactive/primary')}
      {...props}
      refreshing={useAtomValue(refreshResultAtom) === Loading}
      onRefresh={() => (isComplete ? refresh(RefreshAgentProfileAction.Refresh) : load())}
    />
  )
}
