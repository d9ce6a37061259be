import type {StyleProp, ViewStyle} from 'react-native'
import {View} from '../../basics/view/View'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'

/** Separates facts that stand in one line. */
export function DividerDot({style, id}: {style?: StyleProp<ViewStyle>; id?: string}) {
  return <View id={id} style={[useTheme().getCurrentThemeStyle(dynamicStyle).dot, style]} />
}

const dynamicStyle = createStyle(({colors}) => ({
  dot: {width: 4, height: 4, marginLeft: 8, marginRight: 4, borderRadius: 4, backgroundColor: colors.zv_grey_medium},
}))
