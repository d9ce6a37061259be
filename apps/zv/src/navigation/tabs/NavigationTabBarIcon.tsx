/*
 * Draws a tab's icon with one of two glyphs, by whether the tab is focused. Focus changes nothing
 * else here: color and size are used as given.
 */
import type {GlyphName} from '@zv/kit/icons/font/Icon'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'

interface NavigationTabBarIconProps {
  focused: boolean
  color: string
  size: number
  selectedIcon: GlyphName
  unSelectedIcon: GlyphName
}

export const NavigationTabBarIcon = ({focused, color, size, selectedIcon, unSelectedIcon}: NavigationTabBarIconProps) => (
  <IconConsumer name={focused ? selectedIcon : unSelectedIcon} color={color} size={size} />
)
