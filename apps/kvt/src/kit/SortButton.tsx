import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {CardSheet} from '@/core/sheets/CardSheet'
import {Icon} from '@/design-system/icon/Icon'
import {FilterTimelineSortOutline} from '@/design-system/icons/FilterTimelineSortOutline'
import {RadioGroup} from '@/design-system/selection/radio-group/RadioGroup'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'

const TITLE = 'Sort'

interface SortButtonProps<Order extends string> {
  /** Each with its name. */
  orders: readonly (readonly [Order, string])[]
  current: Order
  onChange: (order: Order) => void
}

/** Names the order that a list stands in, and opens the others. */
export function SortButton<Order extends string>({orders, current, onChange}: SortButtonProps<Order>) {
  const [isOpen, setOpen] = useState<boolean>()
  const name = orders.find(([order]) => order === current)?.[1]
  return (
    <>
      <Surface.Pressable
        role="button"
        aria-label={`${TITLE}: ${name}`}
        aria-haspopup="dialog"
        foregroundColor={DefaultSurfaceForeground}
        borderRadius="small"
        style={styles.button}
        onPress={() => setOpen(true)}
      >
        <Icon icon={FilterTimelineSortOutline} width={20} height={20} />
        <Text typography="label/s">{name}</Text>
      </Surface.Pressable>
      {isOpen !== undefined && (
        <CardSheet isVisible={isOpen} title={TITLE} onClosePress={() => setOpen(false)}>
          <RadioGroup
            value={current}
            onValueChange={(order: Order) => {
              setOpen(false)
              onChange(order)
            }}
          >
            {orders.map(([order, title]) => (
              <RadioGroup.Radio key={order} value={order}>
                <RadioGroup.Radio.Label>{title}</RadioGroup.Radio.Label>
              </RadioGroup.Radio>
            ))}
          </RadioGroup>
        </CardSheet>
      )}
    </>
  )
}

const styles = StyleSheet.create({button: {flexDirection: 'row', alignItems: 'center', gap: 4, padding: 8}})
