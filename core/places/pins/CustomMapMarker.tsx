import {StyleSheet, View, type ViewProps} from 'react-native'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {SvgMapPinBase} from './SvgMapPinBase'

interface CustomMapMarkerProps extends ViewProps {
  icon?: SvgIcon
  color?: ColorToken
  /** A letter, where there is no icon. */
  text?: string
  isSelected?: boolean
}

/** The tail of the pin, as a share of its height. */
const TAIL = 0.16

/** The pin of a place, on maps and beside its name in lists. */
export function CustomMapMarker({icon, color, text, isSelected = false, style, ...props}: CustomMapMarkerProps) {
  const vandra = useVandra()
  const side = isSelected ? 57 : 38
  const iconSide = isSelected ? 21 : 14
  return (
    <View {...props} style={[styles.pin, {width: side, height: side, paddingBottom: side * TAIL}, style]}>
      <View style={StyleSheet.absoluteFill}>
        <SvgMapPinBase width={side} height={side} {...(color && {fill: vandra.color(color)})} />
      </View>
      {icon ? (
        <Icon icon={icon} color="icon/static/primary" width={iconSide} height={iconSide} />
      ) : (
        <Text typography={isSelected ? 'label/l' : 'label/s'} color="text/static/primary">
          {text}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({pin: {alignItems: 'center', justifyContent: 'center'}})
