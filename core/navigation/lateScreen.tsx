import {createElement, useState, type ComponentType, type ReactNode} from 'react'
import {useArrival} from '@/core/async/useArrival'
import {screenNeeds} from '@/core/first-screen/firstScreen'
import {blameConnection} from '@/core/network/blameConnection'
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
  const fetch = () =>
    (loading ??= load().then(
      screen => (arrived = screen),
      error => {
        // Whoever comes next has it tried again.
        loading = undefined
        return blameConnection(error)
      },
    ))
  // Code that was fetched ahead shows with the first frame.
  const code = () => ({coming: arrived ?? screenNeeds(fetch())})

  function Screen(props: object) {
    const [{coming}, setCode] = useState(code)
    return (
      <Boundary onRetry={() => setCode(code)}>
        <Content coming={coming} props={props} />
      </Boundary>
    )
  }
  return Object.assign(Screen, {
    preload: () =>
      fetch().then(
        () => {},
        () => {},
      ),
  })
}

function Content({coming, props}: {coming: AnyScreen | Promise<AnyScreen>; props: object}) {
  const Shown = useArrival(coming)
  return Shown ? createElement(Shown, props) : <LoadingScreen />
}
