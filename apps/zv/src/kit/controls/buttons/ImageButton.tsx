import {Image, type ImageProps} from '../../basics/image/Image'
import {Text} from '../../basics/text/Text'
import {Touchable, type TouchableProps} from '../../basics/touchable/Touchable'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'

interface ImageButtonProps extends Omit<TouchableProps, 'children'> {
  title?: string
  image?: ImageProps['source']
}

export function ImageButton({title, image, style, ...props}: ImageButtonProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  return (
    <Touchable {...props} style={[styles.image, style]}>
      <Text type={Text.types.BodyTextSmallRegular} color={colors.zv_teal_lightest}>
        {title}
      </Text>
      <Image source={image} contentFit="contain" style={styles.imagePicture} />
    </Touchable>
  )
}
