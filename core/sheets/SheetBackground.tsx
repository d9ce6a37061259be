import type {BottomSheetBackgroundProps} from '@gorhom/bottom-sheet'
import {StyleSheet, View} from 'react-native'

/** The library's own is read out, in English. */
export const SheetBackground = ({pointerEvents, style}: BottomSheetBackgroundProps) => (
  <View style={[styles.background, style, {pointerEvents}]} />
)

const styles = StyleSheet.create({background: {backgroundColor: 'white', borderRadius: 15}})
