import type {PressState} from '../internal/pressState'
import type {ColorToken} from '../theme/VandraTheme'

/** The usual tint of a pressed or hovered surface. */
export function DefaultSurfaceForeground({pressed, hovered}: PressState): ColorToken | undefined {
  if (pressed) return 'fill/pressed/primary'
  return hovered ? 'fill/hover/primary' : undefined
}
