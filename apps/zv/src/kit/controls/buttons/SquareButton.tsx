/*
 * Turns a theme's name into the colour and fill of a `GlyphButton`.
 */
import {useVandra} from '@/design-system/theme/useVandra'
import {useTheme} from '../../styles/theme'
import {GlyphButton, type GlyphButtonProps} from './GlyphButton'

interface SquareButtonProps extends GlyphButtonProps {
  theme?: 'PRIMARY_FILLED' | 'PRIMARY' | 'GREY_FILLED' | 'GREY'
}

export function SquareButton({theme = 'PRIMARY_FILLED', ...props}: SquareButtonProps) {
  const {colors} = useTheme()
  const {color} = useVandra()
  // Names are read by their parts: `GREY_FILLED` lacks `PRIMARY`, so it is grey, and has `FILLED`,
  // so its ground is coloured.
  const accent = theme.includes('PRIMARY') ? color('buttons/fill') : colors.zv_grey_darker
  return <GlyphButton {...props} color={accent} isFilled={theme.includes('FILLED')} />
}
