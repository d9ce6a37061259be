export interface ConnectionState {
  /** Null while the device does not know yet, as is reachability. */
  isConnected: boolean | null
  isInternetReachable: boolean | null
  type: 'wifi' | 'cellular' | 'ethernet' | 'none' | 'unknown' | 'other'
  /** "2g" to "5g" on a cellular connection, where the device tells. */
  cellularGeneration?: string
}

export interface Connectivity {
  /** The state at this moment. Never fails: a device that can't tell answers with nulls. */
  fetch(): Promise<ConnectionState>
  /** Calls the listener with every later change until the returned function is called. */
  subscribe(listener: (state: ConnectionState) => void): () => void
}
