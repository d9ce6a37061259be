import type {ComponentType} from 'react'
import type {RouteKey} from './routes'
import type {ScreenProps} from './ScreenProps'

type Screens = {[Key in RouteKey]?: () => Promise<ComponentType<ScreenProps<Key>>>}

/**
 * What each route shows. A new screen is one line here; its code is fetched on the first visit. Its parameters stand in RouteParams,
 * its header in the stack that holds it. Routes without a line show a page that names them.
 *
 *   FILTER: () => import('../search/filters/FilterScreen').then(file => file.FilterScreen),
 */
export const screens: Screens = {
  CLOURFLARE_ERROR_SCREEN: () => import('../bot-protection/CloudFlareErrorScreen').then(file => file.CloudFlareErrorScreen),
}
