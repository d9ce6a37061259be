// What somebody with the phone in hand sees and does.
import type {DatabaseSync} from 'node:sqlite'
import type {BuildConfig} from '@/platform/build-config'
import {findBarriers} from './barriers'

export interface Family {
  readonly viewName: string
  current?: View
  parent?: Family
  /** React's own record of it, with all that it was given. */
  handle: {memoizedProps: Record<string, unknown>}
  /** Where it stands within its parent. */
  frame: {height: number}
}
export interface View {
  family: Family
  children: View[]
  props: Record<string, unknown>
}
export interface Phone {
  readonly OS: 'android' | 'ios'
  readonly origin: string
  /** What somebody with the console open would have seen. */
  readonly problems: string[]
  readonly requests: readonly string[]
  /** What the screen reader said by itself. */
  readonly announced: readonly string[]
  /** What the app is built with. To be changed before it starts. */
  readonly build: Partial<BuildConfig>
  /** Other people's servers, by address: what they make of what was sent. */
  readonly elsewhere: Record<string, (sent: string) => string>
  /** Somebody on a page that the app shows them, and the link that it leads to; none when they close it. */
  visit?(page: string): string | undefined
  /** Somebody whom an iPhone asks whether to sign in. */
  askApple?(question: {state: string; nonce: string}): object
  /** What somebody pressed elsewhere to start the app. */
  link?: string
  /** By the launch image. */
  readonly isCovered: boolean
  /** By Android's back button. */
  readonly isLeft?: boolean
  /** The app turns with it. */
  readonly canTurn?: boolean
  /** Where it begins; the lower edge of the screen while it is away. */
  readonly keyboardTop: number
  /** iPhones' number pads have none, but for a bar that the app may ask for. */
  readonly hasReturnKey: boolean
  /** What went to the sheet that shares it, which somebody may close. */
  readonly shared: object
  isSheetClosed?: boolean
  readonly clipboard?: string
  /** Whether the app may know where it is. */
  permission: 'granted' | 'denied' | 'undetermined'
  /** Whether it may show them. */
  notifications: 'granted' | 'denied' | 'undetermined'
  /** No satellite answers there. */
  isUnderground?: boolean
  lastPosition?: {coords: {latitude: number; longitude: number}}
  /** Outlives a start of the app. */
  readonly stored: {
    texts: Map<string, {values: Map<string, string>}>
    secrets: Map<string, string>
    databases: Map<string, DatabaseSync>
    files: Map<string, string>
  }
  /** Who wants to hear of promises that failed unheard. */
  readonly rejections: {onUnhandled(id: number, reason: unknown): void}
  /** What the phone itself says of its connection; without it, what `connect` has set. */
  network?: object
  connect(isOnline: boolean): void
  end(): Promise<void>
  /** Nothing gets through, and the phone hasn't noticed. */
  isLineDead?: boolean
  emit(event: string, payload?: object): void
  readonly fabric: {
    views(): View[]
    isText(family: Family): boolean
    /** There is more of it than its lines hold. */
    isCut(family: Family): boolean
    textOf(view: View): string
    /** Left, top, width and height on the screen. */
    rectOf(view: View): [number, number, number, number]
    touch(family: Family, pause?: number): void
    drag(family: Family, by: number, start?: number): void
    /** Tells whether the app lets it load. */
    follow(family: Family, url: string, isTopFrame?: boolean): Promise<boolean>
    speak(family: Family, url: string, text: string): void
    pageText(family: Family): string | undefined
    endPage(family: Family): void
    scroll(family: Family, to: {y: number}): void
    emit(family: Family, type: string, payload: object): void
    fieldInFocus(): Family | undefined
    moveFocus(family?: Family): void
  }
}
type What = string | RegExp

const native = globalThis as unknown as {
  phone: Phone
  RN$AppRegistry: {runApplication(name: string, parameters: object): void}
  /** Only where the app has run. */
  RN$stopSurface?(root: number): void
}
export const {phone} = native
const {fabric} = phone

/** Neither hidden nor below another screen. */
function isShown(family?: Family): boolean {
  if (!family) return !phone.isCovered
  const {display, accessibilityElementsHidden, importantForAccessibility} = family.current?.props ?? {}
  // iPhones know the first, Android the second.
  const isBelow = accessibilityElementsHidden || importantForAccessibility === 'no-hide-descendants'
  // A dialog has a window of its own.
  const parent = /ModalHost/.test(family.viewName) ? undefined : family.parent
  return display !== 'none' && !isBelow && isShown(parent)
}

function says(view: View, what: What) {
  const words = [fabric.isText(view.family) && fabric.textOf(view), view.props.accessibilityLabel]
  return words.some(text => {
    // Nobody sees which blanks keep a line together.
    const said = String(text || '').replaceAll('\u00a0', ' ')
    return said && (typeof what === 'string' ? said === what : what.test(said))
  })
}
const findAll = (what: What) => fabric.views().flatMap(view => (says(view, what) && isShown(view.family) ? [view.family] : []))

function screen() {
  const texts = fabric.views().filter(view => fabric.isText(view.family) && isShown(view.family))
  return [texts.map(fabric.textOf).join(' | '), ...phone.problems].join('\n')
}

/** Patience is counted in looks, not in seconds: a busy machine, or code still being compiled, doesn't use it up. */
export async function until(answer: () => unknown, trouble: string) {
  for (let looks = 0; !answer(); looks++) {
    if (looks === 3000) throw new Error(`${trouble}. On the screen: ${screen()}`)
    await new Promise(done => setTimeout(done, 10))
  }
}

/** Until the app has heard of what shows nowhere. */
const moment = () => new Promise(done => setTimeout(done, 100))

export function start() {
  require('../../index')
  native.RN$AppRegistry.runApplication('main', {rootTag: 1, initialProps: {}})
}

export async function leave() {
  native.RN$stopSurface?.(1)
  await until(() => fabric.views().length === 0, 'The app stays')
}

/** The phone ends the app, and keeps what it has stored. */
async function end() {
  await leave()
  await phone.end()
}

/** As on a phone that has never had the app. */
export async function forgetAll() {
  await end()
  Object.values(phone.stored).forEach(each => each.clear())
}

/** The phone has ended the app meanwhile. */
export async function startAgain() {
  await end()
  jest.resetModules()
  start()
}

/** A call comes in, and ends. */
export async function takeCall() {
  const states = phone.OS === 'ios' ? ['inactive', 'background', 'active'] : ['background', 'active']
  for (const app_state of states) {
    phone.emit('appStateDidChange', {app_state})
    await moment()
  }
}

/** Of the services, as the sandbox's switches name it; without any, all is well again. */
export async function makeTrouble(switches: object = {}) {
  await fetch(`${phone.origin}/sandbox/switches`, {method: 'POST', body: JSON.stringify(switches)})
}

/** What somebody with a screen reader can't use on the way is a problem, told once. */
function expectForEverybody() {
  const shown = fabric.views().filter(({family}) => isShown(family))
  for (const barrier of findBarriers(shown, phone)) if (!phone.problems.includes(barrier)) phone.problems.push(barrier)
}

/** The first of several, as people read. */
export async function see(what: What) {
  await until(() => findAll(what).length, `${what} doesn't show`)
  expectForEverybody()
  return findAll(what)[0]
}

/** Waits until a card or sheet has left. */
export const gone = (what: What) => until(() => findAll(what).length === 0, `${what} still shows`)

const endOf = (family: Family) => {
  const [, top, , height] = fabric.rectOf(family.current!)
  return top + height
}

/** By how much something stays below the keyboard, or the edge of the screen, however far somebody scrolls. */
function depthOf(family: Family) {
  let depth = endOf(family) - phone.keyboardTop
  for (let page = family.parent; page; page = page.parent) {
    const content = page.viewName === 'RCTScrollView' ? page.current!.children.map(child => endOf(child.family)) : []
    depth -= Math.max(0, ...content.map(end => end - endOf(page!)))
  }
  return Math.round(depth)
}

/** What the keyboard covers for good is a problem: nobody reaches it without putting the keyboard away. */
async function expectAboveKeyboard(family: Family, what: What) {
  const depth = () => (family.current ? depthOf(family) : 0)
  // The page needs a moment to make room.
  for (let looks = 0; looks < 100 && depth() > 1; looks++) await new Promise(done => setTimeout(done, 10))
  if (depth() > 1) phone.problems.push(`${what} lies ${depth()} below the keyboard`)
}

/** A moment after the last time, or `pause` milliseconds. */
export async function tap(what: What, pause?: number) {
  const family = await see(what)
  await expectAboveKeyboard(family, what)
  fabric.touch(family, pause)
}

/** To the right, by so many points. */
export async function drag(what: What, by: number) {
  fabric.drag(await see(what), by)
}

/** Back with a finger from the left edge, which Android takes for its button. */
export async function swipeBack() {
  if (phone.OS === 'android') phone.emit('hardwareBackPress')
  else fabric.drag(findAll(/./).at(-1)!, 300, 5)
  await moment()
}

/** As a screen reader moves a slider. */
export async function adjust(what: What, actionName: 'increment' | 'decrement') {
  fabric.emit(await see(what), 'topAccessibilityAction', {actionName})
}

/** As often as it stands there, such as through the slides of an introduction. */
export async function tapAway(what: What) {
  await see(what)
  for (let [left] = findAll(what); left; [left] = findAll(what)) {
    fabric.touch(left)
    await moment()
  }
}

/** Deeper into what opens step by step, such as the clusters of a map. */
export async function tapUntil(goal: What, way: What) {
  let last: Family | undefined
  await until(() => {
    if (findAll(goal).length) return true
    if (!last?.current && (last = findAll(way)[0])) fabric.touch(last)
    return false
  }, `${way} doesn't lead to ${goal}`)
}

/** The code that the sandbox sends. */
export async function typeCode() {
  await see(/^Send a new code in/)
  const messages = await (await fetch(`${phone.origin}/sandbox/messages`)).json()
  await type(messages.at(-1).text)
}

/** With a code, from the page that asks for an address. */
export async function signIn() {
  await see('Email address')
  await type('code@zorvani.example')
  await tap('Continue')
  await typeCode()
}

/** Beside a dialog. */
export async function tapBeside() {
  const isOver = (family?: Family): boolean => family !== undefined && (/ModalHost/.test(family.viewName) || isOver(family.parent))
  // What lies behind the card is a plain area, for fingers alone.
  const beside = () => fabric.views().findLast(({family, children}) => !children.length && family.viewName === 'RCTView' && isOver(family))
  await until(beside, 'There is no dialog')
  // Sooner it would count as the second press of a double tap.
  await new Promise(done => setTimeout(done, 400))
  fabric.touch(beside()!.family)
}

/** The last of those that say so: in a dialog over its page, or below a heading. */
export async function tapOnTop(what: What) {
  await see(what)
  fabric.touch(findAll(what).at(-1)!)
}

/** Into the field of that name, or the one that has the focus. */
export async function type(text: string, name?: What) {
  const named = () =>
    fabric.views().find(view => /TextInput/.test(view.family.viewName) && says(view, name!) && isShown(view.family))?.family
  if (name) {
    await until(named, `There is no field ${name}`)
    const {height} = named()!.frame
    if (height < 32) phone.problems.push(`The field ${name} is only ${height} high, too low for a thumb`)
    fabric.touch(named()!)
  }
  await until(() => fabric.fieldInFocus() && (!name || fabric.fieldInFocus() === named()), `${name ?? 'No field'} has the focus`)
  const field = fabric.fieldInFocus()!
  await expectAboveKeyboard(field, `The field for "${text}"`)
  fabric.emit(field, 'topChange', {text, eventCount: 1})
}

/** From the field in focus to whatever comes next. */
export async function pressReturn() {
  const field = fabric.fieldInFocus()!
  if (!phone.hasReturnKey) throw new Error('This keyboard has no return key')
  fabric.emit(field, 'topSubmitEditing', {})
  if (field.current!.props.submitBehavior !== 'submit') fabric.moveFocus()
}

/** By something of a colour that is drawn later, such as a spinner on its ground. */
function isBehind(view: View) {
  const [left, top, width, height] = fabric.rectOf(view)
  const drawn = fabric.views()
  return drawn.slice(drawn.indexOf(view) + 1).some(over => {
    const [x, y, w, h] = fabric.rectOf(over)
    const covers = x <= left && y <= top && x + w >= left + width && y + h >= top + height
    return covers && Boolean(over.props.backgroundColor) && isShown(over.family)
  })
}
const sitePage = () => fabric.views().find(view => 'messagingEnabled' in view.props && isShown(view.family) && !isBehind(view))?.family

/** In the page of our site that is open. */
export async function read(what: RegExp) {
  await until(() => sitePage() && what.test(fabric.pageText(sitePage()!) ?? ''), `No page says ${what}`)
  await moment()
  return sitePage()!
}

/** A link in the page of our site that is open. */
export async function follow(name: string) {
  const page = await read(/./)
  const {uri} = page.current!.props.newSource as {uri: string}
  await fabric.follow(page, new URL(name, uri).href)
  await moment()
}

/** Android's button; iPhones have one on the screen. */
export async function back() {
  // What scrolls with a page, such as a hint with its cross, doesn't lead out of it.
  const scrolls = ({viewName, parent}: Family): boolean => viewName === 'RCTScrollView' || Boolean(parent && scrolls(parent))
  const ways = () => findAll(/^(Back|Close)$/).filter(way => !scrolls(way))
  await until(() => ways().length, 'There is no way back')
  // A sheet's stands above that of its page.
  const left = ways().at(-1)!
  if (phone.OS === 'ios') fabric.touch(left)
  else phone.emit('hardwareBackPress')
  await until(() => !left.current, 'The way back leads nowhere')
}

/** The largest on the screen, looked up at every look: it may be drawn anew meanwhile. */
function list(): View | undefined {
  const lists = fabric.views().filter(({family}) => family.viewName === 'RCTScrollView' && isShown(family))
  return lists.sort((a, b) => b.family.frame.height - a.family.frame.height)[0]
}

/** So many points down the list on the screen. */
export function scrollTo(y: number) {
  fabric.scroll(list()!.family, {y})
}

/** To the end of the list on the screen, which then goes on. */
export async function readOn() {
  const length = () => Math.max(0, ...(list()?.children ?? []).map(content => content.family.frame.height))
  await until(length, 'There is no list')
  const before = length()
  scrollTo(before)
  await until(() => length() > before, 'The list ends here')
}
