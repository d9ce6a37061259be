import type {NavigationContainerRef} from '@react-navigation/native'
import type {BrowserHistory} from './browserHistory.types'
import type {Site} from './pages'

/** Only a browser has an address and a history of its own. */
export const browserHistory = (_navigation: NavigationContainerRef<any>, _site: Site): BrowserHistory => ({follow: () => () => {}})
