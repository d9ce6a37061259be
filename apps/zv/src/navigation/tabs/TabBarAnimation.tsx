/*
 * Shares the tab bar's visibility and shadow between the bar and the screens under the provider.
 * Screens report the progress of their cards by key, visibilityOf makes one progress of what was
 * collected, and the bar reads it through useTabBarAnimation. Each change of either state makes a
 * new context value, which draws its readers again.
 */
import {createContext, useContext, useMemo, useState, type ReactNode} from 'react'
import type {Progress} from '@/core/navigation/stack/CardProgress'
import {visibilityOf} from './tabBarVisibility'
import type {VisibilityKey, VisibilityValues} from './tabBarVisibility.types'

interface TabBarAnimation {
  /** 1 shows the bar, 2 hides it. */
  tabBarVisibility?: Progress
  /** A screen's card progress, or null when it closes. */
  setVisibilityValue(key: VisibilityKey, progress: Progress | null): void
  isShadowVisible: boolean
  setShadowVisibility(visible: boolean): void
}

// Screens above the tabs cover the bar: what they report moves nothing.
const TabBarAnimationContext = createContext<TabBarAnimation>({
  isShadowVisible: true,
  setVisibilityValue() {},
  setShadowVisibility() {},
})

export const useTabBarAnimation = () => useContext(TabBarAnimationContext)

export function TabBarAnimationProvider({children}: {children?: ReactNode}) {
  const [values, setValues] = useState<VisibilityValues>({})
  const [isShadowVisible, setShadowVisibility] = useState(true)
  const animation = useMemo<TabBarAnimation>(
    () => ({
      tabBarVisibility: visibilityOf(values),
      // Builds on the latest values, so two screens that report in the same batch don't undo each
      // other. A null stays under its key and replaces the progress that was there.
      setVisibilityValue: (key, progress) => setValues(others => ({...others, [key]: progress})),
      isShadowVisible,
      setShadowVisibility,
    }),
    [values, isShadowVisible],
  )
  return <TabBarAnimationContext value={animation}>{children}</TabBarAnimationContext>
}
