import {createContext, useContext, useMemo, useState, type ReactNode} from 'react'
import {Animated} from 'react-native'
import {ROUTES} from '../routes'

/** How the progress of a screen's card moves the tab bar: towards hidden or back towards shown. */
export const Operations = {
  [ROUTES.SEARCH_OPTIONS_TAB_STACK]: Animated.add,
  [ROUTES.SEARCH_RESULT]: Animated.subtract,
} as const

type Key = keyof typeof Operations
type Progress = Animated.AnimatedInterpolation<number>

interface TabBarAnimation {
  /** 1 shows the bar, 2 hides it. */
  tabBarVisibility?: Progress
  setVisibilityValue(key: Key, progress: Progress | null): void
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
  const [values, setValues] = useState<{readonly [K in Key]?: Progress | null}>({})
  const [isShadowVisible, setShadowVisibility] = useState(true)
  const animation = useMemo(
    () => ({
      tabBarVisibility: combine(values),
      setVisibilityValue: (key: Key, progress: Progress | null) => setValues(others => ({...others, [key]: progress})),
      isShadowVisible,
      setShadowVisibility,
    }),
    [values, isShadowVisible],
  )
  return <TabBarAnimationContext value={animation}>{children}</TabBarAnimationContext>
}

function combine(values: {readonly [K in Key]?: Progress | null}): Progress | undefined {
  const given = (Object.keys(Operations) as Key[]).filter(key => values[key])
  if (!given.length) return undefined
  return given.reduce<Progress>((sum, key) => Operations[key](sum, values[key]!) as Progress, new Animated.Value(1))
}
