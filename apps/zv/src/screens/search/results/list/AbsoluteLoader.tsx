import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId} from '@/core/automation/injectViewId'
import {ToCome} from '@/core/loading/ToCome'
import {CardSkeleton} from './CardSkeleton'

/** Stands in place of the results while the first of them are on their way. */
export function AbsoluteLoader({id}: {id?: string}) {
  const {searchResultScreen} = useAutomationTest()
  return (
    <ToCome {...injectGroupId(id ?? searchResultScreen.loader)}>
      <CardSkeleton />
      <CardSkeleton />
    </ToCome>
  )
}
