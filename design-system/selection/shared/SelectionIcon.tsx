import type {ReactNode} from 'react'
import {copyIcon} from '../../internal/copyIcon'
import {useVandra} from '../../theme/useVandra'
import type {ColorToken} from '../../theme/VandraTheme'

export interface SelectionIconProps {
  /** The one icon to draw. */
  children: ReactNode
  iconSize?: number
  fill?: string
  testID?: string
}

/** The caller's icon in the size and colour of its place. */
export function SelectionIcon({children, iconSize, color: token, ...props}: SelectionIconProps & {color?: ColorToken}) {
  const {color} = useVandra()
  return copyIcon(children, {width: iconSize, height: iconSize, fill: color(token), ...props})
}
