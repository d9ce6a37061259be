/*
 * Shows the home finance page in ToolPage, with the indicator that ToolPage leaves off by default.
 */
import {useStore} from '@zv/base/hooks/useStore'
import {pageMembers} from './pageMembers'
import {ToolPage} from './ToolPage'

/**
 * Merges the route into the app's list of routes; it takes no parameters.
 */
declare module '@zv/base/routes/routes' {
  interface RouteParams {
    HOME_FINANCE_SCREEN: {}
  }
}

export const HomeFinanceScreen = () => <ToolPage model={useStore(pageMembers).homeFinanceViewModel} title="home_finance" hasIndicator />
