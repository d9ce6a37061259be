import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {View} from '../../basics/view/View'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'

interface ButtonsFooterProps {
  children?: ReactNode
  /** Lies over the end of its parent. */
  isAbsolute?: boolean
  style?: StyleProp<ViewStyle>
}

export function ButtonsFooter({children, isAbsolute = true, style}: ButtonsFooterProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  const {bottom} = useSafeAreaInsets()
  return <View style={[styles.bar, isAbsolute && styles.pinned, {paddingBottom: bottom + 16}, style]}>{children}</View>
}

const dynamicStyle = createStyle(({colors}) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: colors.zv_border_active_secondary,
    backgroundColor: colors.zv_white,
  },
  pinned: {position: 'absolute', right: 0, bottom: 0, left: 0},
}))
