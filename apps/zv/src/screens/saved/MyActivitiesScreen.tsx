import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {TopTabBar} from '@zv/kit/controls/tabs/TopTabBar'
import {screenOf} from '@zv/navigation/screenOf'
import type {ScreenProps} from '@zv/navigation/ScreenProps'

/** What the user keeps or has begun: a row for each list, with the screen of its route. */
const activities = [
  {key: ROUTES.MY_ENQUIRIES_SCREEN, title: 'my_enquiries', Screen: screenOf('MY_ENQUIRIES_SCREEN')},
  {key: ROUTES.SHORTLIST, title: 'my_shortlist', Screen: screenOf('SHORTLIST')},
  {key: ROUTES.MY_SAVED_SEARCHES_SCREEN, title: 'my_saved_searches', Screen: screenOf('MY_SAVED_SEARCHES_SCREEN')},
  {key: ROUTES.HIDDEN_PROPERTIES, title: 'hidden_listings', Screen: screenOf('HIDDEN_PROPERTIES')},
] as const

export function MyActivitiesScreen({navigation}: ScreenProps<'MY_ACTIVITIES_TAB'>) {
  const {t} = useLocale()
  const [selected, select] = useState<(typeof activities)[number]['key']>(activities[0].key)
  const tabViews = activities.map(({key, title}) => ({key, title: t(title)}))
  return (
    <View style={styles.page}>
      <TopTabBar tabViews={tabViews} selectedTab={selected} handleTabSelect={select} />
      {activities.map(({key, Screen}) =>
        key === selected ? <Screen key={key} navigation={navigation} route={{key, name: key, params: {isTabbedScreen: true}}} /> : null,
      )}
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: '#FFFFFF'}})
