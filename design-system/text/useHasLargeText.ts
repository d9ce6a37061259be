import {useWindowDimensions} from 'react-native'
import {useTextScale} from '@/platform/text-scale'

/** The smallest phones are so wide. */
const LEAST_WIDTH = 320

/** Whether a row holds less than usual: people have enlarged their texts, or their phone is small. One that needs more than the smallest phone has tells its width. */
export function useHasLargeText(rowWidth = LEAST_WIDTH) {
  const {width} = useWindowDimensions()
  const scale = useTextScale()
  return scale > 1.3 || width / scale <= rowWidth
}
