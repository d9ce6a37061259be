import type {ComponentRef} from 'react'
import {TextInput, type ScrollView} from 'react-native'

const MARGIN = 16

/** Scrolls to the field that has the focus: phones look for it before the keyboard has left less room. */
export function showField() {
  const field = TextInput.State.currentlyFocusedInput()
  let page = field?.parentElement
  while (page && !('scrollTo' in page)) page = page.parentElement
  if (!field || !page) return
  const below = field.getBoundingClientRect().bottom + MARGIN - page.getBoundingClientRect().bottom
  if (below > 0) (page as unknown as ComponentRef<typeof ScrollView>).scrollTo({y: page.scrollTop + below})
}
