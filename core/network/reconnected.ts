import {Observable} from 'rxjs'
import {connectivity} from '@/platform/connectivity'

/** Emits whenever the connection is back. */
export const reconnected = new Observable<void>(subscriber => connectivity.subscribe(({isConnected}) => isConnected && subscriber.next()))
