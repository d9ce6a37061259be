import {observer} from 'mobx-react-lite'
import {useEffect} from 'react'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ChosenChips} from '@zv/kit/controls/multiselect/ChosenChips'
import {SearchListLayout} from '@zv/kit/layouts/search-list/SearchListLayout'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {pickerMembers} from '../pickerMembers'
import {pickerTexts} from '../texts/pickerTexts'
import {StationsList} from './StationsList'
import {withoutCode} from './withoutCode'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    SEARCH_BY_MRT_CHOOSE_STATION: {
      selectedCodes?: string[]
      /** The line to open. */
      focusedLineId?: string
      handlers?: {onAddToSearchPress?: (codes: string[]) => void}
    }
  }
}

export async function loadMRTChooseStationScreen() {
  await pickerTexts.load()
  return MRTChooseStationScreen
}

/** Stations from a list, for whoever opened it. */
const MRTChooseStationScreen = observer(function MRTChooseStationScreen({
  route: {params},
  navigation,
}: ScreenProps<'SEARCH_BY_MRT_CHOOSE_STATION'>) {
  const {t} = useLocale()
  const ids = useAutomationTest().searchResultScreen
  const {chooseMRTStationViewModel: viewModel} = useStore(pickerMembers)
  const {selectedCodes, focusedLineId, handlers} = params ?? {}
  useEffect(() => {
    viewModel.setSelectedCodes(selectedCodes ?? [])
    return () => viewModel.clear()
  }, [viewModel, selectedCodes])

  const {chosen, searchText} = viewModel
  return (
    <SearchListLayout
      id={{searchFieldId: ids.searchLocationBox, noResultTextId: ids.noResultSuggestion}}
      searchText={searchText}
      placeholder={t('search_by_mrt_placeholder')}
      onChangeText={text => viewModel.changeText(text)}
      isNoResults={searchText !== '' && viewModel.displayedData.length === 0}
      aboveButtons={<ChosenChips options={chosen} nameOf={withoutCode} onRemove={({code}) => viewModel.deselectCode(code)} />}
      leftButtonText={t('clear')}
      isLeftButtonDisabled={viewModel.selectedCodes.length === 0}
      onLeftButtonPress={() => viewModel.clear()}
      rightButtonText={t('add_to_search')}
      onRightButtonPress={() => {
        handlers?.onAddToSearchPress?.(viewModel.selectedCodes)
        navigation.goBack()
      }}
    >
      <StationsList viewModel={viewModel} focusedLineId={focusedLineId} />
    </SearchListLayout>
  )
})
