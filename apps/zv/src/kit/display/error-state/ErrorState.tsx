import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {compound} from '@/design-system/internal/compound'
import {Text, type TextProps} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {Image, type ImageProps} from '../../basics/image/Image'
import {View, type ViewProps} from '../../basics/view/View'
import {NoResultImage} from '../../images/images'

function Container({style, ...props}: ViewProps) {
  const {spacing} = useVandra()
  return <View {...props} style={[{paddingHorizontal: spacing('x8'), paddingVertical: spacing('x4')}, style]} />
}

interface ContentProps extends TextProps {
  text?: string
  /** What stands under the message: a button, a subtitle. */
  children?: ReactNode
}

const Content = ({text, style, children, ...props}: ContentProps) => (
  <>
    <Text typography="label/l" numberOfLines={2} {...props} style={[styles.text, style]}>
      {text}
    </Text>
    {children}
  </>
)

interface IllustrationProps extends Omit<ImageProps, 'source'> {
  imageSource?: ImageProps['source']
}

function Illustration({imageSource = NoResultImage, style, ...props}: IllustrationProps) {
  const {borderRadius} = useVandra()
  return (
    <Image contentFit="contain" {...props} source={imageSource} style={[styles.image, {borderRadius: borderRadius('medium')}, style]} />
  )
}

const styles = StyleSheet.create({
  text: {textAlign: 'center'},
  image: {alignSelf: 'center', width: '100%', aspectRatio: 1.5},
})

/** A panel for what failed to load: a picture, a message, room for a way out. */
export const ErrorState = compound('ErrorState', Container, {Content, Illustration})
