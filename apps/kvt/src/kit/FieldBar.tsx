import type {ReactNode} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {headerTop} from '@/core/constants/layout'
import {BackButton} from '@/core/navigation/BackButton'

/** Below the phone's status bar, while the field has one line. */
export const FIELD_BAR_HEIGHT = 60
export const FIELD_HEIGHT = 44

interface FieldBarProps {
  onBack?: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A header with a field in place of a title. The field may grow, the way back stays beside its first line. */
export function FieldBar({onBack, style, children}: FieldBarProps) {
  const {top} = useSafeAreaInsets()
  return (
    <View style={[styles.bar, {paddingTop: headerTop(top) + 8}, style]}>
      <View style={styles.back}>
        <BackButton onPress={onBack} />
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'flex-start', gap: 8, paddingHorizontal: 12, paddingBottom: 8},
  back: {height: FIELD_HEIGHT, justifyContent: 'center'},
})
