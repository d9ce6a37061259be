import {useFocusEffect} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {type ReactElement, type ReactNode, use, useCallback, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {TAB_BAR_HEIGHT} from '@/core/constants/layout'
import {PagedRows} from '@/core/list/PagedRows'
import type {PagedList} from '@/core/loading/PagedList'
import {Spinner} from '@/design-system/spinner/Spinner'
import {useStore} from '@zv/base/hooks/useStore'
import {LoadFailure} from '@zv/kit/layouts/error/LoadFailure'
import {LoginInvitation} from '@zv/navigation/invitations'

import {ShownPage} from './ShownPage'

interface SavedListProps<Row> {
  list: PagedList<Row>
  keyOf: (row: Row) => string
  /** The height of a card, roughly. */
  rowHeight: number
  renderItem: (row: {item: Row}) => ReactElement
  header?: ReactNode
  /** Has the shape of what is to come. */
  loading?: ReactNode
  empty: ReactNode
  /** What there would be for somebody signed in. */
  login: {title: string; body: string}
  /** Drawn above the floating tab bar. */
  isTabbedScreen?: boolean
}

/** What belongs to the user: loaded on the first visit, brought up to date on every other one. */
export const SavedList = observer(function SavedList<Row>({
  list,
  login,
  isTabbedScreen,
  loading = <Spinning />,
  ...rows
}: SavedListProps<Row>) {
  const {isLoggedIn} = useStore().authModel
  const isShown = use(ShownPage)
  const wasHere = useRef(false)
  useFocusEffect(
    useCallback(() => {
      if (!isLoggedIn || list.isLoading) return
      if (!list.isLoaded) void list.loadFirst()
      else if (!isShown) return
      // Who comes back from a home finds their place again; what they did there shows by itself.
      else if (!wasHere.current) void list.refresh()
      wasHere.current = true
    }, [list, isLoggedIn, isShown]),
  )
  return (
    <View style={[styles.page, isTabbedScreen && styles.inTab]}>
      {isLoggedIn ? <PagedRows {...rows} list={list} loading={loading} failed={LoadFailure} /> : <LoginInvitation {...login} />}
    </View>
  )
})

const Spinning = () => (
  <View style={styles.loading}>
    <Spinner />
  </View>
)

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#FFFFFF'},
  inTab: {paddingBottom: TAB_BAR_HEIGHT},
  loading: {paddingTop: 120, alignItems: 'center'},
})
