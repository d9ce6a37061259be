import type {StyleProp, ViewStyle} from 'react-native'
import {FloatingText} from '../../basics/text/FloatingText'
import {Text} from '../../basics/text/Text'
import {View} from '../../basics/view/View'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'

export interface PlaceholderData {
  /** Stays in front of the rotating texts. It brings the blank between them, which Thai has not. */
  prefix?: string
  floatingData: readonly string[]
}

interface AnimatedPlaceholderProps {
  id?: string
  data?: PlaceholderData
  style?: StyleProp<ViewStyle>
}

/** Suggests one search after the other. */
export function AnimatedPlaceholder({id, data, style}: AnimatedPlaceholderProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  if (!data) return null
  return (
    <View id={id} style={[styles.row, style]}>
      {data.prefix ? (
        <Text numberOfLines={1} color={colors.zv_text_neutral_primary_v2} style={styles.prefix}>
          {data.prefix}
        </Text>
      ) : null}
      <FloatingText data={data.floatingData} numberOfLines={1} color={colors.zv_text_neutral_primary_v2} style={styles.floating} />
    </View>
  )
}

const dynamicStyle = createStyle(() => ({
  row: {flex: 1, flexDirection: 'row', alignItems: 'center', paddingStart: 6, pointerEvents: 'none'},
  prefix: {paddingStart: 4},
  floating: {flex: 1},
}))
