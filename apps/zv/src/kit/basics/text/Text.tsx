import {useState, type ComponentRef, type Ref} from 'react'
import {Text as PlatformText, type StyleProp, type TextProps as PlatformTextProps, type TextStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {isLive} from '@/design-system/internal/isLive'
import {LiveText} from '@/design-system/internal/Live'
import {pressProps} from '@/design-system/text/pressProps'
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

/** Text in one of the kit's named styles. It keeps its size whatever font size the phone asks for. */
export function Text(props: TextProps) {
  return props.onPress ? <PressableText {...props} onPress={props.onPress} /> : <PlainText {...props} />
}

Text.types = TextType

function PlainText({id, type = TextType.BodyTextRegular, color, style, highlightStyle: _pressedOnly, ...props}: TextProps) {
  const {theme} = useTextConfig()
  const Host = isLive(props) ? LiveText : PlatformText
  return (
    <Host
      allowFontScaling={false}
      suppressHighlighting
      {...props}
      style={[theme[type], color ? {color} : null, style]}
      {...injectViewId(id)}
    />
  )
}

function PressableText({onPress, style, highlightStyle, ...props}: TextProps & Required<Pick<TextProps, 'onPress'>>) {
  const [pressed, setPressed] = useState(false)
  return <PlainText {...pressProps(onPress, setPressed)} {...props} style={[style, pressed && highlightStyle]} />
}
