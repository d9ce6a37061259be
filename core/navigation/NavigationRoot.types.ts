import type {InitialState, NavigationContainerRef} from '@react-navigation/native'
import type {ReactNode, RefObject} from 'react'

export interface NavigationRootProps {
  navigation: NavigationContainerRef<any> & RefObject<NavigationContainerRef<any> | null>
  initialState?: InitialState
  onReady?: () => void
  onStateChange?: () => void
  children: ReactNode
}
