/*
 * Draws a glyph in a bordered square of one colour. Filled, the ground has that colour and the
 * glyph is white; otherwise the two swap, and the border keeps the colour. The paint comes after
 * the caller's `style`, so ground, border and opacity can't be changed from there.
 */
import {injectViewId} from '@/core/automation/injectViewId'
import type {IconBasedButtonProps} from '@/design-system/button/IconBasedButton'
import {IconButton} from '@/design-system/button/IconButton'
import type {GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {useTheme} from '../../styles/theme'
import {painted} from './painted'

export interface GlyphButtonProps extends Omit<IconBasedButtonProps, 'id' | 'children' | 'type' | 'appearance' | 'size'> {
  id?: string
  icon: GlyphName
}

/**
 * Kept out of the exported props, so each button built on this one decides what its own callers
 * may set.
 */
interface Look {
  color: string
  isFilled?: boolean
  iconSize?: number
}

/** The design system's icon button as a square, with a glyph of the icon font. */
export function GlyphButton({id, icon, color, isFilled = true, iconSize = 16, disabled, style, ...props}: GlyphButtonProps & Look) {
  const {zv_white: white} = useTheme().colors
  return (
    <IconButton
      {...props}
      type="tertiary"
      borderRadius="small"
      disabled={disabled}
      style={[style, painted({fill: isFilled ? color : white, edge: color}, disabled)]}
      {...injectViewId(id)}
    >
      <IconConsumer name={icon} size={iconSize} color={isFilled ? white : color} />
    </IconButton>
  )
}
