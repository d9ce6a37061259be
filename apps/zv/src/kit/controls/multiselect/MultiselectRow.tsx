import {memo, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {Divider} from '@/design-system/divider/Divider'
import {Checkbox, type CheckedState} from '@/design-system/selection/checkbox/Checkbox'

export const ROW_HEIGHT = 48

export interface MultiselectOption {
  code: string
  description: string
  /** Those of the lines that a station is on. */
  colors?: readonly string[]
}

interface MultiselectRowProps<Option extends MultiselectOption> {
  item: Option
  label?: ReactNode
  checked: CheckedState
  onPress?: (item: Option) => void
  id?: string
  /** Sets the row off from those below. */
  divider?: boolean
}

function Row<Option extends MultiselectOption>({item, label, checked, onPress, id, divider}: MultiselectRowProps<Option>) {
  return (
    <>
      <Checkbox
        checked={checked}
        onCheckedChange={() => onPress?.(item)}
        suffixIcon={item.colors && <Stripes colors={item.colors} />}
        style={styles.row}
        {...injectViewId(id)}
      >
        <Checkbox.Label numberOfLines={2} style={!item.colors && styles.first} {...injectViewId(id && `${id}-body`)}>
          {label ?? item.description}
        </Checkbox.Label>
      </Checkbox>
      {divider ? <Divider style={styles.divider} {...injectViewId(id && `${id}-divider`)} /> : null}
    </>
  )
}

/** One of many choices, of which any number can be ticked. */
export const MultiselectRow = memo(Row) as typeof Row

const Stripes = ({colors}: {colors: readonly string[]}) => (
  <View style={styles.stripes}>
    {colors.map((backgroundColor, index) => (
      <View key={index} style={{flex: 1, backgroundColor}} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  // From the end to the start: the box stands where thumbs are.
  row: {flexDirection: 'row-reverse', alignItems: 'center', minHeight: ROW_HEIGHT, paddingVertical: 4, paddingHorizontal: 16},
  // In line with what stands above the list.
  first: {marginLeft: -12},
  divider: {marginHorizontal: 16, marginVertical: 4},
  stripes: {flexDirection: 'row', width: 24, height: 16, borderRadius: 4, overflow: 'hidden'},
})
