import {type ComponentType, useEffect, useState} from 'react'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {captureException} from '@/core/report/captureException'

interface OverlayProps<Props> {
  load: () => Promise<ComponentType<Props>>
  /** What there is to say now. Each has missing code tried again. */
  occasion: unknown
  /** Nothing is drawn without. */
  props?: Props & object
}

/**
 * What speaks to people over all pages. Its code is fetched once the first screen is up, as what there is to say is often that the
 * connection is gone. If it can't be had the app goes on without it.
 */
export function Overlay<Props>({load, occasion, props}: OverlayProps<Props>) {
  const [Shown, setShown] = useState<ComponentType<Props>>()
  useEffect(() => {
    if (Shown) return
    void (occasion ? load() : afterFirstScreen().then(load)).then(code => setShown(() => code), captureException)
  }, [load, occasion, Shown])
  return Shown && props ? <Shown {...props} /> : null
}
