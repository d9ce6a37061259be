const {isDeepStrictEqual} = require('node:util')
const {runInNewContext} = require('node:vm')

/** The phones' own web view, as the app and the pages notice it. Pages of the sandbox are fetched; of others there is only the address. */
module.exports = function addWebView(fabric, phone, callable) {
  const isAndroid = phone.OS === 'android'
  const pages = new Map()
  const questions = []
  const stateOf = ({visits}) => ({
    url: visits.at(-1)?.url ?? '',
    title: '',
    loading: false,
    canGoBack: visits.length > 1,
    canGoForward: false,
  })

  /** Android's own thread waits for the answer, so the question takes another way into the app. */
  function tell(family, name, nativeEvent) {
    const {messagingModuleName} = family.current.props
    if (isAndroid) callable.get('RNCWebViewMessagingModule')()[`on${name}`]({nativeEvent, messagingModuleName})
    else fabric.emit(family, `top${name}`, nativeEvent)
  }

  /** Asks the app. As for frames, Android does so only for what no browser opens, and it never says which is one. */
  const mayLoad = (family, url, isTopFrame = true) =>
    new Promise(answer => {
      if (isAndroid && !isTopFrame && /^(https?|about):/.test(url)) return answer(true)
      const state = stateOf(pages.get(family))
      const asked = {...state, url, lockIdentifier: questions.push(answer)}
      const more = {mainDocumentURL: isTopFrame ? url : state.url, navigationType: 'click', isTopFrame, hasTargetFrame: true}
      return tell(family, 'ShouldStartLoadWithRequest', isAndroid ? asked : {...asked, ...more})
    })

  const cookiesOf = ({cookies}) => [...cookies].map(pair => pair.join('=')).join('; ')

  /** What the app has the page do. */
  function run(page, url, script) {
    const document = {
      get cookie() {
        return cookiesOf(page)
      },
      set cookie(text) {
        const [, name, value] = /^([^=]+)=([^;]*)/.exec(text)
        if (!/; secure/i.test(text) || url.startsWith('https:')) page.cookies.set(name, value)
      },
    }
    runInNewContext(script ?? '', {document, location: {origin: new URL(url).origin}, window: {}, addEventListener() {}})
  }

  async function fetchPage(page, url, headers) {
    if (!url.startsWith(phone.origin)) return new host.Response('')
    const cookie = cookiesOf(page) || headers.Cookie
    return host.fetch(url, {redirect: 'manual', headers: {...headers, ...(cookie && {cookie}), connection: 'close'}})
  }

  /** At the last of the places, whose page is there. */
  function arrive(family, visits) {
    if (!family.current) return
    const page = pages.get(family)
    const {url, status, text} = visits.at(-1)
    Object.assign(page, {visits, text})
    const state = stateOf(page)
    fabric.emit(family, 'topLoadingStart', state)
    const {injectedJavaScriptBeforeContentLoaded: first, injectedJavaScript: last} = family.current.props
    if (status) for (const script of [first, last]) run(page, url, script)
    if (status >= 400) fabric.emit(family, 'topHttpError', {...state, statusCode: status})
    fabric.emit(family, 'topLoadingFinish', state)
    if (!status) fabric.emit(family, 'topLoadingError', {...state, code: -1, description: 'No connection'})
  }

  /** iPhones leave a page once the next one answers, not before. */
  function stay(family, url) {
    const state = stateOf(pages.get(family))
    fabric.emit(family, 'topLoadingStart', {...state, url, navigationType: 'click'})
    fabric.emit(family, 'topLoadingError', {...state, code: -1, description: 'No connection'})
  }

  async function load(family, url, headers = {}, before = pages.get(family).visits) {
    const page = pages.get(family)
    const question = (page.question = {})
    const answer = phone.isOnline ? await phone.received(fetchPage(page, url, headers)).catch(() => undefined) : undefined
    const html = answer && (await phone.received(answer.text()))
    if (!family.current || page.question !== question) return
    const next = answer?.headers.get('location')
    if (next) {
      if (await mayLoad(family, next)) await load(family, next, {}, before)
      return
    }
    if (!answer && !isAndroid) return stay(family, url)
    const text = html?.replace(/<(script|style)[^]*?<\/\1>|<[^>]+>/g, ' ').replace(/\s+/g, ' ')
    arrive(family, [...before, {url, status: answer?.status, text}])
  }

  /** What the app wants to see. The same request twice is none, nor is the page that is open. */
  async function visit(family) {
    const page = pages.get(family)
    const {newSource: request} = family.current?.props ?? {}
    if (!request || isDeepStrictEqual(request, page.request)) return
    page.request = request
    const {uri, headers = []} = request
    // iPhones ask for these pages, too.
    if (uri && uri !== page.visits.at(-1)?.url && (isAndroid || (await mayLoad(family, uri))))
      await load(family, uri, Object.fromEntries(headers.map(({name, value}) => [name, value])))
  }
  fabric.onMount.push(family => {
    if (family.viewName === 'RNCWebView') pages.set(family, {visits: [], cookies: new Map()})
  })
  fabric.onCommit.push(() => [...pages.keys()].forEach(visit))
  async function goBack(family) {
    const page = pages.get(family)
    if (!(page?.visits.length > 1)) return
    page.question = undefined
    const visits = page.visits.slice(0, -1)
    if (isAndroid || (await mayLoad(family, visits.at(-1).url))) setTimeout(arrive, 0, family, visits)
  }
  async function reload(family) {
    const {visits} = pages.get(family)
    const {url} = visits.at(-1)
    if (isAndroid || (await mayLoad(family, url))) await load(family, url, {}, visits.slice(0, -1))
  }
  const commands = {goBack, reload, stopLoading: family => (pages.get(family).question = undefined)}
  fabric.onCommand.push((family, name) => pages.has(family) && commands[name]?.(family))

  /** Somebody presses a link in the page, or in a frame on it. */
  fabric.follow = async (family, url, isTopFrame) => {
    const isAllowed = await mayLoad(family, url, isTopFrame)
    if (isAllowed && isTopFrame !== false) await load(family, url)
    return isAllowed
  }
  /** A script of the page, or of a frame on it, has something to say to the app. */
  fabric.speak = (family, url, data) => tell(family, 'Message', {...stateOf(pages.get(family)), url, data})
  fabric.pageText = family => pages.get(family)?.text
  /** For want of memory. The page is white, and asks and hears no more. */
  fabric.endPage = family => {
    Object.assign(pages.get(family), {text: undefined, question: undefined})
    fabric.emit(family, isAndroid ? 'topRenderProcessGone' : 'topContentProcessDidTerminate', stateOf(pages.get(family)))
  }

  const isHidden = family => family !== undefined && (family.current?.props.display === 'none' || isHidden(family.parent))
  const {drag} = fabric
  fabric.drag = (family, by, start) => {
    const isTaken = drag(family, by, start)
    const open = [...pages.keys()].filter(page => page.current?.props.allowsBackForwardNavigationGestures && !isHidden(page))
    if (!isTaken && start !== undefined) open.forEach(goBack)
  }

  return {
    isFileUploadSupported: async () => true,
    shouldStartLoadWithLockIdentifier: (isAllowed, question) => questions[question - 1](isAllowed),
  }
}
