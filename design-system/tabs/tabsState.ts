/*
 * Holds what the tab rows share: the context that carries the selection from a row to its tabs,
 * the label cutting and the background for hover and focus.
 */
import {createStrictContext} from '../internal/createStrictContext'
import type {PressState} from '../internal/pressState'
import type {useSlidingMarker} from '../internal/useSlidingMarker'
import type {ColorToken} from '../theme/VandraTheme'

export type TabsState = {
  selectedTabId?: string
  variant?: string
  onChange?: (id: string) => void
  /** Ties a tab to the marker under the row. */
  registerTab: ReturnType<typeof useSlidingMarker>['tab']
}

export const [TabsProvider, useTabs] = createStrictContext<TabsState>('useTabs must be used within a <Tabs> component.')

export const SCROLL_BUTTON_WIDTH = 48

const LONGEST_LABEL = 20

/**
 * The dots count towards the limit: 21 characters become 17 and "...", 20 stay whole.
 */
export const truncate = (text: string, max = LONGEST_LABEL) => (text.length <= max ? text : `${text.slice(0, max - 3)}...`)

/**
 * Hover wins over focus.
 */
export function backgroundColor({hovered, focused}: PressState): ColorToken | undefined {
  if (hovered) return 'fill/hover/secondary'
  return focused ? 'fill/hover/primary' : undefined
}
