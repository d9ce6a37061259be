/*
 * Shows a searchable list of places with check marks, chips for the chosen ones, and buttons to
 * clear or apply them. The view model owns the items, the typed text and the ticks; this component
 * opens it for a search, draws what it holds and sends presses back. Only Apply reaches the
 * search, through placeOf and applyPlace; until then ticks change nothing but the view model.
 */
import {observer} from 'mobx-react-lite'
import {useCallback, useEffect} from 'react'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Loaded} from '@/core/loading/Loaded'
import type {ReferenceDataItem} from '@/core/reference-data/types'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {SuggestionFields} from '@zv/criteria/AutoSuggestionItem'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {Preloader} from '@zv/kit/basics/preloader/Preloader'
import {ChosenChips} from '@zv/kit/controls/multiselect/ChosenChips'
import {MultiselectList} from '@zv/kit/controls/multiselect/MultiselectList'
import {SearchListLayout} from '@zv/kit/layouts/search-list/SearchListLayout'
import type {MultiselectViewModel} from './MultiselectViewModel'
import {useApplyPlace} from './useApplyPlace'

interface PlacesPickerProps {
  viewModel: MultiselectViewModel
  searchCriteria?: SearchCriteria
  placeholder: string
  nameOf?: (item: ReferenceDataItem) => string
  /** The chosen ones as the place of a search. */
  placeOf: (items: ReferenceDataItem[]) => SuggestionFields
}

/** Several places of one kind, ticked in a list. */
export const PlacesPicker = observer(function PlacesPicker({viewModel, searchCriteria, placeholder, nameOf, placeOf}: PlacesPickerProps) {
  const {t} = useLocale()
  const ids = useAutomationTest().searchResultScreen
  const applyPlace = useApplyPlace()
  // Opening empties the typed text and starts the load, but sets the ticks from the search only on
  // a new visit, so coming back keeps a choice that wasn't applied.
  useEffect(() => viewModel.open(searchCriteria), [viewModel, searchCriteria])
  // Always the same, so that a press draws one row and not all.
  const toggle = useCallback(({code}: {code: string}) => viewModel.toggleSelection(code), [viewModel])

  // Read here, in the observer's own drawing, because Loaded calls the function below, and what is
  // read there needn't be tracked for this component.
  const {items, displayedData, selectedCodes, selectedItems, searchText, isPartiallySelected} = viewModel
  // An empty list counts as not ready: it shows the failure with its retry, not the text for a
  // search without matches, and Apply stays disabled.
  const isReady = items.result.status === 'success' && items.result.data.length > 0
  const sorry = <LoadFailure failure="failed" onRetry={() => void items.again()} />
  // Clear goes by selectedCodes, Apply by selectedItems, which leaves out the row for all and
  // codes that the list doesn't know. With the row for all and D09 ticked, placeOf gets D09 alone.
  // With nothing ticked, applyPlace gets undefined, so clearing takes effect only once Apply is
  // pressed.
  return (
    <SearchListLayout
      id={{searchFieldId: ids.searchLocationBox, noResultTextId: ids.noResultSuggestion}}
      searchText={searchText}
      placeholder={placeholder}
      onChangeText={text => viewModel.changeText(text)}
      isNoResults={isReady && displayedData.length === 0}
      aboveButtons={<ChosenChips options={viewModel.chosen} nameOf={nameOf} onRemove={toggle} />}
      leftButtonText={t('clear')}
      isLeftButtonDisabled={selectedCodes.length === 0}
      onLeftButtonPress={() => viewModel.clearSelectedCodes()}
      rightButtonText={t('apply_location')}
      // Until the places are there, nobody knows what the ticks mean.
      isRightButtonDisabled={!isReady}
      onRightButtonPress={() => applyPlace(selectedItems.length ? placeOf(selectedItems) : undefined)}
    >
      <Loaded load={items} loading={<Preloader />} failed={LoadFailure} empty={sorry}>
        {() => (
          <MultiselectList
            data={displayedData}
            selectedCodes={selectedCodes}
            isPartiallySelected={isPartiallySelected}
            getItemDisplayName={nameOf}
            onItemPress={toggle}
            id={ids.suggestionText}
          />
        )}
      </Loaded>
    </SearchListLayout>
  )
})
