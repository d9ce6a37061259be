import NetInfo, {type NetInfoState, NetInfoStateType} from '@react-native-community/netinfo'
import type {ConnectionState, Connectivity} from './types'

export type {ConnectionState, Connectivity} from './types'

const types = ['wifi', 'cellular', 'ethernet', 'none', 'unknown'] as const

function stateOf(state: NetInfoState): ConnectionState {
  // Android says "not connected" until it has looked.
  const isKnown = state.type !== NetInfoStateType.unknown
  return {
    isConnected: isKnown ? state.isConnected : null,
    isInternetReachable: (isKnown ? state.isInternetReachable : null) ?? null,
    type: types.find(known => known === state.type) ?? 'other',
    cellularGeneration: state.type === NetInfoStateType.cellular ? (state.details.cellularGeneration ?? undefined) : undefined,
  }
}

/** The phone tells of every change by itself. It is asked only where no connection is known of: each question makes iPhones try the internet. */
async function currentState() {
  const told = await NetInfo.fetch()
  return told.isConnected ? told : NetInfo.refresh()
}

export const connectivity: Connectivity = {
  fetch: () => currentState().then(stateOf, () => ({isConnected: null, isInternetReachable: null, type: 'unknown'})),

  subscribe(listener) {
    let last: string | undefined
    return NetInfo.addEventListener(told => {
      const state = stateOf(told)
      const [before, now] = [last, JSON.stringify(state)]
      last = now
      // The package begins with what is already so, and repeats itself.
      if (before !== undefined && before !== now) listener(state)
    })
  },
}
