import {useWindowDimensions} from 'react-native'
import {useTextScale} from '@/platform/text-scale'

/** Whether texts are so large that a row holds less than usual: as people have set them, or because a browser magnifies the page. */
export function useHasLargeText() {
  const {width} = useWindowDimensions()
  return useTextScale() > 1.3 || width < 300
}
