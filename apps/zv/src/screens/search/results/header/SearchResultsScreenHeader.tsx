import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useTheme} from '@zv/kit/styles/theme'
import {NavigationBarWithTitle} from '@zv/navigation/bars/NavigationBarWithTitle'
import {formatSelectionText} from '@zv/criteria/formatSelectionText'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {SaveSearchButton} from '../../saved/SaveSearchButton'
import {CollapsingBar} from './CollapsingBar'
import {barAtRest} from './collapse'
import {headerStyles} from './headerStyles'
import type {ScrollPosition} from '@/core/list/ScrollPosition.types'
import type {SearchResultsViewModel} from '../SearchResultsViewModel'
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
  const {headerContainer} = useTheme().getCurrentThemeStyle(headerStyles)
  const {searchResultScreen} = useAutomationTest()
  const [bar, setBar] = useState(barAtRest)
  const place = searchCriteria?.autoSuggestionItem
  const buttons = searchCriteria && !hideQuickFilter && (
    <View style={{flexDirection: 'row', gap: 16}}>
      <SaveSearchButton searchCriteria={searchCriteria} />
      <MapButton viewModel={viewModel} searchCriteria={searchCriteria} />
    </View>
  )

  return (
    <>
      <View style={headerContainer}>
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
        <CollapsingBar scrollPosition={scrollPosition} onChange={setBar}>
          <SearchFilterBar searchCriteria={searchCriteria} />
        </CollapsingBar>
      ) : null}
    </>
  )
})
