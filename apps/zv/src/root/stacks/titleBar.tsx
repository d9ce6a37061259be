import type {StackHeaderProps} from '@react-navigation/stack'
import {pressBack} from '@/core/navigation/history/backPresses'
import {NavigationBarWithTitle, type NavigationBarWithTitleProps} from '@zv/navigation/bars/NavigationBarWithTitle'

type BarLook = Omit<NavigationBarWithTitleProps, 'navigation' | 'options' | 'progress'>

/** The usual header, as a stack's `header` option. It shows the screen's title. */
export const titleBar = (look: BarLook) => (props: StackHeaderProps) => (
  <NavigationBarWithTitle {...props} onLeftButtonPress={() => pressBack(props.navigation)} {...look} />
)
