import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {CardSkeleton} from './CardSkeleton'

/** Stands in place of the results while the first of them are on their way. */
export function AbsoluteLoader() {
  const {searchResultScreen} = useAutomationTest()
  return (
    <View role="progressbar" {...injectViewId(searchResultScreen.loader)}>
      <CardSkeleton />
      <CardSkeleton />
    </View>
  )
}
