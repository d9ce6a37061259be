import {useIsFocused} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useEffect, useLayoutEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {ListScroll} from '@/core/list/ListScroll'
import {useScrollPosition} from '@/core/list/useScrollPosition'
import {ShownPage} from '@/core/navigation/ShownPage'
import {Pager, PagerPage, type PagerHandle} from '@/core/pictures/pages/Pager'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES, type RouteKey} from '@zv/base/routes/routes'
import type {AppNavigation, ScreenProps} from '@zv/navigation/ScreenProps'
import {hasWatchLists} from '../search/saved/watch-lists/hasWatchLists'
import {marketWatchMembers} from '../search/saved/watch-lists/marketWatchMembers'
import {getScenes, type Scene} from './activityScenes'
import {MyActivitiesTabBar} from './MyActivitiesTabBar'
import {savedTexts} from './texts/savedTexts'

const MOST_UNREAD = 99
const STOPPED_MS = 200

export async function loadMyActivitiesScreen() {
  await savedTexts.load()
  return MyActivitiesScreen
}

/** The user's own lists side by side. A page is made once it is next to the one in sight, and kept from then on. */
const MyActivitiesScreen = observer(function MyActivitiesScreen({navigation}: ScreenProps<'MY_ACTIVITIES_TAB'>) {
  const {t} = useLocale()
  const {authModel, marketWatchViewModel} = useStore(marketWatchMembers)
  const {trackClickBottomMenu2, trackViewScreen} = useAnalytics()
  const {activityScreen: ids} = useAutomationTest()
  const isFocused = useIsFocused()
  const pager = useRef<PagerHandle>(null)
  const position = useScrollPosition()
  /** The page that the pages are on their way to. */
  const target = useRef<number>(undefined)
  const stop = useRef<ReturnType<typeof setTimeout>>(undefined)

  const scenes = getScenes(hasWatchLists(authModel))
  const [selected, select] = useState<RouteKey>(scenes[0].key)
  // Who is no agent any more has one tab less.
  const index = Math.max(
    0,
    scenes.findIndex(({key}) => key === selected),
  )
  const near = scenes.slice(Math.max(0, index - 1), index + 2).map(({key}) => key)
  const [made, setMade] = useState(near)
  if (near.some(key => !made.includes(key))) setMade([...new Set([...made, ...near])])
  const scrolls = {
    MY_ENQUIRIES_SCREEN: useScrollPosition(),
    SHORTLIST: useScrollPosition(),
    MY_SAVED_SEARCHES_SCREEN: useScrollPosition(),
    MY_WATCHLISTS_SCREEN: useScrollPosition(),
    HIDDEN_PROPERTIES: useScrollPosition(),
  } as Record<RouteKey, ReturnType<typeof useScrollPosition>>

  const {isLoggedIn} = authModel
  useEffect(() => {
    if (!isFocused || !isLoggedIn) return
    // An agent's account may have lapsed since.
    void authModel.updateDetails().then(() => {
      if (hasWatchLists(authModel)) void marketWatchViewModel.getUnreadNotificationsCount()
    })
  }, [authModel, marketWatchViewModel, isFocused, isLoggedIn])

  // Tabs may come and go beside the selected one, and phones forget the place of pages that were hidden.
  const {key} = scenes[index]
  useLayoutEffect(() => {
    if (!isFocused || target.current !== undefined || Math.round(position.value) === index) return
    pager.current?.showPage(index, false)
    position.set(index)
  }, [isFocused, index, position])

  function turnTo(next: number) {
    if (next === index) return
    const {key: nextKey, label} = scenes[next]
    trackClickBottomMenu2({currentPage: 'MyActivities', label})
    trackViewScreen({currentPage: 'MyActivities', originPage: scenes[index].origin, category: 'OtherEngagement', label})
    select(nextKey)
  }

  function follow(page: number) {
    // Hidden pages have no width.
    if (!isFocused || !Number.isFinite(page)) return
    position.set(page)
    if (target.current === undefined) turnTo(Math.min(Math.max(Math.round(page), 0), scenes.length - 1))
    awaitRest()
  }

  function awaitRest() {
    clearTimeout(stop.current)
    stop.current = setTimeout(arrive, STOPPED_MS)
  }

  /** Pages that were stopped on their way, or slid past, go there at once: a turned phone, a new width or what comes into them may do that, and more than once. */
  function arrive() {
    const page = target.current
    if (page === undefined || position.value === page) {
      target.current = undefined
      return
    }
    pager.current?.showPage(page, false)
    position.set(page)
    awaitRest()
  }

  const unread = marketWatchViewModel.unReadNotificationsCount
  const titleOf = (title: Scene['title']) => {
    if (title !== 'watch_lists' || unread === 0) return t(title)
    return unread > MOST_UNREAD ? t('tab_watch_lists_title_max') : t('tab_watch_lists_title', {count: unread})
  }
  return (
    <View style={styles.page}>
      <MyActivitiesTabBar
        tabs={scenes.map(scene => ({key: scene.key, title: titleOf(scene.title), id: scene.id && ids[scene.id]}))}
        selected={key}
        position={position}
        listScroll={scrolls[key]}
        onSelect={pressed => {
          const next = scenes.findIndex(scene => scene.key === pressed)
          if (next === index) return
          target.current = next
          turnTo(next)
          pager.current?.showPage(next, true)
          awaitRest()
        }}
      />
      <View style={styles.pages}>
        <Pager ref={pager} count={scenes.length} onMove={follow} onTouch={() => (target.current = undefined)}>
          {scenes.map((scene, page) => (
            // The browser would stop on its way when pages come in between.
            <PagerPage key={scene.key} page={page} count={scenes.length} isInert={page !== index}>
              {made.includes(scene.key) ? (
                <ShownPage value={page === index}>
                  <ListScroll value={scrolls[scene.key]}>
                    <Activity Screen={scene.Screen} name={ROUTES[scene.key]} navigation={navigation} />
                  </ListScroll>
                </ShownPage>
              ) : null}
            </PagerPage>
          ))}
        </Pager>
      </View>
    </View>
  )
})

function Activity({Screen, name, navigation}: Pick<Scene, 'Screen'> & {name: string; navigation: AppNavigation}) {
  const [route] = useState({key: `TOP_TAB_-${name}`, name, params: {isTabbedScreen: true}})
  return (
    <View style={StyleSheet.absoluteFill}>
      <Screen navigation={navigation} route={route} />
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1}, pages: {flex: 1}})
