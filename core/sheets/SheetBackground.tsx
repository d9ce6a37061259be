import type {BottomSheetBackgroundProps} from '@gorhom/bottom-sheet'
import {View} from 'react-native'
import {themedStyles} from '@/design-system/theme/themedStyles'

/** The library's own is read out, in English. */
export function SheetBackground({pointerEvents, style}: BottomSheetBackgroundProps) {
  const styles = useStyles()
  return <View style={[styles.background, style, {pointerEvents}]} />
}

const useStyles = themedStyles(({color}) => ({background: {backgroundColor: color('surface'), borderRadius: 15}}))
