import NetInfo, {type NetInfoState, NetInfoStateType} from '@react-native-community/netinfo'
import type {ConnectionState, Connectivity} from './types'

export type {ConnectionState, Connectivity} from './types'

const types = ['wifi', 'cellular', 'ethernet', 'none', 'unknown'] as const

function stateOf(state: NetInfoState): ConnectionState {
  return {
    isConnected: state.isConnected,
    isInternetReachable: state.isInternetReachable ?? null,
    type: types.find(known => known === state.type) ?? 'other',
    cellularGeneration: state.type === NetInfoStateType.cellular ? (state.details.cellularGeneration ?? undefined) : undefined,
  }
}

export const connectivity: Connectivity = {
  fetch: () => NetInfo.refresh().then(stateOf, () => ({isConnected: null, isInternetReachable: null, type: 'unknown'})),
  subscribe: listener => NetInfo.addEventListener(state => listener(stateOf(state))),
}
