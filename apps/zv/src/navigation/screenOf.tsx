import {lazy, Suspense, useState, type ComponentType} from 'react'
import {screens, type ScreenKey} from './screens'
import {LoadingScreen} from './LoadingScreen'
import {ScreenBoundary} from './ScreenBoundary'
import {UnbuiltScreen} from './UnbuiltScreen'

type AnyScreen = ComponentType<any>
type RouteScreen = AnyScreen & {
  /** Fetches the code ahead of the first visit. */
  preload?: () => void
}

const made = new Map<ScreenKey, RouteScreen>()

/** What a route shows, the same component each time. */
export function screenOf(key: ScreenKey): RouteScreen {
  if (!made.has(key)) {
    const load = screens[key] as (() => Promise<AnyScreen>) | undefined
    made.set(key, load ? lateScreen(load) : () => <UnbuiltScreen name={key} />)
  }
  return made.get(key)!
}

function lateScreen(load: () => Promise<AnyScreen>): RouteScreen {
  let loading: Promise<AnyScreen> | undefined
  let arrived: AnyScreen | undefined
  const fetch = () => (loading ??= load().then(screen => (arrived = screen)))
  const fetchAgain = () => (loading = undefined)
  // Code that was fetched ahead shows with the first frame.
  const shown = () => arrived ?? lazy(async () => ({default: await fetch()}))

  function Screen(props: object) {
    const [Shown, setShown] = useState(shown)
    const retry = () => {
      fetchAgain()
      setShown(shown)
    }
    return (
      <ScreenBoundary onRetry={retry}>
        <Suspense fallback={<LoadingScreen />}>
          <Shown {...props} />
        </Suspense>
      </ScreenBoundary>
    )
  }
  return Object.assign(Screen, {preload: () => void fetch().catch(fetchAgain)})
}
