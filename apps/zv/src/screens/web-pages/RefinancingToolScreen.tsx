/*
 * Shows the refinancing tool in ToolPage, which translates the title and handles messages.
 */
import {useStore} from '@zv/base/hooks/useStore'
import {pageMembers} from './pageMembers'
import {ToolPage} from './ToolPage'

export const RefinancingToolScreen = () => <ToolPage model={useStore(pageMembers).refinancingToolViewModel} title="refinancing_tool" />
