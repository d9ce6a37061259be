import {useWindowDimensions} from 'react-native'

/** Whether texts are so large that a row holds less than usual: as the phone's owner has set them, or because a browser magnifies the page. */
export function useHasLargeText() {
  const {fontScale, width} = useWindowDimensions()
  return fontScale > 1.3 || width < 300
}
