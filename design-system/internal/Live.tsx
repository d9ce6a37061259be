import {useEffect, useImperativeHandle, useRef, type Ref} from 'react'
import {Text, View, type HostInstance, type TextProps, type ViewProps} from 'react-native'
import {announce} from '@/platform/announce'

type Element = Pick<HostInstance, 'tagName' | 'textContent' | 'children'>

const wordsOf = ({tagName, textContent, children}: Element): string =>
  tagName === 'RN:Paragraph' ? textContent : Array.from(children, wordsOf).filter(Boolean).join(', ')

function useAnnounced(ref: Ref<HostInstance> | undefined, role: ViewProps['role']) {
  const element = useRef<HostInstance>(null)
  const said = useRef('')
  useImperativeHandle(ref, () => element.current!)
  useEffect(() => {
    const words = wordsOf(element.current!)
    if (words && words !== said.current) announce(words, {queue: role !== 'alert'})
    said.current = words
  })
  return element
}

type Live<Props> = Props & {ref?: Ref<HostInstance>}

/** For the roles "status" and "alert": what it holds is said when it comes or changes. Browsers do that by themselves. */
export const LiveView = ({ref, 'aria-live': _browsers, ...props}: Live<ViewProps>) => (
  <View {...props} ref={useAnnounced(ref, props.role)} />
)

export const LiveText = ({ref, 'aria-live': _browsers, ...props}: Live<TextProps>) => (
  <Text {...props} ref={useAnnounced(ref, props.role)} />
)
