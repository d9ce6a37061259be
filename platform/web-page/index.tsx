import {useEffect, useImperativeHandle, useRef, useState} from 'react'
import {StyleSheet} from 'react-native'
import {WebView, type WebViewNavigation} from 'react-native-webview'
import {canEmbed} from '@/platform/web-frame'
import {belongsTo} from './belongsTo'
import {callScript} from './callScript'
import {cookieScript} from './cookieScript'
import {isLeftToPage} from './isLeftToPage'
import {requestOf} from './requestOf'
import type {Visit, WebPageProps} from './types'

export {belongsTo} from './belongsTo'
export type {WebPageHandle, WebPageProps, WebPageSource} from './types'

/** How far a page has come by then. The rest is what it asks others for. */
const LAID_OUT = 0.5

/**
 * Where a page goes that has no words, nor a script to get some: no phone knows such an address, but the app hears of it. Android has put a page
 * of its own in the place of an answer without a body.
 */
const EMPTY = 'empty:'
const emptyScript = `if (location.protocol === 'chrome-error:' || (!document.scripts.length && !document.body?.textContent.trim()))
  location.href = '${EMPTY}'
true`

type Request = ReturnType<typeof requestOf> & {method?: 'GET'}

/** Phones take no notice of a request that equals the last one, though somebody has gone back since. "GET" changes nothing else. */
const another = (last: Request, next: Request): Request => (last.method ? next : {...next, method: 'GET'})

/** Shows pages of our own site, which may know who is signed in. */
export function WebPage({
  ref,
  home,
  source,
  title,
  script,
  onMessage,
  onVisit,
  shouldOpen,
  onOutsideLink,
  onLoad,
  onFail,
  onEnd,
}: WebPageProps) {
  const view = useRef<WebView<object>>(null)
  const [request, setRequest] = useState<Request>(() => requestOf(source))
  const [{cookies, credentials}] = useState(source)
  const ownScript = [cookies && cookieScript(home, cookies), script].filter(Boolean).join('\n;') || undefined
  // Who signs in again goes on with the page as it is.
  const latest = JSON.stringify(source.cookies)
  const given = useRef(latest)
  useEffect(() => {
    if (!latest || latest === given.current) return
    given.current = latest
    view.current?.injectJavaScript(`${cookieScript(home, JSON.parse(latest), true)}; true`)
  }, [home, latest])
  /** The last page that was asked for. */
  const asked = useRef<WebViewNavigation>(undefined)
  /** Where an iPhone still is when the next page didn't come. Android has gone on to an empty one. */
  const stayed = useRef<Visit>(undefined)
  /** What came with a failure, and is left to find out by itself. */
  const left = useRef<{url: string; status: number}>(undefined)
  useImperativeHandle(ref, () => ({
    goBack() {
      const {current: page} = stayed
      stayed.current = undefined
      if (!page) return view.current?.goBack()
      // The next one may have been asked for again.
      view.current?.stopLoading()
      onVisit(page)
      onLoad()
    },
    retry() {
      const {current: next} = asked
      if (stayed.current && next) setRequest(last => another(last, requestOf({...source, uri: next.url})))
      else view.current?.reload()
    },
    // A page that goes there by itself takes no headers along.
    open: address =>
      belongsTo(home, address) ? setRequest(last => another(last, requestOf({...source, uri: address}))) : onOutsideLink(address),
    call: (name, ...values) => view.current?.injectJavaScript(callScript(home, name, values)),
  }))

  function visit(page: WebViewNavigation) {
    if (!belongsTo(home, page.url)) return
    asked.current = page
    onVisit({url: page.url, canGoBack: page.canGoBack || stayed.current !== undefined})
  }

  /** Nobody has stayed anywhere once another page is there. */
  function arrive({url}: {url: string}) {
    if (url !== stayed.current?.url) stayed.current = undefined
    onLoad()
  }

  function miss({url, canGoBack}: Visit) {
    const {current: next} = asked
    if (url && next && url !== next.url) {
      stayed.current = {url, canGoBack}
      // Who was on the way back has nothing to go back to.
      onVisit({url: next.url, canGoBack: next.navigationType !== 'backforward'})
    }
    onFail()
  }

  function refuse({url, statusCode: status}: {url: string; statusCode: number}) {
    const isLeft = isLeftToPage(status)
    left.current = isLeft ? {url, status} : undefined
    onFail(status, isLeft)
  }

  // Android asks of no frame, and doesn't say so.
  function mayLoad({url, isTopFrame = true}: {url: string; isTopFrame?: boolean}) {
    if (!isTopFrame) return url.startsWith('about:') || canEmbed(url)
    if (url === EMPTY) {
      if (left.current) onFail(left.current.status)
      return false
    }
    if (belongsTo(home, url)) return shouldOpen?.(url) ?? true
    onOutsideLink(url)
    return false
  }

  return (
    <WebView
      ref={view}
      source={request}
      accessibilityLabel={title}
      style={styles.page}
      // Whatever is not on this list would be handed to other apps without a question.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={mayLoad}
      injectedJavaScriptBeforeContentLoaded={ownScript}
      injectedJavaScript={ownScript}
      basicAuthCredential={credentials}
      // The address is that of the frame that speaks, which may be an advertisement.
      onMessage={onMessage && (({nativeEvent: {url, data}}) => belongsTo(home, url) && onMessage(data))}
      onNavigationStateChange={visit}
      onLoad={({nativeEvent}) => {
        arrive(nativeEvent)
        if (nativeEvent.url === left.current?.url) view.current?.injectJavaScript(emptyScript)
      }}
      // A load that was refused ends at once, too.
      onLoadProgress={({nativeEvent}) => nativeEvent.progress > LAID_OUT && nativeEvent.progress < 1 && arrive(nativeEvent)}
      onError={({nativeEvent}) => miss(nativeEvent)}
      onHttpError={({nativeEvent}) => refuse(nativeEvent)}
      renderError={() => <></>}
      // An iPhone could ask for the page again by itself, but without the login.
      onContentProcessDidTerminate={onEnd}
      onRenderProcessGone={onEnd}
      incognito
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      allowsBackForwardNavigationGestures
      setSupportMultipleWindows={false}
    />
  )
}

const styles = StyleSheet.create({page: {flex: 1}})
