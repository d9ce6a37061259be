import type {ComponentType} from 'react'
import {useVandra} from '../theme/useVandra'
import type {ColorToken} from '../theme/VandraTheme'

/** What every icon of the icon set takes. */
export type SvgIcon = ComponentType<{id?: string; testID?: string; fill?: string; width?: number; height?: number}>

type IconProps = {
  icon: SvgIcon
  color?: ColorToken
  width?: number
  height?: number
  id?: string
  testID?: string
}

export function Icon({icon: Glyph, color = 'icon/active/primary', width = 24, height = 24, ...props}: IconProps) {
  const vandra = useVandra()
  return <Glyph {...props} fill={vandra.color(color)} width={width} height={height} />
}
