import {ROUTES} from '@zv/base/routes/routes'
import {TopLevelNavigationService} from '@zv/navigation/TopLevelNavigationService'

/** Bot protection turned the app away: the page about it stands alone on the first tab. */
export function openBotProtectionPage(rayId: string) {
  TopLevelNavigationService.showPages([{name: ROUTES.ROOT_TAB_NAVIGATOR}, {name: ROUTES.CLOURFLARE_ERROR_SCREEN, params: {rayId}}])
}
