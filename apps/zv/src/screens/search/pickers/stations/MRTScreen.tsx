import {usePreventRemove} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useEffect, useMemo, useState} from 'react'
import {Keyboard, ScrollView, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {buildConfig} from '@/platform/build-config'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {ChosenChips} from '@zv/kit/controls/multiselect/ChosenChips'
import {SearchListLayout} from '@zv/kit/layouts/search-list/SearchListLayout'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {pickerMembers} from '../pickerMembers'
import {pickerTexts} from '../texts/pickerTexts'
import {useApplyPlace} from '../useApplyPlace'
import {getSVGHtml} from './getSVGHtml'
import {loadNetwork, type Network} from './loadNetwork'
import {MRTMap} from './MRTMap'
import {StationsList} from './StationsList'
import {StationsListItem} from './StationsListItem'
import {withoutCode} from './withoutCode'

let network: Network

export async function loadMRTScreen() {
  ;[network] = await Promise.all([loadNetwork(buildConfig.COUNTRY), pickerTexts.load()])
  return MRTScreen
}

/** Stations to search around, chosen on a plan of the lines or in a list that opens over it. */
const MRTScreen = observer(function MRTScreen({route: {params}}: ScreenProps<'SEARCH_BY_MRT'>) {
  const styles = useStyles()
  const {t, currentLocale} = useLocale()
  const {searchResultScreen, mrtSearchScreen} = useAutomationTest()
  const {searchByMRTViewModel: viewModel} = useStore(pickerMembers)
  const {searchCriteria} = params
  const applyPlace = useApplyPlace()
  const [openLine, setOpenLine] = useState<string>()
  const isListOpen = openLine !== undefined
  useEffect(() => viewModel.open(searchCriteria), [viewModel, searchCriteria])

  function closeList() {
    Keyboard.dismiss()
    viewModel.changeText('')
    setOpenLine(undefined)
  }
  // Back leads from the list to the plan first.
  usePreventRemove(isListOpen, closeList)

  const html = useMemo(
    () => getSVGHtml(buildConfig.COUNTRY, network, currentLocale, {zoomIn: t('map_zoom_in'), zoomOut: t('map_zoom_out')}),
    [t, currentLocale],
  )

  const {chosen, searchText, selectedCodes} = viewModel
  const names = chosen.map(({description}) => description).join(', ')
  const apply = () => applyPlace(selectedCodes.length ? AutoSuggestionItem.fromMRT(selectedCodes, names || undefined) : undefined)
  return (
    <View style={styles.page}>
      <MRTMap html={html} viewModel={viewModel} isShown={!isListOpen} />
      <SearchListLayout
        id={{searchFieldId: searchResultScreen.searchLocationBox, noResultTextId: searchResultScreen.noResultSuggestion}}
        isFolded={!isListOpen}
        searchText={searchText}
        placeholder={t('search_by_mrt_placeholder')}
        onFocus={() => isListOpen || setOpenLine('')}
        onChangeText={text => viewModel.changeText(text)}
        isNoResults={searchText !== '' && viewModel.displayedData.length === 0}
        aboveButtons={<ChosenChips options={chosen} nameOf={withoutCode} onRemove={({code}) => viewModel.deselectCode(code)} />}
        leftButtonText={t('clear')}
        isLeftButtonDisabled={selectedCodes.length === 0}
        onLeftButtonPress={() => viewModel.clear()}
        rightButtonText={isListOpen ? t('done') : t('apply_location')}
        onRightButtonPress={isListOpen ? closeList : apply}
      >
        {isListOpen ? (
          <StationsList viewModel={viewModel} focusedLineId={openLine} />
        ) : (
          <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.line} contentContainerStyle={styles.chips}>
            {viewModel.lines.map((line, index) => (
              <StationsListItem key={line.id} item={line} id={`${mrtSearchScreen.line}-${index}`} onPress={() => setOpenLine(line.id)} />
            ))}
          </ScrollView>
        )}
      </SearchListLayout>
    </View>
  )
})

const useStyles = themedStyles(({color}) => ({
  page: {flex: 1, backgroundColor: color('fill/neutral/primary')},
  line: {flexGrow: 0},
  chips: {gap: 8, paddingHorizontal: 16, paddingBottom: 8},
}))
