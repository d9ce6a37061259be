import type {Ref} from 'react'
import {Text, type HostInstance, type TextProps} from 'react-native'
import {ICONS_LIST} from './Icon'

const FIRST_GLYPH = 0xe000

export interface IconConsumerIconSetProps extends Omit<TextProps, 'children'> {
  ref?: Ref<HostInstance>
  name: string
  size?: number
  color?: string
}

/** One character of the icon font. Screen readers pass over it unless it has a label. */
export function IconConsumerIconSet({name, size, color, style, ...props}: IconConsumerIconSetProps) {
  return (
    <Text
      allowFontScaling={false}
      aria-hidden={!(props.accessibilityLabel ?? props['aria-label'])}
      {...props}
      style={[{fontSize: size, color}, style, {fontFamily: 'IconConsumer', fontWeight: 'normal', fontStyle: 'normal'}]}
    >
      {String.fromCodePoint(FIRST_GLYPH + ICONS_LIST.indexOf(name))}
    </Text>
  )
}
