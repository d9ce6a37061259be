import {Suspense, use, type ComponentType} from 'react'
import {screens, type ScreenKey} from './screens'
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
  let loading: Promise<void> | undefined
  let Arrived: AnyScreen | undefined
  const fetch = () => (loading ??= load().then(screen => void (Arrived = screen)))
  const fetchAgain = () => (loading = undefined)

  function Content(props: object) {
    // Code that was fetched ahead shows with the first frame.
    if (!Arrived) use(fetch())
    return Arrived && <Arrived {...props} />
  }

  function Screen(props: object) {
    return (
      <ScreenBoundary onRetry={fetchAgain}>
        <Suspense>
          <Content {...props} />
        </Suspense>
      </ScreenBoundary>
    )
  }
  return Object.assign(Screen, {preload: () => void fetch().catch(fetchAgain)})
}
