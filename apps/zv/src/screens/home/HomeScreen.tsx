import {useNavigation} from '@react-navigation/native'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {AnalyticOrigin} from '@/core/constants/analytics'
import {headerTop, TAB_BAR_HEIGHT} from '@/core/constants/layout'
import {Text} from '@/design-system/text/Text'
import {buildConfig} from '@/platform/build-config'
import {Picture, type PictureSource} from '@/platform/picture'
import {useLocale} from '@zv/base/hooks/useLocale'
import {SearchBar} from '@zv/kit/controls/search/SearchBar'
import {SvgSearchFill} from '@zv/kit/icons/svg/SvgSearchFill'
import {NavigationBarLogo} from '@zv/navigation/bars/NavigationBarLogo'
import {ROUTES} from '@zv/base/routes/routes'
import {usePreload} from '@zv/navigation/usePreload'
import {placeholderOptions} from './placeholderOptions'
import {ProfileButton} from './profile/ProfileButton'
import {SpringboardNavigation} from './springboard/SpringboardNavigation'

const street: PictureSource = require('./street.svg')

export function HomeScreen() {
  const {t} = useLocale()
  const {homeScreen} = useAutomationTest()
  const insets = useSafeAreaInsets()
  const {width, height} = useWindowDimensions()
  const navigation = useNavigation()
  usePreload('SEARCH_OPTIONS_STACK')
  const openSearch = () => navigation.navigate(ROUTES.SEARCH_OPTIONS_STACK, {startNewSearch: true, originPage: AnalyticOrigin.HomePage})

  return (
    <View style={styles.page}>
      {/* On a phone that lies on its side it would stand behind the text. */}
      {height > width ? (
        <Picture source={street} transition={400} style={[styles.street, {bottom: TAB_BAR_HEIGHT + insets.bottom}]} />
      ) : null}
      <View style={[styles.content, {paddingTop: headerTop(insets.top) + 20}]}>
        <NavigationBarLogo id={homeScreen.homePageAppLogo} alignment="flex-start" />
        <Text role="heading" typography="title/m" style={styles.headline}>
          {t('home_headline')}
        </Text>
        <View style={styles.searchRow} {...injectViewId(homeScreen.searchBarCta)}>
          <SearchBar
            isOutlined
            editable={false}
            value=""
            svgIconSearch={SvgSearchFill}
            animatedPlaceHolder={placeholderOptions(t, buildConfig.COUNTRY)}
            id={{text: homeScreen.searchBarText, container: homeScreen.searchBarContainer, crossButton: homeScreen.searchBarCrossButton}}
            style={styles.search}
            onInputPress={openSearch}
          />
        </View>
        <SpringboardNavigation />
        <ProfileButton style={[styles.profile, {top: headerTop(insets.top) + 17}]} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#FFFFFF', overflow: 'hidden'},
  street: {position: 'absolute', right: 0, left: 0, aspectRatio: 390 / 612},
  content: {paddingHorizontal: 16},
  profile: {position: 'absolute', right: 16},
  headline: {marginTop: 76, marginBottom: 24},
  searchRow: {height: 50, flexDirection: 'row'},
  search: {
    height: 50,
    paddingStart: 16,
    borderRadius: 25,
    borderColor: '#EFF1F5',
    backgroundColor: '#FFFFFF',
    boxShadow: '0 8px 24px rgba(224, 60, 49, 0.14)',
  },
})
