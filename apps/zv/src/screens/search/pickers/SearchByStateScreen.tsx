import {observer} from 'mobx-react-lite'
import {useEffect} from 'react'
import {FlatList} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Loaded} from '@/core/loading/Loaded'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Preloader} from '@zv/kit/basics/preloader/Preloader'
import {SearchListLayout} from '@zv/kit/layouts/search-list/SearchListLayout'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {pickerMembers} from './pickerMembers'
import {PlaceRow} from './PlaceRow'
import {pickerTexts} from './texts/pickerTexts'

export async function loadSearchByStateScreen() {
  await pickerTexts.load()
  return SearchByStateScreen
}

/** The states or provinces. Each leads to its districts. */
const SearchByStateScreen = observer(function SearchByStateScreen({route: {params}, navigation}: ScreenProps<'SEARCH_BY_STATE'>) {
  const {t} = useLocale()
  const {bottom} = useSafeAreaInsets()
  const {searchLocationBox, noResultSuggestion, suggestionText} = useAutomationTest().searchResultScreen
  const {searchByStateViewModel: viewModel} = useStore(pickerMembers)
  useEffect(() => viewModel.open(), [viewModel])

  const {states, regions, searchText} = viewModel
  return (
    <SearchListLayout
      id={{searchFieldId: searchLocationBox, noResultTextId: noResultSuggestion}}
      searchText={searchText}
      placeholder={t('search_state_hint')}
      onChangeText={text => viewModel.changeText(text)}
      isNoResults={states.result.status === 'success' && searchText !== '' && regions.length === 0}
      withFooter={false}
    >
      <Loaded
        load={states}
        loading={<Preloader />}
        failed={LoadFailure}
        empty={<LoadFailure failure="failed" onRetry={() => void states.again()} />}
      >
        {() => (
          <FlatList
            data={regions}
            extraData={searchText}
            keyExtractor={({code}) => code}
            keyboardShouldPersistTaps="handled"
            initialNumToRender={20}
            contentContainerStyle={{paddingBottom: bottom + 10}}
            renderItem={({item: state, index}) => (
              <PlaceRow
                name={state.description}
                searchText={searchText}
                id={searchText && `${suggestionText}-${index}`}
                // The stack knows the rest: what is absent here would take its place.
                onPress={() => navigation.navigate(ROUTES.SELECT_DISTRICTS, {...params, state})}
              >
                <Icon icon={ChevronRightSmallOutline} />
              </PlaceRow>
            )}
          />
        )}
      </Loaded>
    </SearchListLayout>
  )
})
