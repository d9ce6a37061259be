import type {ReactNode} from 'react'
import {FlatList, View} from 'react-native'
import {useVandra} from '@/design-system/theme/useVandra'

interface CardRowProps<Item> {
  items: readonly Item[]
  renderCard: (item: Item) => ReactNode
  testID: string
}

/** Cards side by side, which run to the edges of the screen. */
export function CardRow<Item extends {id: number | string}>({items, renderCard, testID}: CardRowProps<Item>) {
  const {spacing} = useVandra()
  return (
    <FlatList
      horizontal
      role="list"
      testID={testID}
      data={items}
      keyExtractor={({id}) => String(id)}
      initialNumToRender={3}
      showsHorizontalScrollIndicator={false}
      style={{marginHorizontal: -spacing('x4')}}
      contentContainerStyle={{paddingHorizontal: spacing('x4'), paddingVertical: spacing('x1'), gap: spacing('x3')}}
      renderItem={({item}) => <View role="listitem">{renderCard(item)}</View>}
    />
  )
}
