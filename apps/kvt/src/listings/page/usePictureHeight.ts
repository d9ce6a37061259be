import {useWindowDimensions} from 'react-native'

/** Of the pictures at the top of a page: on a wide screen the first facts stay in sight below them. */
export function usePictureHeight() {
  const {width, height} = useWindowDimensions()
  return Math.min((width * 3) / 4, height * 0.6)
}
