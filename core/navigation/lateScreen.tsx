import {Suspense, useEffect, useState, type ComponentType, type ReactNode} from 'react'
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
  function Screen(props: object) {
    // Code that was fetched ahead shows with the first frame.
    const [Shown, setShown] = useState(() => arrived)
    const [failure, setFailure] = useState<{error: unknown}>()
    // React holds back what it has waited for itself, by a third of a second each time.
    useEffect(() => {
      if (Shown || failure) return
      let hasLeft = false
      fetch().then(
        screen => hasLeft || setShown(() => screen),
        (error: unknown) => hasLeft || setFailure({error}),
      )
      return () => {
        hasLeft = true
      }
    }, [Shown, failure])
    const retry = () => {
      fetchAgain()
      setFailure(undefined)
    }
    return (
      <Boundary onRetry={retry}>
        <Suspense fallback={<LoadingScreen />}>
          {failure ? <Failure {...failure} /> : Shown ? <Shown {...props} /> : <LoadingScreen />}
        </Suspense>
      </Boundary>
    )
  }
  return Object.assign(Screen, {preload: () => fetch().then(() => {}, fetchAgain)})
}

/** Hands what went wrong to the boundary. */
function Failure({error}: {error: unknown}): ReactNode {
  throw error
}
