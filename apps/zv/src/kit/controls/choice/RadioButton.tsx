import type {StyleProp, ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '../../basics/text/Text'
import {Touchable} from '../../basics/touchable/Touchable'
import {View} from '../../basics/view/View'
import {useTheme} from '../../styles/theme'
import {dynamicStyle, type RadioOption} from './radioStyle'

interface RadioButtonProps {
  selected?: boolean
  disabled?: boolean
  /** The style of the row; in the new design, of the circle. */
  style?: StyleProp<ViewStyle>
  option?: RadioOption
  onPress?: (code: string) => void
  id?: string
  /** The design system's look, where only the circle can be pressed. */
  withNewDesign?: boolean
}

export function RadioButton({selected = false, disabled = false, style, option, onPress, id, withNewDesign}: RadioButtonProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const description = option?.description ? (
    <Text type={Text.types.BodyTextSmallRegular} style={[styles.title, disabled && {color: colors.zv_grey_medium}]}>
      {option.description}
    </Text>
  ) : null
  const radio = {
    accessibilityRole: 'radio',
    'aria-checked': selected,
    'aria-label': option?.description,
    disabled,
    onPress: () => onPress?.(option?.code ?? ''),
  } as const

  if (withNewDesign) {
    return (
      <Surface style={styles.container}>
        {description}
        <Surface.Pressable
          {...radio}
          borderWidth={1}
          borderRadius="full"
          backgroundColor="fill/neutral/secondary"
          borderColor={selected ? 'border/active/tertiary' : 'border/active/primary'}
          foregroundColor={DefaultSurfaceForeground}
          style={[styles.buttonContainer, style]}
          {...injectViewId(id)}
        >
          {selected ? <Surface style={styles.selectedContainer} borderRadius="full" backgroundColor="fill/active/tertiary" /> : null}
        </Surface.Pressable>
      </Surface>
    )
  }

  const color = disabled ? colors.zv_grey_medium : selected ? colors.zv_black : colors.zv_grey_dark
  return (
    <Touchable {...radio} style={[styles.container, style]} id={id}>
      {description}
      <View style={[styles.button, {borderColor: color}]}>
        {selected ? <View style={[styles.selected, {backgroundColor: color}]} /> : null}
      </View>
    </Touchable>
  )
}
