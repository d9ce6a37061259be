import {type ReactNode, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {Accordion} from '@/design-system/accordion/Accordion'
import {Divider} from '@/design-system/divider/Divider'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {PastTransaction} from './PastTransaction'
import {useColumns} from './TableHeader'
import {
  bedroomsText,
  dateText,
  mapTransactionItemAttribute,
  psfText,
  type RowContext,
  sizeText,
  soldForText,
  withBedroomSize,
} from './transactionTexts'

interface HistoryItemProps {
  item: PastTransaction
  index: number
  context: RowContext
  onExpand?: () => void
}

/** One transaction. A press tells more of it. */
export function HistoryItem({item, index, context, onExpand}: HistoryItemProps) {
  // Nothing until it is opened for the first time: a long list has few open rows.
  const [isExpanded, setExpanded] = useState<boolean>()
  const {spacing} = useVandra()
  const columns = useColumns()
  const size = sizeText(item, context)
  const hasBedrooms = withBedroomSize(context)
  return (
    <Accordion expanded={isExpanded} {...sharedId(`itemContainer-${index}`)}>
      {index > 0 && <Divider style={{marginHorizontal: spacing('x4')}} />}
      <Accordion.Header
        {...sharedId(`transactionRecord-${index}`)}
        style={[columns.row, {gap: spacing('x2')}]}
        onPress={() => {
          setExpanded(!isExpanded)
          onExpand?.()
        }}
      >
        <Text typography="body/xs" {...sharedId(`transactionDate-${index}`)} style={columns.date}>
          {dateText(item)}
        </Text>
        <Cell
          style={columns.size}
          main={hasBedrooms ? bedroomsText(item, context) : size}
          ids={hasBedrooms ? [`transactionBedroom-${index}`, `transactionSize-${index}`] : [`transactionSize-${index}`]}
        >
          {hasBedrooms && size}
        </Cell>
        <Cell
          style={columns.price}
          main={soldForText(item, context)}
          ids={[`transactionPrice-${index}`, `transactionPsf-${index}`]}
          isStrong
        >
          {psfText(item, context)}
        </Cell>
      </Accordion.Header>
      <Accordion.Panel style={{paddingTop: 0}}>
        {isExpanded !== undefined ? (
          <View style={{gap: spacing('x2')}}>
            {mapTransactionItemAttribute(item, context).map(({id, title, value}) => (
              <View key={title} style={[styles.detail, {gap: spacing('x3')}]}>
                <Text typography="body/xs" color="text/active/secondary">
                  {title}
                </Text>
                <Text typography="body/xs" {...sharedId(id && `${id}-${index}`)} style={styles.value}>
                  {value}
                </Text>
              </View>
            ))}
          </View>
        ) : null}
      </Accordion.Panel>
    </Accordion>
  )
}

interface CellProps {
  main: string
  /** Of the text, and of what stands below it. */
  ids: string[]
  isStrong?: boolean
  style: object
  children: ReactNode
}

function Cell({main, ids, isStrong, style, children}: CellProps) {
  return (
    <View style={style}>
      <Text typography={isStrong ? 'label/s' : 'body/xs'} {...sharedId(ids[0])}>
        {main}
      </Text>
      {children ? (
        <Text typography="caption/xs" color="text/active/secondary" numberOfLines={2} {...sharedId(ids[1])}>
          {children}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  detail: {flexDirection: 'row', justifyContent: 'space-between'},
  value: {flexShrink: 1, textAlign: 'right'},
})
