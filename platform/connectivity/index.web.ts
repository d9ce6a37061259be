import type {ConnectionState, Connectivity} from './types'

export type {ConnectionState, Connectivity} from './types'

interface NetworkInformation {
  type?: string
  effectiveType?: string
}

function currentState(): ConnectionState {
  // Outside a page, as in tests on Node, there is no such flag and the network is simply there.
  const online = navigator.onLine !== false
  const {type, effectiveType} = (navigator as {connection?: NetworkInformation}).connection ?? {}
  const cellular = type === 'cellular'
  return {
    isConnected: online,
    isInternetReachable: online,
    type: !online ? 'none' : cellular || type === 'wifi' || type === 'ethernet' ? type : 'unknown',
    cellularGeneration: cellular ? effectiveType : undefined,
  }
}

export const connectivity: Connectivity = {
  fetch: async () => currentState(),
  subscribe(listener) {
    const tell = () => listener(currentState())
    window.addEventListener('online', tell)
    window.addEventListener('offline', tell)
    return () => {
      window.removeEventListener('online', tell)
      window.removeEventListener('offline', tell)
    }
  },
}
