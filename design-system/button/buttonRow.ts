import {StyleSheet} from 'react-native'

/** Buttons side by side, equally wide. With enlarged texts they stand one below the other, so that each can be read. */
export const buttonRow = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  button: {flexGrow: 1, minWidth: '47.5%'},
})
