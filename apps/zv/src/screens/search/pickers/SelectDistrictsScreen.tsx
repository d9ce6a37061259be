import {observer} from 'mobx-react-lite'
import {useEffect, useLayoutEffect, useState} from 'react'
import {FlatList, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Loaded} from '@/core/loading/Loaded'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useAlertDialog} from '@zv/base/hooks/useAlertDialog'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {AutoSuggestionItem, type CodedName} from '@zv/criteria/AutoSuggestionItem'
import {Preloader} from '@zv/kit/basics/preloader/Preloader'
import {SearchListLayout} from '@zv/kit/layouts/search-list/SearchListLayout'
import {NavigationBarRightButton} from '@zv/navigation/bars/NavigationBarRightButton'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {CheckList} from './CheckList'
import {pickerMembers} from './pickerMembers'
import {PlaceRow} from './PlaceRow'
import {stateOf, type SearchEntry} from './SelectDistrictsViewModel'
import {pickerTexts} from './texts/pickerTexts'
import {useApplyPlace} from './useApplyPlace'

export async function loadSelectDistrictsScreen() {
  await pickerTexts.load()
  return SelectDistrictsScreen
}

/** A whole state, one of its districts, or some areas of that. */
const SelectDistrictsScreen = observer(function SelectDistrictsScreen({route: {params}, navigation}: ScreenProps<'SELECT_DISTRICTS'>) {
  const styles = useStyles()
  const {t} = useLocale()
  const alert = useAlertDialog()
  const {bottom} = useSafeAreaInsets()
  const {searchLocationBox, noResultSuggestion, suggestionText} = useAutomationTest().searchResultScreen
  const {selectDistrictsViewModel: viewModel} = useStore(pickerMembers)
  const {searchCriteria} = params
  // Kept: who takes the place out of the search still sees its state until the screen has gone.
  const [state] = useState(() => (params.state ?? stateOf(searchCriteria?.autoSuggestionItem)?.state) as CodedName | undefined)
  const apply = useApplyPlace()

  useEffect(() => {
    if (state) viewModel.open(state.code, searchCriteria)
  }, [viewModel, state, searchCriteria])

  const {districts, district, searchData, searchText} = viewModel
  const hasDistrict = district !== undefined
  useLayoutEffect(() => {
    const reset = () => <NavigationBarRightButton title={t('select_districts_reset')} onPress={() => viewModel.toggleDistrictSelection()} />
    navigation.setOptions({headerRight: hasDistrict ? reset : undefined})
  }, [navigation, viewModel, t, hasDistrict])

  const applyPlace = (place: AutoSuggestionItem) => apply({...place, displayType: t('search_districts')})
  const applyEntry = (entry: SearchEntry) =>
    applyPlace(AutoSuggestionItem.fromState(state!, entry.subItem ?? entry, entry.subItem ? [entry] : []))

  const askToClear = () =>
    alert.show({
      message: t('select_districts_message_reset_message'),
      buttonList: [
        {title: t('search_location_cancel'), onPress: alert.dismiss},
        {
          title: t('dialog_select_districts_confirm_reset'),
          onPress() {
            alert.dismiss()
            apply()
          },
        },
      ],
    })

  const isReady = districts.result.status === 'success' && districts.result.data.length > 0
  return (
    <SearchListLayout
      id={{searchFieldId: searchLocationBox, noResultTextId: noResultSuggestion}}
      searchText={searchText}
      placeholder={t('search_districts_input_placeholder')}
      onChangeText={text => viewModel.changeText(text)}
      isNoResults={isReady && searchText !== '' && searchData.length === 0}
      withFooter={!searchText}
      leftButtonText={params.state ? undefined : t('clear_all')}
      onLeftButtonPress={askToClear}
      rightButtonText={t('apply_location')}
      isRightButtonDisabled={!isReady}
      onRightButtonPress={() => applyPlace(viewModel.placeIn(state!))}
    >
      <Loaded
        load={districts}
        loading={<Preloader />}
        failed={LoadFailure}
        empty={<LoadFailure failure="failed" onRetry={() => void districts.again()} />}
      >
        {() => (
          <>
            <CheckList viewModel={viewModel} />
            {searchText ? (
              <View style={styles.matches}>
                <FlatList
                  data={searchData}
                  extraData={searchText}
                  keyExtractor={({code}) => code}
                  keyboardShouldPersistTaps="handled"
                  initialNumToRender={20}
                  contentContainerStyle={{paddingBottom: bottom}}
                  renderItem={({item, index}) => (
                    <PlaceRow
                      name={item.description}
                      around={item.subItem && t('select_districts_subtitle', {location: item.subItem.description})}
                      searchText={searchText}
                      id={`${suggestionText}-${index}`}
                      onPress={() => applyEntry(item)}
                    />
                  )}
                />
              </View>
            ) : null}
          </>
        )}
      </Loaded>
    </SearchListLayout>
  )
})

// Over the list, which keeps its place meanwhile.
const useStyles = themedStyles(({color}) => ({matches: {...StyleSheet.absoluteFill, backgroundColor: color('surface')}}))
