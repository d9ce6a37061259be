import type {Ref} from 'react'
import {Text, type HostInstance, type TextProps} from 'react-native'
import glyphMap from './generated/glyphMap.json'

export interface IconConsumerIconSetProps extends Omit<TextProps, 'children'> {
  ref?: Ref<HostInstance>
  name: keyof typeof glyphMap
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
      {String.fromCodePoint(glyphMap[name])}
    </Text>
  )
}
