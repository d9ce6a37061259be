/*
 * Mounts the page component as an app on the emulated phone, acts as its native web view by
 * speaking, following links and emitting events, and compares what the callbacks noted. The stages
 * share one page and one list, `heard`, so their order matters: the link followed first leaves the
 * page at `other`, which is where going back leads later. The list is emptied before a stage that
 * waits for a visit or compares what was noted since.
 */
import {runInNewContext} from 'node:vm'
import 'expo'
import {createElement, createRef} from 'react'
import {AppRegistry} from 'react-native'
import {leave, phone} from '../../scripts/phone/person'
import {callScript} from './callScript'
import {WebPage, type WebPageHandle} from './index'

const home = 'https://www.zorvani.example/sg/profile'
const advert = 'https://ads.example'

afterEach(leave)

/**
 * Found anew at each call, since props change with every visit. Before the first mount it gives
 * undefined despite the `!`, and the waiting loop below relies on that.
 */
const webView = () => phone.fabric.views().find(({props}) => 'messagingEnabled' in props)!

test('only our own pages open, are heard, and get an answer', async () => {
  const heard: [string, unknown][] = []
  // Keeps the first argument alone, so what `onFail` says besides the status isn't compared.
  const note = (what: string) => (value?: unknown) => void heard.push([what, value])
  const page = createRef<WebPageHandle>()
  const screen = () =>
    createElement(WebPage, {
      ref: page,
      home,
      source: {uri: home, headers: {authorization: 'Bearer secret'}},
      title: 'Profile',
      onMessage: note('message'),
      onVisit: note('visit'),
      onOutsideLink: note('outside'),
      onLoad: note('load'),
      onFail: note('fail'),
    })
  AppRegistry.registerComponent('page', () => screen)
  AppRegistry.runApplication('page', {rootTag: 1 as never, initialProps: {}})
  while (!webView()) await new Promise(done => setTimeout(done, 10))

  const {family} = webView()
  const other = 'https://www.zorvani.example/sg/feedback'
  // Each speaker sends its own address as the text, so the list shows who got through: the two of
  // our site and none of the other three.
  for (const url of [home, 'https://www.zorvani.example', advert, 'null', 'about:srcdoc']) phone.fabric.speak(family, url, url)
  const opened = []
  for (const url of [other, `${advert}/shoes`, 'tel:999', 'javascript:steal()']) opened.push(await phone.fabric.follow(family, url))
  // An advertisement in a frame.
  opened.push(await phone.fabric.follow(family, advert, false))
  // The advertisement may load in its frame and isn't told as an outside link, while the same site
  // is refused as a page.
  expect(opened).toEqual([true, false, false, false, true])
  expect(heard.filter(([what]) => what !== 'load' && what !== 'visit')).toEqual([
    ['message', home],
    ['message', 'https://www.zorvani.example'],
    ['outside', `${advert}/shoes`],
    ['outside', 'tel:999'],
    ['outside', 'javascript:steal()'],
  ])

  page.current!.call('answer', 'token')
  expect(phone.requests.at(-1)).toBe(callScript(home, 'answer', ['token']))
  // Who goes back from the next page may go on to it once more.
  const visited = async (url: string) => {
    // Emptying the list after the wait keeps a visit of this round from ending the wait of the
    // next.
    while (!heard.some(([what, visit]) => what === 'visit' && (visit as {url: string}).url === url))
      await new Promise(done => setTimeout(done, 10))
    heard.length = 0
  }
  const next = 'https://www.zorvani.example/sg/home-seller'
  heard.length = 0
  for (const _ of ['once', 'again']) {
    page.current!.open(next)
    await visited(next)
    expect(webView().props.newSource).toMatchObject({uri: next, headers: [{name: 'authorization', value: 'Bearer secret'}]})
    page.current!.goBack()
    await visited(other)
  }
  page.current!.open(advert)
  expect(heard).toContainEqual(['outside', advert])

  // A picture that doesn't come holds nothing up; a load that was refused is none.
  heard.length = 0
  // Three reports may make one load and nothing else.
  for (const progress of [0.1, 1, 0.8]) phone.fabric.emit(family, 'topLoadingProgress', {progress})
  expect(heard).toEqual([['load', undefined]])

  // A busy site explains itself, or sends nothing at all.
  for (const [textContent, failures, protocol] of [
    ['Back in a minute', 1, 'https:'],
    ['\n', 2, 'https:'],
    // Android's own page stands there then.
    ['HTTP ERROR 503', 2, 'chrome-error:'],
  ] as const) {
    heard.length = 0
    phone.fabric.emit(family, 'topHttpError', {url: home, statusCode: 503})
    phone.fabric.emit(family, 'topLoadingFinish', {url: home})
    const location = {href: home, protocol}
    // The script finds just these few values here. One that wants another page sets
    // `location.href`, and the next line follows it as the web view would.
    runInNewContext(phone.requests.at(-1)!, {document: {scripts: [], body: {textContent}}, location})
    if (location.href !== home) await phone.fabric.follow(family, location.href)
    // A page with words leaves the address alone and fails once. For the other two a second
    // failure with the same status is expected.
    expect(heard.filter(([what]) => what === 'fail')).toEqual(Array(failures).fill(['fail', 503]))
  }
})
