import {useState} from 'react'
import type {LayoutChangeEvent} from 'react-native'
import {useFooter} from './footer'

/** For a footer that is as high as its content: goes to its `onLayout`. */
export function useMeasuredFooter() {
  const [height, setHeight] = useState(0)
  useFooter(height)
  return ({nativeEvent}: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)
}
