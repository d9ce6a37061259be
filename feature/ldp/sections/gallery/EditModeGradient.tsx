/*
 * Lays a grey veil over the gallery that is clear in the middle and dense at the top and bottom.
 * It takes the size of the whole window, so a lower frame that clips it shows just a part of the
 * gradient.
 */
import {StyleSheet, useWindowDimensions} from 'react-native'
import {Defs, LinearGradient, Rect, Stop, Svg} from '@/platform/svg'

/** Holds a gallery back while its listing is being edited. */
export function EditModeGradient() {
  const window = useWindowDimensions()
  return (
    <Svg {...window} style={styles.cover}>
      <Defs>
        <LinearGradient id="edit-mode" x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor="#98989A" />
          <Stop offset={0.5} stopColor="rgb(44,44,44)" stopOpacity={0} />
          <Stop offset={1} stopColor="#98989A" />
        </LinearGradient>
      </Defs>
      <Rect width={window.width} height={window.height} fill="url(#edit-mode)" />
    </Svg>
  )
}

/**
 * Without pointerEvents "none" the veil would catch the swipes meant for the pages below.
 */
const styles = StyleSheet.create({cover: {position: 'absolute', zIndex: 1, pointerEvents: 'none'}})
