import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import type {SurfacePressableProps} from '../../surface/SurfacePressable'

/** What every control hands on to its surface, and the few things that all of them read. */
export interface ControlProps extends Omit<SurfacePressableProps, 'style' | 'children' | 'disabled' | 'onPress'> {
  disabled?: boolean
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}
