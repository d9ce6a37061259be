import type {ViewProps} from 'react-native'
import type {CardProgress} from '../stack/CardProgress'

export interface FadingViewProps extends ViewProps {
  progress?: CardProgress
}
