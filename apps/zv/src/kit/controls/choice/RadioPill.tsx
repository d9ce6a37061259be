import type {StyleProp, ViewStyle} from 'react-native'
import {Text} from '../../basics/text/Text'
import {Touchable} from '../../basics/touchable/Touchable'
import {View} from '../../basics/view/View'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'

interface RadioPillProps {
  selected: boolean
  label: string
  subLabel?: string
  /** Told the opposite of `selected` with every press. */
  onChange: (selected: boolean) => void
  style?: StyleProp<ViewStyle>
  id?: string
}

/** One answer to a question, in a box of its own. */
export function RadioPill({selected, label, subLabel, onChange, style, id}: RadioPillProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  return (
    <Touchable id={id} accessibilityRole="radio" aria-checked={selected} style={[styles.box, style]} onPress={() => onChange(!selected)}>
      <View style={styles.circle}>{selected ? <View style={styles.dot} /> : null}</View>
      <View style={styles.labels}>
        <Text type={Text.types.BodyTextBigBold} color={colors.zv_grey_darker}>
          {label}
        </Text>
        {subLabel ? (
          <Text type={Text.types.BodyTextBigBold} color={colors.zv_grey_dark}>
            {subLabel}
          </Text>
        ) : null}
      </View>
    </Touchable>
  )
}

const dynamicStyle = createStyle(({colors}) => ({
  box: {flexDirection: 'row', gap: 18, padding: 18, borderWidth: 1, borderRadius: 8, borderColor: colors.zv_grey},
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    marginTop: 2,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: colors.zv_grey_darker,
  },
  dot: {width: 10, height: 10, borderRadius: 5, backgroundColor: colors.zv_grey_darker},
  labels: {flex: 1},
}))
