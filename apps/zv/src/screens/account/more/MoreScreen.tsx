import {useFocusEffect} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useCallback} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {isDeveloperBuild} from '@/core/developer/isDeveloperBuild'
import {TAB_BAR_BOTTOM_INSET, TAB_BAR_HEIGHT} from '@/core/navigation/barSizes'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {DevSettingsIcon} from '@zv/kit/icons/svg/DevSettingsIcon'
import {Menu} from '@zv/kit/layouts/menu/Menu'
import {MenuItem} from '@zv/kit/layouts/menu/MenuItem'
import {destinations, useOpenDestination} from '@zv/navigation/destinations'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {hasWatchLists} from '../../search/saved/watch-lists/hasWatchLists'
import {marketWatchMembers} from '../../search/saved/watch-lists/marketWatchMembers'
import {getMoreTabOptions} from './getMoreTabOptions'

/** The way to everything that has no tab of its own. */
export const MoreScreen = observer(function MoreScreen({navigation}: Pick<ScreenProps<'MORE_TAB'>, 'navigation'>) {
  const {t} = useLocale()
  const openDestination = useOpenDestination()
  const {authModel, marketWatchViewModel} = useStore(marketWatchMembers)
  const {moreScreen: ids} = useAutomationTest()
  const {trackClickBottomMenu2} = useAnalytics()
  // An agent's account may have lapsed since.
  useFocusEffect(
    useCallback(() => {
      void authModel.updateDetails().then(() => {
        if (hasWatchLists(authModel)) void marketWatchViewModel.getUnreadNotificationsCount()
      })
    }, [authModel, marketWatchViewModel]),
  )

  const items = getMoreTabOptions(authModel.isAgentUser).map(code => {
    const {icon, svgIcon, isNew, id} = destinations[code]
    const notificationCount = code === 'watch_lists' ? marketWatchViewModel.unReadNotificationsCount : undefined
    return {code, description: t(code), icon, svgIcon, isNew, id: ids[id], notificationCount}
  })

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Menu
        items={items}
        onPress={({code}) => {
          trackClickBottomMenu2({currentPage: 'More', label: destinations[code].analyticsLabel})
          openDestination(code)
        }}
      />
      {isDeveloperBuild && (
        <MenuItem
          item={{code: 'developer_options', description: t('developer_options'), svgIcon: DevSettingsIcon}}
          style={styles.developers}
          onPress={() => navigation.navigate(ROUTES.DEVELOPER_OPTIONS)}
        />
      )}
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {paddingBottom: TAB_BAR_HEIGHT + TAB_BAR_BOTTOM_INSET},
  developers: {marginTop: 24},
})
