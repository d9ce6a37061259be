import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {Surface} from '../surface/Surface'

export const ModalCard = ({children}: {children?: ReactNode}) => (
  <Surface backgroundColor="fill/transparency/primary" borderRadius="large" elevation="soft/down/medium" style={styles.card}>
    {children}
  </Surface>
)

const styles = StyleSheet.create({
  // Gives way in a low window. Where the device chooses all colours, only the outline is left of its edge.
  card: {flexShrink: 1, outlineWidth: 1, outlineStyle: 'solid', outlineColor: 'transparent'},
})
