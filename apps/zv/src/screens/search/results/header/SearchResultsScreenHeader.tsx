import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {barAtRest, LIST_HEADER_HEIGHT} from '@/core/list/collapse'
import {CollapsingBar} from '@/core/list/CollapsingBar'
import type {ScrollPosition} from '@/core/list/ScrollPosition.types'
import {useLocale} from '@zv/base/hooks/useLocale'
import {formatSelectionText} from '@zv/criteria/formatSelectionText'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {NAVIGATION_TITLE_HEIGHT_NEW_DESIGN} from '@zv/kit/styles/shared'
import {useTheme} from '@zv/kit/styles/theme'
import {NavigationBarWithTitle} from '@zv/navigation/bars/NavigationBarWithTitle'
import {SaveSearchButton} from '../../saved/SaveSearchButton'
import type {SearchResultsViewModel} from '../SearchResultsViewModel'
import {headerStyles} from './headerStyles'
import {MapButton} from './MapButton'
import {SearchFilterBar} from './SearchFilterBar'

interface SearchResultsScreenHeaderProps {
  viewModel: SearchResultsViewModel
  scrollPosition: ScrollPosition
  searchCriteria?: SearchCriteria
  headerTitle?: string
  /** Set for fixed searches, such as the other homes of one project. */
  hideQuickFilter?: boolean
}

export const SearchResultsScreenHeader = observer(function SearchResultsScreenHeader({
  viewModel,
  scrollPosition,
  searchCriteria,
  headerTitle,
  hideQuickFilter = false,
}: SearchResultsScreenHeaderProps) {
  const {t} = useLocale()
  const navigation = useNavigation()
  const {headerContainer, filterBar} = useTheme().getCurrentThemeStyle(headerStyles)
  const {searchResultScreen} = useAutomationTest()
  const {top} = useSafeAreaInsets()
  const [bar, setBar] = useState(barAtRest)
  const [headerHeight, setHeaderHeight] = useState(NAVIGATION_TITLE_HEIGHT_NEW_DESIGN + top)
  const place = searchCriteria?.autoSuggestionItem
  const buttons = searchCriteria && !hideQuickFilter && (
    <View style={{flexDirection: 'row', gap: 16}}>
      <SaveSearchButton searchCriteria={searchCriteria} />
      <MapButton viewModel={viewModel} searchCriteria={searchCriteria} />
    </View>
  )

  return (
    <>
      <View style={headerContainer} onLayout={({nativeEvent}) => setHeaderHeight(nativeEvent.layout.height)}>
        <NavigationBarWithTitle
          navigation={navigation}
          options={{headerRight: buttons ? () => buttons : undefined}}
          leftButtonType="back"
          id={{leftButtonId: searchResultScreen.backButton}}
          title={headerTitle ?? t('srp_header')}
          subtitle={place?.objectId ? formatSelectionText(place) : ''}
          withTitleAnimation
          hideSubtitle={!bar.isHalfHidden}
          withShadow={hideQuickFilter || bar.isMoved}
        />
      </View>
      {searchCriteria && !hideQuickFilter ? (
        <CollapsingBar
          scrollPosition={scrollPosition}
          onChange={setBar}
          top={headerHeight}
          waitsWithin={3 * LIST_HEADER_HEIGHT}
          style={filterBar}
        >
          <SearchFilterBar searchCriteria={searchCriteria} />
        </CollapsingBar>
      ) : null}
    </>
  )
})
