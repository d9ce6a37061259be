/*
 * Puts two pages into a running phone app, turns from one to the other and back, and compares what
 * was announced on the way with an exact list. Each page holds a live text, and the second one a
 * dialog with its own. The test steers the pages from outside through a setter that the component
 * hands out.
 */
import 'expo'
import {createElement, Fragment, type ReactNode, useState} from 'react'
import {AppRegistry, Text} from 'react-native'
import {LiveView} from '@/design-system/internal/Live'
import {Modal} from '@/platform/modal'
import {gone, leave, phone, see} from '../../../scripts/phone/person'
import {Pager, PagerPage} from './Pager'

afterEach(leave)

const news = (text: string) => createElement(LiveView, {role: 'status'}, createElement(Text, null, text))

test('a page speaks once somebody has turned to it, and only once; a dialog speaks wherever it belongs', async () => {
  let turnTo = (_page: number) => {}
  function Pages() {
    // The setter leaves the component here, so `turnTo` works only after the first render.
    const [shown, show] = useState(0)
    turnTo = show
    // Both pages stay mounted; turning only changes which one is inert.
    const pageOf = (page: number, children: ReactNode) => {
      const props = {page, count: 2, isInert: page !== shown, children}
      return createElement(PagerPage, {key: page, ...props})
    }
    const dialog = createElement(Modal, null, news('Log in again'))
    const children = [pageOf(0, news('No enquiries')), pageOf(1, createElement(Fragment, null, news('No homes'), dialog))]
    const props = {count: 2, onMove() {}, onTouch() {}, children}
    return createElement(Pager, props)
  }
  // The log may already hold entries, so only those after this length count.
  const {length} = phone.announced
  const said = () => phone.announced.slice(length)
  AppRegistry.registerComponent('pages', () => Pages)
  AppRegistry.runApplication('pages', {rootTag: 1 as never, initialProps: {}})
  await see('No enquiries')
  // The dialog belongs to the inert page and has spoken, while that page's own text has not.
  expect(said()).toEqual(['No enquiries', 'Log in again'])
  turnTo(1)
  await see('No homes')
  turnTo(0)
  await gone('No homes')
  // The way back adds nothing: the first page's text is not said again.
  expect(said()).toEqual(['No enquiries', 'Log in again', 'No homes'])
})
