import type {ReactElement} from 'react'
import {FlatList, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import {useVandra} from '@/design-system/theme/useVandra'
import {ListingCard, type ListingCardProps} from './ListingCard'

interface ListingCardRowProps extends Omit<ListingCardProps, 'listing'> {
  listings: readonly ListingFacts[]
  /** Of the cards, each with its place. */
  testID?: string
  onScrollBeginDrag?: () => void
  /** Follows the last of them. */
  end?: ReactElement
}

/** Homes side by side. */
export function ListingCardRow({listings, testID, onScrollBeginDrag, end, ...card}: ListingCardRowProps) {
  const {spacing} = useVandra()
  return (
    <FlatList
      horizontal
      role="list"
      data={listings}
      keyExtractor={({id}) => String(id)}
      initialNumToRender={3}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{paddingHorizontal: spacing('x4'), paddingVertical: spacing('x1'), gap: spacing('x3')}}
      ListFooterComponent={end && <View role="listitem">{end}</View>}
      onScrollBeginDrag={onScrollBeginDrag}
      renderItem={({item, index}) => (
        <View role="listitem" {...sharedId(testID && `${testID}-${index}`)}>
          <ListingCard {...card} listing={item} />
        </View>
      )}
    />
  )
}
