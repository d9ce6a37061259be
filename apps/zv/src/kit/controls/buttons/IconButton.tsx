import {Touchable, type TouchableProps} from '../../basics/touchable/Touchable'
import type {GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {useTheme} from '../../styles/theme'

interface IconButtonProps extends Omit<TouchableProps, 'children'> {
  icon: GlyphName
  iconSize?: number
  'aria-label': string
}

/** A small dark square. */
export function IconButton({icon, iconSize = 16, style, ...props}: IconButtonProps) {
  const {colors} = useTheme()
  return (
    <Touchable {...props} style={[{alignSelf: 'center', padding: 8, borderRadius: 8, backgroundColor: colors.zv_black}, style]}>
      <IconConsumer name={icon} style={{fontSize: iconSize, color: colors.zv_white}} />
    </Touchable>
  )
}
