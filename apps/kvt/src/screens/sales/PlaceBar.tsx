/*
 * Draws the bar above the sales of a place: a way back, a button with the place's name, and a chip
 * for the filters. The chip is active and tells their number once at least one is applied. It
 * keeps no state, and every press goes to a handler of the parent.
 */
import {StyleSheet} from 'react-native'
import {Chip} from '@/design-system/chip/Chip'
import {FieldBar} from '@kvt/kit/FieldBar'
import {FieldButton} from '@kvt/kit/FieldButton'
import {getAppliedFilterCount, type TransactionSearch} from '@kvt/search/TransactionSearch'
import {t} from './texts'

interface PlaceBarProps {
  search: TransactionSearch
  onBack: () => void
  onPlacePress: () => void
  onFilterPress: () => void
}

/** Whose sales these are; each of its parts changes them. */
export function PlaceBar({search, onBack, onPlacePress, onFilterPress}: PlaceBarProps) {
  const count = getAppliedFilterCount(search.propertyConfig)
  return (
    <FieldBar onBack={onBack}>
      <FieldButton onPress={onPlacePress}>{search.name}</FieldButton>
      <Chip active={count > 0} style={styles.filters} onPress={onFilterPress}>
        <Chip.Text>{count ? t('filters_count', {count}) : t('filters')}</Chip.Text>
      </Chip>
    </FieldBar>
  )
}

const styles = StyleSheet.create({filters: {alignSelf: 'center'}})
