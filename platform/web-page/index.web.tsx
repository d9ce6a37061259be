import {useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {permissionsOf} from '@/platform/web-frame/permissionsOf'
import {belongsTo} from './belongsTo'
import {documentOf} from './documentOf'
import {isLeftToPage} from './isLeftToPage'
import {requestOf} from './requestOf'
import type {WebPageProps} from './types'

export {belongsTo} from './belongsTo'
export type {WebPageHandle, WebPageProps, WebPageSource} from './types'

/** Stands for a place that a frame may not lead to. */
const GONE = 410

/** By then a page of ours has said that it is there. */
const LATE_MS = 1000

/** Nor a script to get some. */
function hasNoWords(html: string) {
  const {body, scripts} = new DOMParser().parseFromString(html, 'text/html')
  return !scripts.length && !body.textContent.trim()
}

/** A redirect takes the headers along to wherever it leads. Only for the app's own origin can the browser be told not to leave it. */
const redirectsOf = (address: string): RequestInit =>
  new URL(address).origin === location.origin ? {mode: 'same-origin'} : {redirect: 'error'}

/** Shows pages of our own site, which may know who is signed in. A frame can't send headers, so the pages are fetched with them first. */
export function WebPage({ref, home, source, title, script, onMessage, onVisit, shouldOpen, onOutsideLink, onLoad, onFail}: WebPageProps) {
  const [{headers}, setRequest] = useState(() => requestOf(source))
  const [visits, setVisits] = useState([source.uri])
  const [page, setPage] = useState<{html: string; visits: string[]}>()
  const port = useRef<MessagePort>(null)
  useImperativeHandle(ref, () => ({
    // The very list by which `isThere` knows the page again.
    goBack: () => setVisits(page?.visits.length === visits.length - 1 ? page.visits : visits.slice(0, -1)),
    retry: () => setRequest(requestOf(source)),
    open: goOn,
    call: (name, ...values) => port.current?.postMessage({name, values}),
  }))

  /** From the page that is in sight: whoever presses twice goes there once. */
  function goOn(address: string) {
    setVisits([...(page?.visits ?? visits), address])
  }

  const tell = useEffectEvent((url: string) => onVisit({url, canGoBack: visits.length > 1}))
  const show = useEffectEvent((html: string, address: string) => {
    setPage({html: documentOf(html, address, script), visits})
    tell(address)
  })
  const fail = useEffectEvent(onFail)
  /** Whoever comes back from a page that didn't come finds the one before as it was. */
  const isThere = useEffectEvent(() => {
    if (page?.visits !== visits) return false
    onLoad()
    return true
  })
  useEffect(() => {
    const request = new AbortController()
    const address = visits.at(-1)!
    if (!belongsTo(home, address)) return fail(GONE)
    tell(address)
    if (isThere()) return
    fetch(address, {headers, ...redirectsOf(address), signal: request.signal})
      .then(async answer => {
        const html = await answer.text()
        const isLeft = isLeftToPage(answer.status) && !hasNoWords(html)
        // What was read stays for whoever comes back from a page that nobody sees.
        if (answer.ok || isLeft) show(html, answer.redirected ? answer.url : address)
        if (!answer.ok) fail(answer.status, isLeft)
      })
      .catch(() => request.signal.aborted || fail())
    return () => request.abort()
  }, [home, headers, visits])

  function hear({said, link, isLoaded}: PageWord) {
    if (isLoaded) onLoad()
    if (said !== undefined) onMessage?.(said)
    if (link === undefined) return
    if (!belongsTo(home, link)) onOutsideLink(link)
    else if (shouldOpen?.(link) ?? true) goOn(link)
  }

  return (
    <View style={styles.page}>
      {page && (
        <Frame
          // A frame of its own for each page: nobody speaks for the next.
          key={page.visits.length + page.visits.at(-1)!}
          port={port}
          html={page.html}
          title={title}
          onMessage={hear}
          onLeft={() => {
            setPage(undefined)
            onFail(GONE)
          }}
        />
      )}
    </View>
  )
}

/** What our script in a page says. */
interface PageWord {
  said?: string
  link?: string
  isLoaded?: boolean
}

interface FrameProps {
  port: {current: MessagePort | null}
  html: string
  title: string
  onMessage: (word: PageWord) => void
  onLeft: () => void
}

function Frame({port, html, title, onMessage, onLeft}: FrameProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const [isLoaded, setLoaded] = useState(false)
  const [loads, setLoads] = useState(0)
  const hear = useEffectEvent((word: PageWord) => {
    if (word.isLoaded) setLoaded(true)
    onMessage(word)
  })
  const leave = useEffectEvent(onLeft)
  useEffect(() => {
    // A frame tells that it has loaded, not what.
    const isLeft = loads > Number(isLoaded)
    const timer = isLeft && setTimeout(() => leave(), LATE_MS)
    return () => clearTimeout(timer || undefined)
  }, [loads, isLoaded])
  useLayoutEffect(() => {
    // The first word is that of our own script, which runs before any other.
    function connect({source, ports}: MessageEvent) {
      if (source !== frame.current?.contentWindow) return
      removeEventListener('message', connect)
      port.current = ports[0]
      port.current.onmessage = ({data}) => hear(data)
    }
    addEventListener('message', connect)
    return () => {
      removeEventListener('message', connect)
      port.current?.close()
      port.current = null
    }
  }, [port])

  return (
    <iframe
      ref={frame}
      title={title}
      srcDoc={html}
      sandbox={permissionsOf()}
      onLoad={() => setLoads(loads + 1)}
      style={{position: 'absolute', width: '100%', height: '100%', border: 0}}
    />
  )
}

const styles = StyleSheet.create({page: {flex: 1}})
