import {ROUTES} from '@zv/base/routes/routes'
import {TopLevelNavigationService} from '@zv/navigation/TopLevelNavigationService'

/** The way out for developers who have locked themselves out with the remote configuration. */
export function openDeveloperOptions() {
  TopLevelNavigationService.dispatch(TopLevelNavigationService.commonActions.navigate(ROUTES.DEVELOPER_OPTIONS))
}
