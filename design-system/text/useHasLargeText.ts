import {useWindowDimensions} from 'react-native'
import {useTextScale} from '@/platform/text-scale'

/** The smallest phones are so wide. */
const LEAST_WIDTH = 320

/** Whether texts are so large that a row holds less than usual, or than one of a given width: as people have set them, or for their phone. */
export function useHasLargeText(rowWidth = LEAST_WIDTH) {
  const {width} = useWindowDimensions()
  const scale = useTextScale()
  return scale > 1.3 || width / scale <= rowWidth
}
