import {FlatList} from 'react-native'
import {dismissMode} from '@/core/keyboard/dismissMode'
import {ANY_CODE} from '@/core/market-data/codes'
import {type MultiselectOption, MultiselectRow} from './MultiselectRow'

interface MultiselectListProps<Option extends MultiselectOption> {
  data: readonly Option[]
  selectedCodes: readonly string[]
  /** In place of whether its code is among the selected ones. */
  getIsItemSelected?: (item: Option) => boolean
  getItemDisplayName?: (item: Option) => string
  onItemPress?: (item: Option) => void
  /** The row for all of them is ticked for some only. */
  isPartiallySelected?: boolean
  id?: string
}

/** A long list to tick things in, also while a keyboard is open above it. */
export function MultiselectList<Option extends MultiselectOption>({
  data,
  selectedCodes,
  getIsItemSelected = ({code}) => selectedCodes.includes(code),
  getItemDisplayName,
  onItemPress,
  isPartiallySelected,
  id,
}: MultiselectListProps<Option>) {
  return (
    <FlatList
      data={data}
      extraData={selectedCodes}
      keyExtractor={({code, description}) => `${code}-${description}`}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dismissMode}
      showsVerticalScrollIndicator={false}
      initialNumToRender={20}
      renderItem={({item, index}) => {
        const isSelected = getIsItemSelected(item)
        const isForAll = item.code === ANY_CODE
        return (
          <MultiselectRow
            item={item}
            label={getItemDisplayName?.(item)}
            checked={isSelected && isForAll && isPartiallySelected ? 'indeterminate' : isSelected}
            divider={isForAll}
            onPress={onItemPress}
            id={id && `${id}-${index}`}
          />
        )
      }}
    />
  )
}
