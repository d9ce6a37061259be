/*
 * Draws a pressable blue card with its title above a picture. A caller's props can replace the
 * role, radius and foreground, since they are spread after them, and the caller's `style` can
 * replace the blue.
 */
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import type {SurfacePressableProps} from '@/design-system/surface/SurfacePressable'
import {Text} from '@/design-system/text/Text'
import {Image, type ImageProps} from '../../basics/image/Image'
import {useTheme} from '../../styles/theme'

/**
 * The children are the title and picture drawn here, and `style` is a plain value because it joins
 * an array below.
 */
interface ImageButtonProps extends Omit<SurfacePressableProps, 'id' | 'style' | 'children'> {
  id?: string
  title?: string
  image?: ImageProps['source']
  style?: StyleProp<ViewStyle>
}

export function ImageButton({id, title, image, style, ...props}: ImageButtonProps) {
  const {colors} = useTheme()
  return (
    <Surface.Pressable
      role="button"
      borderRadius="small"
      foregroundColor={DefaultSurfaceForeground}
      {...props}
      style={[styles.button, {backgroundColor: colors.zv_brand_primary_blue}, style]}
      {...injectViewId(id)}
    >
      <Text typography="body/xs" style={{color: colors.zv_teal_lightest}}>
        {title}
      </Text>
      <Image source={image} contentFit="contain" style={styles.picture} />
    </Surface.Pressable>
  )
}

/**
 * The fixed height gives the picture's `flex: 1` something to fill: it gets what is left of 140
 * after 12 of padding, the title and a margin of 16.
 */
const styles = StyleSheet.create({
  button: {height: 140, paddingTop: 12, paddingHorizontal: 12},
  picture: {flex: 1, marginTop: 16},
})
