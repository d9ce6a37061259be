import {useState, type ComponentRef, type Ref} from 'react'
import type {Text as PlatformText, StyleProp, TextProps as PlatformTextProps, TextStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {pressProps} from '@/design-system/text/pressProps'
import {Text as VandraText} from '@/design-system/text/Text'
import {growing} from './growing'
import {useTextConfig} from './TextConfigProvider'
import {TextType} from './TextType'

export interface TextProps extends Omit<PlatformTextProps, 'id'> {
  id?: string
  type?: TextType
  color?: string
  /** The style added while a finger is on a text that can be pressed. */
  highlightStyle?: StyleProp<TextStyle>
  ref?: Ref<ComponentRef<typeof PlatformText>>
}

/** The design system's text, in one of the kit's named styles. */
export function Text(props: TextProps) {
  return props.onPress ? <PressableText {...props} onPress={props.onPress} /> : <PlainText {...props} />
}

Text.types = TextType

function PlainText({id, type = TextType.BodyTextRegular, color, style, highlightStyle: _pressedOnly, ...props}: TextProps) {
  const {theme} = useTextConfig()
  return (
    <VandraText {...growing} suppressHighlighting {...props} style={[theme[type], color ? {color} : null, style]} {...injectViewId(id)} />
  )
}

function PressableText({onPress, style, highlightStyle, ...props}: TextProps & Required<Pick<TextProps, 'onPress'>>) {
  const [pressed, setPressed] = useState(false)
  return <PlainText {...pressProps(onPress, setPressed)} {...props} style={[style, pressed && highlightStyle]} />
}
