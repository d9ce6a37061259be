import type {ScrollViewProps} from 'react-native'
import type {PagerEvents} from './usePagerEvents.types'

export const usePagerEvents = ({onMove, onSettle, onDrag}: PagerEvents): ScrollViewProps => ({
  onScroll: ({nativeEvent}) => onMove(nativeEvent.contentOffset.x),
  onMomentumScrollEnd: ({nativeEvent}) => onSettle(nativeEvent.contentOffset.x),
  onScrollBeginDrag: onDrag,
})
