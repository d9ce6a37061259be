import {StyleSheet} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {SearchField} from '@/design-system/text-field/SearchField'
import {Text} from '@/design-system/text/Text'

interface FilterSearchBarProps {
  id?: string
  text?: string
  placeholder?: string
  isSearchFieldDisabled?: boolean
  onClearButtonPress?: () => void
  onSearchFieldPress?: () => void
}

/** Shows what was chosen, and leads to choosing. */
export const FilterSearchBar = (props: FilterSearchBarProps) => (
  <SearchField currentLength={props.text?.length} disabled={props.isSearchFieldDisabled}>
    <SearchField.InputLayout
      role="button"
      aria-label={props.text || props.placeholder}
      onPress={() => props.onSearchFieldPress?.()}
      {...injectViewId(props.id)}
    >
      <Text typography="body/xs" color={props.text ? 'text/active/primary' : 'text/active/secondary'} numberOfLines={1} style={styles.text}>
        {props.text || props.placeholder}
      </Text>
    </SearchField.InputLayout>
    {/* This stands beside the field, not in it: a button has no other inside. */}
    <SearchField.InputLayout.ClearButton style={styles.clearButton} onPress={() => props.onClearButtonPress?.()} />
  </SearchField>
)

const styles = StyleSheet.create({
  text: {flex: 1, alignSelf: 'center', marginEnd: 46},
  clearButton: {position: 'absolute', top: 1, right: 1},
})
