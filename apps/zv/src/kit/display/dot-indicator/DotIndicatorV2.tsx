import type {IComputedValue} from 'mobx'
import {observer} from 'mobx-react-lite'
import {DotRow, type DotIndicatorProps} from './DotIndicator'
import {WINDOW_FROM} from './dotSize'
import {useAutoplayCycle} from './useAutoplayCycle'

/** Time that a page stays before the carousel moves on by itself. */
export const AUTOPLAY_ANIMATION_DURATION = 3000

interface DotIndicatorV2Props extends DotIndicatorProps {
  loopEnabled?: boolean
  /** Whether pages should move by themselves now. */
  shouldAutoPlayComputed?: Pick<IComputedValue<boolean>, 'get'>
  /** Set once the user has touched the carousel. */
  wasLoopInterrupted?: boolean
  autoPlayInterval?: number
  /** The current dot has filled up: the carousel moves on. */
  onAutoPlayAnimationFinished?: () => void
}

/** Dots that also pace a carousel: the current one stretches and fills until it is time for the next page. */
export const DotIndicatorV2 = observer(function DotIndicatorV2({
  loopEnabled = false,
  shouldAutoPlayComputed,
  wasLoopInterrupted = false,
  autoPlayInterval = AUTOPLAY_ANIMATION_DURATION,
  onAutoPlayAnimationFinished,
  ...props
}: DotIndicatorV2Props) {
  const {id, curPage, maxPage} = props
  const isPlaying = loopEnabled && !wasLoopInterrupted && Boolean(shouldAutoPlayComputed?.get())
  const filling = useAutoplayCycle(isPlaying, curPage, autoPlayInterval, onAutoPlayAnimationFinished)

  return (
    <DotRow
      {...props}
      fillTime={filling === curPage ? autoPlayInterval : undefined}
      dotId={id ? page => `${id}-dot-indicator${maxPage < WINDOW_FROM ? '-dot' : ''}-${page}-dot` : undefined}
    />
  )
})
