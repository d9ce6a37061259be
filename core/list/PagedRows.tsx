import {observer} from 'mobx-react-lite'
import {use, useImperativeHandle, useLayoutEffect, useRef, type ReactElement, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Loaded, type Stages} from '@/core/loading/Loaded'
import type {PagedList} from '@/core/loading/PagedList'
import {Spinner} from '@/design-system/spinner/Spinner'
import {ListScroll} from './ListScroll'
import {Rows} from './Rows'
import type {RowsHandle, RowsProps} from './Rows.types'

interface PagedRowsProps<Row>
  extends Stages, Omit<RowsProps<Row>, 'data' | 'empty' | 'footer' | 'isRefreshing' | 'onRefresh' | 'onEndNear'> {
  list: PagedList<Row, any>
  /** Stands below the last row. */
  end?: ReactNode
}

/** A view model's list: it goes on as the reader does, and is fetched anew when it is pulled down. */
export const PagedRows = observer(function PagedRows({
  list,
  loading,
  failed: Failure,
  empty,
  header,
  end,
  handle,
  ...rows
}: PagedRowsProps<unknown>) {
  const {bottom} = useSafeAreaInsets()
  const around = use(ListScroll)
  const {data, failure, hasRefreshFailed, hasReachedEnd, isRefreshing} = list
  const ownHandle = useRef<RowsHandle>(null)
  useImperativeHandle(handle, () => ownHandle.current!)
  const shown = useRef({list, rows: 0})
  useLayoutEffect(() => {
    // However far somebody has read, a list that starts over begins at its top.
    if (shown.current.list === list && shown.current.rows && !data.length) ownHandle.current?.scrollTo(0)
    shown.current = {list, rows: data.length}
  }, [list, data])
  const sorry = failure && <Failure isRow failure={failure} onRetry={() => void list.again()} />
  return (
    <Rows
      scrollPosition={around}
      {...rows}
      handle={ownHandle}
      data={data}
      header={
        <>
          {header}
          {hasRefreshFailed && sorry}
        </>
      }
      empty={
        <Loaded load={list} loading={loading} failed={Failure} empty={empty}>
          {() => null}
        </Loaded>
      }
      footer={
        hasReachedEnd ? (
          <View style={{paddingBottom: bottom}}>{end}</View>
        ) : (
          <View style={styles.footer}>{hasRefreshFailed ? null : (sorry ?? <Spinner />)}</View>
        )
      }
      isRefreshing={isRefreshing}
      onRefresh={() => void list.refresh()}
      onEndNear={() => {
        // What has failed waits for the user to ask again.
        if (!failure || hasRefreshFailed) void list.loadMore()
      }}
    />
  )
}) as <Row>(props: PagedRowsProps<Row>) => ReactElement

const styles = StyleSheet.create({footer: {minHeight: 72, alignItems: 'center', justifyContent: 'center'}})
