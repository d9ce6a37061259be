/*
 * Shows stations grouped by line in an expandable list with checkboxes, and passes each press on
 * to the view model. The view model owns the selection and the search text, so nothing is stored
 * here; as an observer the list redraws when what it reads from there changes. A press on a
 * station or on the checkbox of a line is first reported to analytics and then applied. While
 * there is a search text, the matches go in as searchData beside the sections.
 */
import {observer} from 'mobx-react-lite'
import {useCallback} from 'react'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {MultiselectExpandableList} from '@zv/kit/controls/multiselect/MultiselectExpandableList'
import type {SearchByMRTViewModel} from './SearchByMRTViewModel'

interface StationsListProps {
  viewModel: SearchByMRTViewModel
  /** The line that it opens at. */
  focusedLineId?: string
}

/** The stations line by line, or those that are searched for. */
export const StationsList = observer(function StationsList({viewModel, focusedLineId}: StationsListProps) {
  const {t} = useLocale()
  const {trackClickMrtStation} = useAnalytics()
  const {searchResultScreen, mrtSearchScreen} = useAutomationTest()
  // Always the same, so that a press draws one row and not all.
  const toggle = useCallback(
    (station: {code: string}) => {
      // Read before the toggle below, since afterwards isSelected would give the opposite and the
      // report would name the wrong action.
      const action = viewModel.isSelected(station) ? 'DeselectMRTList' : 'SelectMRTList'
      trackClickMrtStation({action, mrtStation: station.code})
      viewModel.toggleSelection(station)
    },
    [viewModel, trackClickMrtStation],
  )
  return (
    <MultiselectExpandableList
      data={viewModel.sectionsData}
      searchData={viewModel.searchText ? viewModel.displayedData : undefined}
      selectedCodes={viewModel.selectedCodes}
      getIsItemSelected={station => viewModel.isSelected(station)}
      onItemPress={toggle}
      labelOfAll={({description}) => t('search_by_mrt_list_all_item_description', {description})}
      onSectionHeaderCheckboxPress={({code, data}, checked) => {
        // Here checked is the state before the press: true means that the press takes the line
        // off, while false and 'indeterminate' both choose the rest of it.
        trackClickMrtStation({action: checked === true ? 'DeselectMRTLine' : 'SelectMRTLine', mrtLine: code})
        viewModel.toggleLine(data, checked)
      }}
      initialSectionId={focusedLineId}
      id={{
        suggestionId: searchResultScreen.suggestionText,
        sectionCTAId: mrtSearchScreen.sectionCTA,
        sectionCheckboxId: mrtSearchScreen.sectionCheckbox,
      }}
    />
  )
})
