import {useCallback, useLayoutEffect, useRef} from 'react'
import type {HostInstance} from 'react-native'
import {Text} from '@/design-system/text/Text'
import type {CountedTextProps} from './CountedText.types'

/** A browser's text doesn't tell its lines: they are counted by its full height, before it is first seen. */
export function CountedText({onLines, ...props}: CountedTextProps) {
  const text = useRef<HostInstance>(null)
  const count = useCallback(() => {
    const element = text.current as unknown as HTMLElement
    onLines?.(Math.round(element.scrollHeight / parseFloat(getComputedStyle(element).lineHeight)))
  }, [onLines])
  useLayoutEffect(count)
  return <Text {...props} ref={text} onLayout={count} />
}
