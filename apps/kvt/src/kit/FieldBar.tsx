import type {ReactNode} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {BackButton} from '@/core/navigation/BackButton'
import {HEADER_HEIGHT, headerTop} from '@/core/navigation/barSizes'

/** Below the phone's status bar, while the field has one line: as high as a header with a title. */
export const FIELD_BAR_HEIGHT = HEADER_HEIGHT
export const FIELD_HEIGHT = 44
/** Of what people type, as large as what they read there once they have searched. */
export const FIELD_FONT_SIZE = 16
const AROUND = (HEADER_HEIGHT - FIELD_HEIGHT) / 2

interface FieldBarProps {
  onBack?: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A header with a field in place of a title. The field may grow, the way back stays beside its first line. */
export function FieldBar({onBack, style, children}: FieldBarProps) {
  const {top} = useSafeAreaInsets()
  return (
    <View style={[styles.bar, {paddingTop: headerTop(top) + AROUND}, style]}>
      <View style={styles.back}>
        <BackButton onPress={onBack} />
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingHorizontal: 16, paddingBottom: AROUND},
  back: {height: FIELD_HEIGHT, justifyContent: 'center'},
})
