import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'
import {useVandra} from '../../theme/useVandra'

const CHIP_MIN_WIDTH = 48

/** What the surfaces of all chips share. */
export function useChipSurface(style: StyleProp<ViewStyle>) {
  const {spacing, chipsBorderRadius} = useVandra()
  const inset = {paddingHorizontal: spacing('x3'), paddingVertical: spacing('x2'), gap: spacing('x2')}
  return {borderWidth: 1, borderRadius: chipsBorderRadius(), style: [styles.chip, inset, style]} as const
}

const styles = StyleSheet.create({
  chip: {flexDirection: 'row', justifyContent: 'center', alignSelf: 'flex-start', minWidth: CHIP_MIN_WIDTH, maxWidth: '100%'},
})
