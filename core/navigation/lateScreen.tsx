import {lazy, Suspense, useState, type ComponentType, type ReactNode} from 'react'
import {LoadingScreen} from './LoadingScreen'

type AnyScreen = ComponentType<any>
export type LateScreen = AnyScreen & {
  /** Fetches the code ahead of the first visit, and resolves when it is there or can't be had. */
  preload?: () => Promise<void>
}

/** A screen whose code is fetched on the first visit, unless it is there. The boundary shows what failed and offers to try again. */
export function lateScreen(
  load: () => Promise<AnyScreen>,
  Boundary: ComponentType<{onRetry: () => void; children: ReactNode}>,
  arrived?: AnyScreen,
): LateScreen {
  let loading: Promise<AnyScreen> | undefined
  const fetch = () => (loading ??= load().then(screen => (arrived = screen)))
  const fetchAgain = () => void (loading = undefined)
  // Code that was fetched ahead shows with the first frame.
  const shown = () => arrived ?? lazy(async () => ({default: await fetch()}))

  function Screen(props: object) {
    const [Shown, setShown] = useState(shown)
    const retry = () => {
      fetchAgain()
      setShown(shown)
    }
    return (
      <Boundary onRetry={retry}>
        <Suspense fallback={<LoadingScreen />}>
          <Shown {...props} />
        </Suspense>
      </Boundary>
    )
  }
  return Object.assign(Screen, {preload: () => fetch().then(() => {}, fetchAgain)})
}
