import {NavigationContext, useIsFocused} from '@react-navigation/native'
import {use, useEffect, useEffectEvent, useReducer, useRef} from 'react'
import {sharedId} from '@/core/automation/sharedId'
import {ShownPage} from '@/core/navigation/ShownPage'
import {reconnected} from '@/core/network/reconnected'
import {Button} from '@/design-system/button/Button'
import {failureTexts} from './failureTexts'

interface RetryButtonProps {
  onRetry?: (isByItself?: boolean) => void
  /** Beside rows that are there. */
  small?: boolean
  /** There was no connection. Once there is one, nobody has to press it. */
  isOffline?: boolean
  testID?: string
}

/** The way out of every failure, wherever it shows. */
export const RetryButton = ({onRetry = () => {}, small, isOffline, testID}: RetryButtonProps) => (
  <>
    {/* An app that didn't start has no pages yet. */}
    {isOffline && use(NavigationContext) ? <RetryWhenConnected onRetry={onRetry} /> : null}
    <Button
      {...sharedId(testID)}
      {...(small ? {type: 'secondary', size: 'small'} : {style: {alignSelf: 'stretch'}})}
      onPress={() => onRetry()}
    >
      <Button.Text>{failureTexts().retry}</Button.Text>
    </Button>
  </>
)

/** A page that isn't in sight waits until somebody comes back to it. */
function RetryWhenConnected({onRetry}: Required<Pick<RetryButtonProps, 'onRetry'>>) {
  const isInSight = useIsFocused() && use(ShownPage)
  const [connections, count] = useReducer((before: number) => before + 1, 0)
  const tried = useRef(0)
  const retry = useEffectEvent(onRetry)
  useEffect(() => {
    const connection = reconnected.subscribe(count)
    return () => connection.unsubscribe()
  }, [])
  useEffect(() => {
    if (!isInSight || tried.current === connections) return
    tried.current = connections
    retry(true)
  }, [isInSight, connections])
  return null
}
