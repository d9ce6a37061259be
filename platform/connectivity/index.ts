import NetInfo, {type NetInfoState} from '@react-native-community/netinfo'
import type {ConnectionState, Connectivity} from './types'

export type {ConnectionState, Connectivity} from './types'

const types = ['wifi', 'cellular', 'ethernet', 'none', 'unknown'] as const

function stateOf({type, isConnected, isInternetReachable, details}: NetInfoState): ConnectionState {
  return {
    isConnected,
    isInternetReachable: isInternetReachable ?? null,
    type: types.find(known => known === type) ?? 'other',
    cellularGeneration: (details && 'cellularGeneration' in details && details.cellularGeneration) || undefined,
  }
}

export const connectivity: Connectivity = {
  fetch: () => NetInfo.refresh().then(stateOf, () => ({isConnected: null, isInternetReachable: null, type: 'unknown'})),
  subscribe: listener => NetInfo.addEventListener(state => listener(stateOf(state))),
}
