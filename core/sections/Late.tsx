import {type ComponentType, useEffect, useEffectEvent, useState} from 'react'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {captureException} from '@/core/report/captureException'
import {ErrorBoundary} from '@/core/result-views/ErrorBoundary'

interface LateProps<Props> {
  load: () => Promise<ComponentType<Props>>
  props: Props & object
  /** Its code can't be had, or it can't be drawn: the page does without it. */
  onMissing?: () => void
}

/** A part of the page whose code comes when it is its turn. */
export function Late<Props>({load, props, onMissing}: LateProps<Props>) {
  const [Shown, setShown] = useState<ComponentType<Props>>()
  const tellMissing = useEffectEvent(() => onMissing?.())
  useEffect(() => {
    void afterFirstScreen()
      .then(load)
      .then(
        code => setShown(() => code),
        (error: unknown) => {
          captureException(error)
          tellMissing()
        },
      )
  }, [load])
  if (!Shown) return null
  return (
    <ErrorBoundary fallback={() => <Missing onMissing={onMissing} />}>
      <Shown {...props} />
    </ErrorBoundary>
  )
}

function Missing({onMissing}: {onMissing?: () => void}) {
  const tellMissing = useEffectEvent(() => onMissing?.())
  useEffect(() => tellMissing(), [])
  return null
}
