/*
 * Shows an optional title above columns with a vertical rule between neighbours.
 * `splitIntoColumns` deals out the data, and the caller's `renderItem` draws each item.
 */
import {Fragment, type ReactElement} from 'react'
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {Divider} from '@/design-system/divider/Divider'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {View} from '../../basics/view/View'
import {splitIntoColumns} from './splitIntoColumns'

interface ColumnLayoutProps<Item> {
  data: readonly Item[]
  /**
   * The flag is true for the last item of each column, not just of the data: with five items in
   * two columns, for the third and the fifth.
   */
  renderItem: (item: Item, isLastOfColumn: boolean) => ReactElement
  /**
   * An upper limit: four items with a limit of three fill two columns of two.
   */
  noOfColumns?: number
  title?: string
  /**
   * Goes to the title, so without a title it is not used.
   */
  id?: string
  styles?: StyleProp<ViewStyle>
}

/** Fills columns side by side, each from the top. */
export function ColumnLayout<Item>({data, renderItem, noOfColumns = 2, title, id, styles: style}: ColumnLayoutProps<Item>) {
  const {spacing} = useVandra()
  const below = {marginBottom: spacing('x4')}
  return (
    <View style={style}>
      {title ? (
        <Text typography="label/m" style={below} {...injectViewId(id)}>
          {title}
        </Text>
      ) : null}
      <View style={[styles.columns, below]}>
        {splitIntoColumns(data, noOfColumns).map((items, column) => (
          <Fragment key={column}>
            {column > 0 ? <Divider style={[styles.rule, {marginHorizontal: spacing('x4')}]} /> : null}
            <View style={[styles.column, {marginEnd: spacing('x2')}]}>
              {items.map((item, row) => (
                <Fragment key={row}>{renderItem(item, row === items.length - 1)}</Fragment>
              ))}
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  )
}

/**
 * `flex: 1` shares the width equally among the columns, however long their contents.
 */
const styles = StyleSheet.create({
  columns: {flexDirection: 'row', alignItems: 'flex-start'},
  column: {flex: 1},
  rule: {width: 1, height: '100%'},
})
