import {useFocusEffect} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {type ReactElement, type ReactNode, use, useCallback, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {PagedRows} from '@/core/list/PagedRows'
import type {PagedList} from '@/core/loading/PagedList'
import {TAB_BAR_HEIGHT} from '@/core/navigation/barSizes'
import {ShownPage} from '@/core/navigation/ShownPage'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {LoginInvitation} from '@zv/navigation/invitations'

interface SavedListProps<Row> {
  list: PagedList<Row>
  keyOf: (row: Row) => string
  /** The height of a card, roughly. */
  rowHeight: number
  renderItem: (row: {item: Row; index: number}) => ReactElement
  header?: ReactNode
  /** Has the shape of what is to come. */
  loading: ReactNode
  empty: ReactNode
  /** What there would be for somebody signed in. */
  login: {title: string; body: string}
  /** Drawn above the floating tab bar. */
  isTabbedScreen?: boolean
}

const FRESH_MS = 60_000

/** What belongs to the user: loaded on the first visit, brought up to date on those that come later. */
export const SavedList = observer(function SavedList<Row>({list, login, isTabbedScreen, ...rows}: SavedListProps<Row>) {
  const {isLoggedIn} = useStore().authModel
  const isShown = use(ShownPage)
  const {currentLocale} = useLocale()
  const askedAt = useRef(0)
  const askedIn = useRef(currentLocale)
  useFocusEffect(
    useCallback(() => {
      if (!isLoggedIn || list.isLoading) return
      const isOld = Date.now() - askedAt.current > FRESH_MS
      if (!list.isLoaded || (isShown && askedIn.current !== currentLocale)) void list.loadFirst()
      // Who has read on keeps their place. What was done elsewhere in the app shows by itself.
      else if (isShown && isOld && list.pageNumber <= 2) void list.refresh()
      else return
      askedAt.current = Date.now()
      askedIn.current = currentLocale
    }, [list, isLoggedIn, isShown, currentLocale]),
  )
  return (
    <View style={[styles.page, isTabbedScreen && styles.inTab]}>
      {isLoggedIn ? <PagedRows {...rows} list={list} failed={LoadFailure} /> : <LoginInvitation {...login} />}
    </View>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  inTab: {paddingBottom: TAB_BAR_HEIGHT},
})
