import type {ReactNode} from 'react'
import type {StyleProp, ViewProps, ViewStyle} from 'react-native'
import {Button, type ButtonProps} from '@/design-system/button/Button'
import {compound} from '@/design-system/internal/compound'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text, type TextProps} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

interface ListingAttributePreviewProps extends Omit<ViewProps, 'style'> {
  /** A press anywhere on the section; only then does it look like something to press. */
  onPress?: () => void
  /** Without it the content runs to the edges of the screen. */
  withPadding?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

function Frame({withPadding = true, style, onPress, ...props}: ListingAttributePreviewProps) {
  const {spacing} = useVandra()
  const framed = [{paddingVertical: spacing('x5'), paddingHorizontal: withPadding ? spacing('x4') : 0}, style]
  if (!onPress) return <Surface backgroundColor="surface" {...props} style={framed} />
  return (
    <Surface.Pressable
      role="button"
      backgroundColor="surface"
      foregroundColor={DefaultSurfaceForeground}
      {...(props as object)}
      style={framed}
      onPress={onPress}
    />
  )
}

function Title({style, ...props}: TextProps) {
  const {spacing} = useVandra()
  return (
    <Text typography="title/xs" numberOfLines={2} role="heading" aria-level={2} style={[{marginBottom: spacing('x2')}, style]} {...props} />
  )
}

function MoreButton({text, style, ...props}: ButtonProps & {text: string}) {
  const {spacing} = useVandra()
  return (
    <Button type="secondary" small {...props} size="medium" style={[{alignSelf: 'flex-start', marginTop: spacing('x3')}, style]}>
      <Button.Text>{text}</Button.Text>
    </Button>
  )
}

/** The frame of a section: a title, a short look at the content, and a button to the rest of it. */
export const ListingAttributePreview = compound('ListingAttributePreview', Frame, {Title, Button: MoreButton})
