import type {StackHeaderProps} from '@react-navigation/stack'
import type {ReactNode} from 'react'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {headerTop} from '@/core/navigation/barSizes'
import {pressBack} from '@/core/navigation/history/backPresses'
import {NavBar} from '@/core/navigation/NavBar'

interface NavBarWithTitleProps {
  title?: string
  onBack?: () => void
  /** What the screen adds on the right. */
  children?: ReactNode
}

/** The usual header: a way back and the screen's title, below the phone's status bar. */
export function NavBarWithTitle(props: NavBarWithTitleProps) {
  const {top} = useSafeAreaInsets()
  return <NavBar isHeading {...props} style={{marginTop: headerTop(top)}} />
}

/** It as a stack's `header`. */
export const StackHeader = ({navigation, options: {headerTitle, title}}: StackHeaderProps) => (
  <NavBarWithTitle title={typeof headerTitle === 'string' ? headerTitle : title} onBack={() => pressBack(navigation)} />
)
