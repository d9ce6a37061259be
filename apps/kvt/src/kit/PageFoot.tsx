import type {ReactNode} from 'react'
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Surface} from '@/design-system/surface/Surface'

const INSET = 12

/** What stays at hand below a page that scrolls. */
export function PageFoot({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) {
  const {bottom} = useSafeAreaInsets()
  return (
    <Surface backgroundColor="surface" elevation="soft/up/small" style={[styles.foot, {paddingBottom: INSET + bottom}, style]}>
      {children}
    </Surface>
  )
}

const styles = StyleSheet.create({foot: {gap: 8, paddingTop: INSET, paddingHorizontal: 16}})
