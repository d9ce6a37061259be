/*
 * Draws the two tabs that switch between list and map. The view model holds the choice: a press
 * writes it there, and observer brings the new selection back to the tabs.
 */
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId} from '@/core/automation/injectViewId'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {NewLaunchVariant} from '@zv/criteria/NewLaunchVariant'
import {FilterTab} from '@zv/kit/controls/tabs/FilterTab'
import {Icon} from '@zv/kit/icons/font/Icon'
import type {NewHomesViewModel} from '../search/results/NewHomesViewModel'

/**
 * The order here is the order on the screen. "as const" keeps the text keys as literal types,
 * which a translate function with typed keys needs.
 */
const viewTabs = [
  {code: NewLaunchVariant.Default, text: 'list_view', icon: Icon.BulletList},
  {code: NewLaunchVariant.MapView, text: 'map_view', icon: Icon.Map},
] as const

/** The same projects as a list or on a map. */
export const ViewTabs = observer(function ViewTabs({viewModel}: {viewModel: NewHomesViewModel}) {
  const {t} = useLocale()
  const {headingViewOptions} = useAutomationTest().newHomesScreen
  const {trackClickToggleView} = useAnalytics()
  return (
    <View style={styles.tabs} {...injectGroupId(headingViewOptions)}>
      <FilterTab
        id="new-homes"
        variant="small"
        options={viewTabs.map(tab => ({...tab, text: t(tab.text)}))}
        selectedCode={viewModel.viewOption}
        onPress={code => {
          // The cast holds because the codes on offer come from viewTabs, and both are values of
          // NewLaunchVariant.
          trackClickToggleView({label: code as NewLaunchVariant})
          viewModel.setViewOption(code as NewLaunchVariant)
        }}
      />
    </View>
  )
})

const styles = StyleSheet.create({tabs: {marginHorizontal: 16, marginVertical: 12}})
