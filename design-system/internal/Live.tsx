import {use, useEffect, useImperativeHandle, useRef, type Ref} from 'react'
import {Text, View, type HostInstance, type TextProps, type ViewProps} from 'react-native'
import {announce} from '@/platform/announce'
import {InReach} from '@/platform/announce/InReach'

type Element = Pick<HostInstance, 'tagName' | 'textContent' | 'children'>

const wordsOf = ({tagName, textContent, children}: Element): string =>
  tagName === 'RN:Paragraph' ? textContent : Array.from(children, wordsOf).filter(Boolean).join(', ')

const isNews = (role: ViewProps['role']) => role === 'status' || role === 'alert'

function useAnnounced(ref: Ref<HostInstance> | undefined, role: ViewProps['role']) {
  const element = useRef<HostInstance>(null)
  const said = useRef<string>(undefined)
  const isInReach = use(InReach)
  useImperativeHandle(ref, () => element.current!)
  useEffect(() => {
    // What comes elsewhere waits until somebody is there, and is said if it still holds.
    if (!isInReach) return
    const words = wordsOf(element.current!)
    const isNew = said.current === undefined ? isNews(role) : words !== said.current
    if (words && isNew) announce(words, {queue: role !== 'alert'})
    said.current = words
  })
  return element
}

type Live<Props> = Props & {ref?: Ref<HostInstance>}

/**
 * Says what it holds when that changes. With the role "status" or "alert" it is news, and said when it comes, too. Browsers do that by
 * themselves.
 */
export const LiveView = ({ref, 'aria-live': _browsers, ...props}: Live<ViewProps>) => (
  <View {...props} ref={useAnnounced(ref, props.role)} />
)

export const LiveText = ({ref, 'aria-live': _browsers, ...props}: Live<TextProps>) => (
  <Text {...props} ref={useAnnounced(ref, props.role)} />
)
