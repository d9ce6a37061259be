/*
 * Shows the affordability calculator in ToolPage, which translates the title key and handles the
 * page's messages.
 */
import {useStore} from '@zv/base/hooks/useStore'
import {pageMembers} from './pageMembers'
import {ToolPage} from './ToolPage'

export const AffordabilityCalculatorScreen = () => (
  <ToolPage model={useStore(pageMembers).affordabilityCalculatorViewModel} title="affordability_calculator" />
)
