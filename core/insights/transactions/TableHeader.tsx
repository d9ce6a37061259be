import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {Text} from '@/design-system/text/Text'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {useVandra} from '@/design-system/theme/useVandra'
import {type RowContext, withBedroomSize} from './transactionTexts'

/** At the end of each row. */
const ARROW = 24

/** The names of the columns. */
export function TableHeader({context}: {context: RowContext}) {
  const {say} = context
  const columns = useColumns()
  const {spacing} = useVandra()
  const titles = [
    {id: 'headerDateTitle', text: say('past_transactions.transaction_history_table_header_date'), style: columns.date},
    {
      id: 'headerSizeTitle',
      text: say(withBedroomSize(context) ? 'past_transactions.transaction_history_table_header_bedroom_size' : 'past_transactions.size'),
      style: columns.size,
    },
    {id: 'headerPriceTitle', text: say('past_transactions.transaction_history_table_header_price'), style: columns.price},
  ]
  return (
    <View
      style={[
        styles.row,
        columns.row,
        {
          gap: spacing('x2'),
          paddingVertical: spacing('x2'),
          paddingLeft: spacing('x4'),
          paddingRight: ARROW + spacing('x2') + spacing('x4'),
        },
      ]}
    >
      {titles.map(({id, text, style}) => (
        <Text key={id} {...sharedId(id)} typography="caption/s" color="text/active/secondary" style={style}>
          {text}
        </Text>
      ))}
    </View>
  )
}

const columns = StyleSheet.create({
  row: {},
  date: {flex: 4, flexBasis: 0},
  size: {flex: 5, flexBasis: 0},
  price: {flex: 6, flexBasis: 0},
})
const largeColumns = StyleSheet.create({...columns, row: {flexWrap: 'wrap'}, date: {width: '100%'}})

/** Header and rows share them. With large texts the date has a line of its own, and prices stay whole. */
export const useColumns = () => (useHasLargeText(280) ? largeColumns : columns)

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'flex-end'}})
