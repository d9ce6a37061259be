import type {StackHeaderProps} from '@react-navigation/stack'
import type {ReactNode} from 'react'
import type {CardProgress} from '@/core/navigation/stack/CardProgress'

type Part = (props: {}) => ReactNode

/** What the navigators hand their headers. Screens that draw a header themselves give as much of it as they have. */
export interface HeaderProps {
  navigation?: Pick<StackHeaderProps['navigation'], 'goBack'>
  options: {title?: string; headerLeft?: Part; headerRight?: Part}
  progress?: CardProgress
}

export interface HeaderIds {
  leftButtonId?: string
  titleId?: string
  rightButtonId?: string
}
