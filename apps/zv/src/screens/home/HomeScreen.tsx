/*
 * Draws the home screen: a header with tabs and a search bar, then the masthead, shortcuts and
 * further sections. The chosen tab comes from two places: selling is state of this screen alone,
 * while any other tab is stored in the shared search intent. Together they decide which tab is
 * marked, what the search bar suggests and which search it opens. The sections below are held back
 * until they are needed, and then follow the scroll position that the layout reports.
 */
import {useFocusEffect, useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useCallback, useState} from 'react'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {ListScroll} from '@/core/list/ListScroll'
import {useScrollPosition} from '@/core/list/useScrollPosition'
import {headerTop, heldInSight, TAB_BAR_HEIGHT} from '@/core/navigation/barSizes'
import {useNotificationRequest} from '@/core/notifications/useNotificationRequest'
import {useIsFurtherNeeded} from '@/core/sections/useIsFurtherNeeded'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {buildConfig} from '@/platform/build-config'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {FilterTypeCode} from '@zv/criteria/config/filterCodes'
import {searchIntentMembers} from '@zv/criteria/SearchIntent'
import {SearchBar} from '@zv/kit/controls/search/SearchBar'
import {SvgSearchFill} from '@zv/kit/icons/svg/SvgSearchFill'
import {NavigationBarLogo} from '@zv/navigation/bars/NavigationBarLogo'
import {SearchHeaderLayout} from '@zv/navigation/bars/SearchHeaderLayout'
import {screenOf} from '@zv/navigation/screenOf'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {usePreload} from '@zv/navigation/usePreload'
import {Masthead} from './masthead/Masthead'
import {placeholderOptions} from './placeholderOptions'
import {ProfileButton} from './profile/ProfileButton'
import {HomeSections} from './sections/HomeSections'
import {SpringboardNavigation} from './springboard/SpringboardNavigation'

/**
 * Defined outside the component so that the hook gets the same function on every render. The
 * optional call does nothing where the screen has no preload.
 */
const fetchSearch = () => screenOf('SEARCH_OPTIONS_STACK').preload?.()

export const HomeScreen = observer(function HomeScreen() {
  const styles = useStyles()
  const {t} = useLocale()
  const {homeScreen} = useAutomationTest()
  const insets = useSafeAreaInsets()
  const navigation = useNavigation<AppNavigation>()
  const {trackClickEvent} = useAnalytics()
  const {searchIntent} = useStore(searchIntentMembers)
  // Takes precedence over the search intent while it is true. The intent keeps its listing type
  // meanwhile, so when selling ends, that earlier tab is marked again.
  const [isSelling, setSelling] = useState(false)
  usePreload('SEARCH_OPTIONS_STACK')
  useNotificationRequest()
  // While this is false, the masthead shows no ad and the sections aren't mounted, which keeps the
  // first render light.
  const isFurtherNeeded = useIsFurtherNeeded(fetchSearch)
  // Written by the layout's scroll handler and passed to the sections through ListScroll, so the
  // list inside follows the scrolling of the page around it.
  const scroll = useScrollPosition()
  // People sell once, and look for homes all the time.
  useFocusEffect(useCallback(() => () => setSelling(false), []))

  // Any tab other than sell both ends selling and stores the choice. Sell must not reach the
  // intent: it is no listing type to search by, and would be remembered beyond this visit. Only
  // the sell tab is tracked here.
  function chooseTab(tab: FilterTypeCode) {
    setSelling(tab === 'sell')
    if (tab === 'sell') trackClickEvent({currentPage: AnalyticOrigin.HomePage, label: 'ClickTab'})
    else searchIntent.choose(tab)
  }

  // The search bar can't be edited and acts as a button. The early return for selling keeps the
  // ordinary search from opening on top of the seller's.
  function openSearch() {
    if (isSelling) {
      trackClickEvent({currentPage: AnalyticOrigin.HomePage, label: 'ClickSearchBar'})
      return navigation.navigate(ROUTES.SELLER_PROPERTY_SEARCH_SCREEN)
    }
    // Read at the press, so that the search opens with the tab chosen last. A new search is asked
    // for, rather than going on with one left from before.
    const selectedListingType = searchIntent.listingType
    navigation.navigate(ROUTES.SEARCH_OPTIONS_STACK, {startNewSearch: true, originPage: AnalyticOrigin.HomePage, selectedListingType})
  }

  return (
    <SearchHeaderLayout
      id={homeScreen}
      onScroll={offset => scroll.set(offset)}
      selectedTab={isSelling ? 'sell' : searchIntent.listingType}
      onTabSelect={chooseTab}
      containerStyles={{paddingBottom: TAB_BAR_HEIGHT + insets.bottom + 32}}
      renderNavBar={() => (
        <View style={[styles.top, {paddingTop: headerTop(insets.top) + 20}]}>
          <NavigationBarLogo id={homeScreen.homePageAppLogo} alignment="flex-start" />
          <ProfileButton style={[styles.profile, {top: headerTop(insets.top) + 17}]} />
          <Text role="heading" typography="title/xs" style={styles.headline} {...injectViewId(homeScreen.pageHeader)}>
            {t('home_headline')}
          </Text>
        </View>
      )}
      renderSearchBar={() => (
        <View style={styles.searchRow} {...injectGroupId(homeScreen.searchBarCta)}>
          <SearchBar
            isOutlined
            editable={false}
            value=""
            svgIconSearch={SvgSearchFill}
            animatedPlaceHolder={isSelling ? {floatingData: [t('search_sell_prompt')]} : placeholderOptions(t, buildConfig.COUNTRY)}
            id={{text: homeScreen.searchBarText, container: homeScreen.searchBarContainer, crossButton: homeScreen.searchBarCrossButton}}
            style={[styles.search, heldInSight]}
            onInputPress={openSearch}
          />
        </View>
      )}
    >
      <Masthead withAd={isFurtherNeeded} />
      <SpringboardNavigation />
      {isFurtherNeeded ? (
        <ListScroll value={scroll}>
          <HomeSections />
        </ListScroll>
      ) : null}
    </SearchHeaderLayout>
  )
})

/**
 * The bar's radius of 25 is half its height of 50, which makes the ends fully round; change them
 * together. The profile button is placed absolutely, so it takes no room from the logo, and its
 * top is set with the inset at render.
 */
const useStyles = themedStyles(({color}) => ({
  top: {paddingHorizontal: 16},
  profile: {position: 'absolute', right: 16},
  headline: {marginTop: 20},
  searchRow: {height: 50, flexDirection: 'row'},
  search: {
    height: 50,
    paddingStart: 16,
    borderRadius: 25,
    borderColor: color('border/active/secondary'),
    backgroundColor: color('surface'),
    boxShadow: '0 4px 16px rgba(224, 60, 49, 0.12)',
  },
}))
