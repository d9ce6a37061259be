import type {ViewProps} from 'react-native'
import type {Progress} from '../stack/CardProgress'

export interface SlidingBarProps extends ViewProps {
  visibility?: Progress
  height: number
}
