/*
 * Draws the foot of the filter page: chips for the filters that are on, above the button that
 * starts the search. Both parts read one view model and hold nothing themselves. Taking off a chip
 * resets its filter there, and the observers redraw from the changed values. The button is
 * disabled while the view model reports errors.
 */
import {observer} from 'mobx-react-lite'
import {StyleSheet} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {useMeasuredFooter} from '@/core/navigation/useMeasuredFooter'
import {formatThousands} from '@/core/text/numbers'
import {Button} from '@/design-system/button/Button'
import {Surface} from '@/design-system/surface/Surface'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ChosenChips} from '@zv/kit/controls/multiselect/ChosenChips'
import {activeFilters} from './activeFilters'
import type {FilterViewModel} from './FilterViewModel'

interface FilterFooterProps {
  viewModel: FilterViewModel
  startSearch: () => void
}

/** What is on, each to be taken off with a press, and how many homes that leaves. */
export const FilterFooter = observer(function FilterFooter({viewModel, startSearch}: FilterFooterProps) {
  const {t, currentLocale} = useLocale()
  const {color, spacing} = useVandra()
  const {bottom} = useSafeAreaInsets()
  const {searchFilterScreen: ids} = useAutomationTest()
  const {hasErrors} = viewModel
  const measure = useMeasuredFooter()
  // Undefined stands for "no number to show", either because the filters have errors or because
  // the view model has no count, and the button then reads "show results". The check below is
  // against undefined, so a count of 0 is still shown as a number. An old count never shows beside
  // an error.
  const count = hasErrors ? undefined : viewModel.listingsCount
  return (
    <Surface
      backgroundColor="fill/neutral/secondary"
      onLayout={measure}
      style={[styles.footer, {borderTopColor: color('border/active/secondary'), paddingBottom: bottom + spacing('x4')}]}
    >
      <ActiveFilters viewModel={viewModel} />
      <Button
        disabled={hasErrors}
        style={{minHeight: spacing('x12'), marginHorizontal: spacing('x4'), marginTop: spacing('x2')}}
        onPress={startSearch}
        {...injectViewId(ids.moreFilterApplyButton)}
      >
        <Button.Text aria-live="polite" {...injectViewId(ids.moreFilterApplyButtonText)}>
          {count === undefined ? t('show_results') : t('show_properties', {count, number: formatThousands(count, currentLocale)})}
        </Button.Text>
      </Button>
    </Surface>
  )
})

const ActiveFilters = observer(function ActiveFilters({viewModel}: Pick<FilterFooterProps, 'viewModel'>) {
  const {t} = useLocale()
  // Resets every id of the row together, so a range such as the price loses its minimum and
  // maximum with one press.
  return <ChosenChips options={activeFilters(viewModel, t)} onRemove={({row}) => viewModel.resetValue(row.id)} />
})

const styles = StyleSheet.create({footer: {borderTopWidth: 1}})
