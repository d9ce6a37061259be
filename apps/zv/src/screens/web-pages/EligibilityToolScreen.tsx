/*
 * Shows the eligibility tool in ToolPage, under the text for the key mortgages.
 */
import {useStore} from '@zv/base/hooks/useStore'
import {pageMembers} from './pageMembers'
import {ToolPage} from './ToolPage'

export const EligibilityToolScreen = () => <ToolPage model={useStore(pageMembers).eligibilityToolViewModel} title="mortgages" />
