/*
 * Lays out a search page as one scroll view whose children have a fixed order: the navigation bar
 * with the listing type tabs, then the search bar, then the screen's own content. The measured
 * height of the first child tells at which offset the search bar reaches the top, and scroll
 * events are compared with it to switch the bar's shadow. The screen supplies both bars through
 * render functions and hears of tab choices and offsets through optional callbacks.
 */
import {observer} from 'mobx-react-lite'
import {useRef, useState, type ComponentRef, type ReactNode, type Ref} from 'react'
import {ScrollView, StatusBar, type StyleProp, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {SellSearchTabEnabledCountries} from '@/core/config/markets'
import {t} from '@/core/i18n/older/t'
import {dismissMode} from '@/core/keyboard/dismissMode'
import {clearOfHeader} from '@/core/navigation/barSizes'
import {isOffered} from '@/core/navigation/offeredRoutes'
import {buildConfig} from '@/platform/build-config'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {FilterTypeCode} from '@zv/criteria/config/filterCodes'
import {FilterOptions} from '@zv/criteria/FilterOptions'
import {View} from '@zv/kit/basics/view/View'
import {FilterTab} from '@zv/kit/controls/tabs/FilterTab'
import {createStyle} from '@zv/kit/styles/registry'
import {shadowStyles} from '@zv/kit/styles/shared'
import {useTheme} from '@zv/kit/styles/theme'

interface SearchHeaderLayoutProps {
  ref?: Ref<ComponentRef<typeof ScrollView>>
  /** The screen's table of automation ids. */
  id: Record<'navbarContainer' | 'buyTopFilter' | 'rentTopFilter' | 'sellTopFilter', string>
  selectedTab?: FilterTypeCode
  onTabSelect?: (tab: FilterTypeCode) => void
  /** Keeps clear of the status bar itself. */
  renderNavBar: () => ReactNode
  renderSearchBar: () => ReactNode
  onScroll?: (offset: number) => void
  /**
   * Comes last in the content container's styles, so it can override the bottom padding and the
   * growth set there.
   */
  containerStyles?: StyleProp<ViewStyle>
  hideListingTypeFilter?: boolean
  children?: ReactNode
}

/**
 * Only tells `clearOfHeader` how much to allow for; it doesn't size the bar. The `searchBar` style
 * pads 12 above and below, which leaves 50 of the 74 for what `renderSearchBar` draws, so a change
 * to either belongs here too.
 */
const SEARCH_BAR_HEIGHT = 74

/** A page whose navigation bar and tabs scroll away while its search bar stays at the top. */
export const SearchHeaderLayout = observer(function SearchHeaderLayout({
  ref,
  id,
  selectedTab,
  onTabSelect,
  renderNavBar,
  renderSearchBar,
  onScroll,
  containerStyles,
  hideListingTypeFilter = false,
  children,
}: SearchHeaderLayoutProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  const insets = useSafeAreaInsets()
  const {appState} = useStore()
  // A ref is enough, as only the scroll handler reads it and a new measurement needs no render. It
  // is 0 until the first layout.
  const headerHeight = useRef(0)
  const [isStuck, setStuck] = useState(false)

  // All three must hold: the setting in the app's state, the country of the build and the route
  // being offered. As the component is an observer, a change of the observable setting adds or
  // removes the tab.
  const canSell =
    appState.isSellTabInSearchBarEnabled &&
    SellSearchTabEnabledCountries.includes(buildConfig.COUNTRY) &&
    isOffered(ROUTES.SELLER_PROPERTY_SEARCH_SCREEN)
  // Any code but 'sale' gets the rent id. The sell tab is appended last, and when the tabs are
  // hidden they go from inside the first child, so the search bar keeps index 1, which
  // `stickyHeaderIndices` relies on.
  const tabs = [
    ...FilterOptions.map(({code, text}) => ({code, text: t(text), id: code === 'sale' ? id.buyTopFilter : id.rentTopFilter})),
    ...(canSell ? [{code: 'sell', text: t('entry_point_sell'), id: id.sellTopFilter}] : []),
  ]

  return (
    // The page scrolls below the status bar, so that what sticks to its top stays readable.
    <View style={[styles.page, {paddingTop: insets.top}]}>
      <StatusBar barStyle="dark-content" animated />
      <ScrollView
        ref={ref}
        style={clearOfHeader(SEARCH_BAR_HEIGHT)}
        stickyHeaderIndices={[1]}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={dismissMode}
        nestedScrollEnabled
        scrollEventThrottle={16}
        onScroll={({nativeEvent}) => {
          const {y} = nativeEvent.contentOffset
          // `y > 0` keeps the shadow off at rest while the height is still 0. With a height of
          // 124, offset 123 gives false and 124 gives true.
          setStuck(y > 0 && y >= headerHeight.current)
          onScroll?.(y)
        }}
        contentContainerStyle={[styles.content, {paddingBottom: insets.bottom + 16}, containerStyles]}
      >
        <View
          style={{marginTop: -insets.top}}
          onLayout={({nativeEvent}) => {
            // The navigation bar's height includes room for the status bar, which the negative
            // margin pulls up over the page's own top padding. The search bar therefore starts at
            // the height less the inset: 148 with an inset of 24 gives 124.
            headerHeight.current = nativeEvent.layout.height - insets.top
          }}
        >
          <View id={id.navbarContainer}>{renderNavBar()}</View>
          {hideListingTypeFilter ? null : (
            <View style={styles.tabs}>
              <FilterTab
                id="search-options"
                variant="small"
                options={tabs}
                selectedCode={selectedTab}
                onChoose={code => onTabSelect?.(code as FilterTypeCode)}
              />
            </View>
          )}
        </View>
        <View style={[styles.searchBar, isStuck && styles.stuck]}>{renderSearchBar()}</View>
        {children}
      </ScrollView>
    </View>
  )
})

const dynamicStyle = createStyle(({colors}) => ({
  page: {flex: 1, backgroundColor: colors.zv_white},
  content: {flexGrow: 1},
  tabs: {alignSelf: 'flex-start', marginLeft: 16, marginTop: 12},
  searchBar: {paddingTop: 12, paddingBottom: 12, paddingHorizontal: 16, backgroundColor: colors.zv_white, zIndex: 1},
  stuck: shadowStyles(colors).appBarShadow,
}))
