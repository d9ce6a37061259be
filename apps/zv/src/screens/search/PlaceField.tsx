import {observer} from 'mobx-react-lite'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {SearchField} from '@/design-system/text-field/SearchField'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {formatSelectionText} from '@zv/criteria/formatSelectionText'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {splitCount} from '@zv/navigation/bars/NavigationBarTitleAnimated'

interface PlaceFieldProps {
  searchCriteria: SearchCriteria
  /** Shown while the whole market is searched. */
  placeholder: string
  disabled?: boolean
  onPress: () => void
  onClear: () => void
  style?: StyleProp<ViewStyle>
  fieldProps?: object
  textProps?: object
  clearProps?: object
}

/** Where is searched. It looks like a field and leads to the page where places are chosen. */
export const PlaceField = observer(function PlaceField(props: PlaceFieldProps) {
  const {searchCriteria, placeholder, disabled, onPress, onClear, style, fieldProps, textProps, clearProps} = props
  const {t} = useLocale()
  const place = searchCriteria.autoSuggestionItem
  const hasPlace = Boolean(place?.objectId)
  // Links may name a place by its code alone.
  const text = (hasPlace ? formatSelectionText(place!).replace(/[‘’]/g, "'") : placeholder) || t('search_location_hint')
  const [places, count] = splitCount(text, t('filter_search_selected', {selection: '', number: 0}))

  return (
    <SearchField currentLength={hasPlace && !disabled ? text.length : 0} disabled={disabled} style={style}>
      <SearchField.InputLayout role="button" aria-label={text} onPress={onPress} {...fieldProps}>
        <View style={styles.text}>
          <Text typography="body/xs" numberOfLines={1} style={styles.places} {...textProps}>
            {places}
          </Text>
          <Text typography="body/xs" style={styles.count}>
            {count}
          </Text>
        </View>
      </SearchField.InputLayout>
      {/* This stands beside the field, not in it: a button has no other inside. */}
      <SearchField.InputLayout.ClearButton
        aria-label={t('clear')}
        borderRadius="full"
        style={styles.clearButton}
        onPress={onClear}
        {...clearProps}
      />
    </SearchField>
  )
})

const styles = StyleSheet.create({
  text: {flex: 1, flexDirection: 'row', alignSelf: 'center', marginEnd: 46},
  places: {flexShrink: 1},
  count: {flexShrink: 0},
  clearButton: {position: 'absolute', top: 1, right: 1},
})
