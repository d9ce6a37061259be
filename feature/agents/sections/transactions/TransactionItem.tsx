/*
 * Draws one row with a count in a box, a title and an optional caption. Whether the row can be
 * pressed follows from onPress alone, which sets the role, the disabled state and the chevron
 * together.
 */
import {StyleSheet, View} from 'react-native'
import {Card} from '@/design-system/card/Card'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

interface TransactionItemProps {
  title: string
  count: number
  /**
   * An empty caption counts as none. The row tests it with a ternary because React Native does not
   * accept a bare empty string outside a Text.
   */
  caption?: string
  /**
   * Leave it out for a row that leads nowhere: it is then disabled, has no button role and shows
   * no chevron.
   */
  onPress?: () => void
}

/** How many deals of one kind there were. */
export function TransactionItem({title, count, caption, onPress}: TransactionItemProps) {
  const {spacing} = useVandra()
  return (
    <Surface.Pressable
      role={onPress && 'button'}
      disabled={!onPress}
      testID="transaction-item-container"
      borderRadius="medium"
      foregroundColor={DefaultSurfaceForeground}
      style={[styles.row, {gap: spacing('x3')}]}
      onPress={onPress}
    >
      <Card testID="transaction-item-count" style={styles.count}>
        <Text typography="title/xs" testID="transaction-item-count-text">
          {count}
        </Text>
      </Card>
      <View testID="transaction-item-content" style={[styles.texts, {gap: spacing('x1')}]}>
        <Text typography="label/s" testID="transaction-item-title">
          {title}
        </Text>
        {caption ? (
          <Text typography="caption/xs" color="text/active/secondary" testID="transaction-item-caption">
            {caption}
          </Text>
        ) : null}
      </View>
      {onPress && <Icon icon={ChevronRightSmallOutline} width={20} height={20} testID="transaction-item-chevron" />}
    </Surface.Pressable>
  )
}

/**
 * The box has a fixed size, so titles line up from row to row whatever the number of digits.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  count: {width: 60, height: 60, alignItems: 'center', justifyContent: 'center'},
  texts: {flex: 1},
})
