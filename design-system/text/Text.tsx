import type {Ref} from 'react'
import {Text as PlatformText, type HostInstance, type StyleProp, type TextProps as PlatformTextProps, type TextStyle} from 'react-native'
import {isLive} from '../internal/isLive'
import {LiveText} from '../internal/Live'
import {useVandra} from '../theme/useVandra'
import type {ColorToken, TypographyToken} from '../theme/VandraTheme'
import {unbroken} from './unbroken'

export type TextProps = Omit<PlatformTextProps, 'style'> & {
  ref?: Ref<HostInstance>
  typography?: TypographyToken
  color?: ColorToken
  underline?: boolean
  strikethrough?: boolean
  style?: StyleProp<TextStyle>
}

function decorationLine(underline: boolean, strikethrough: boolean): TextStyle | undefined {
  if (underline && strikethrough) return {textDecorationLine: 'underline line-through'}
  if (underline) return {textDecorationLine: 'underline'}
  return strikethrough ? {textDecorationLine: 'line-through'} : undefined
}

export function Text({
  typography = 'body/m',
  color = 'text/active/primary',
  underline = false,
  strikethrough = false,
  style,
  children,
  ...props
}: TextProps) {
  const vandra = useVandra()
  const Host = isLive(props) ? LiveText : PlatformText
  return (
    <Host
      // A heading without a level may be one of any.
      aria-level={props.role === 'heading' ? 1 : undefined}
      {...props}
      style={[vandra.typography(typography), {color: vandra.color(color)}, decorationLine(underline, strikethrough), style]}
    >
      {unbroken(children)}
    </Host>
  )
}
