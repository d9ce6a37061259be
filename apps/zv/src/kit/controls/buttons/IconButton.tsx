import {useTheme} from '../../styles/theme'
import {GlyphButton, type GlyphButtonProps} from './GlyphButton'

/** A small dark square. */
export const IconButton = (props: GlyphButtonProps & {iconSize?: number}) => (
  <GlyphButton small color={useTheme().colors.zv_black} {...props} />
)
