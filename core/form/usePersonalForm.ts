import {useEffect, useLayoutEffect, useRef, useState} from 'react'
import {login} from '@/core/account/login'
import {useAfterSignOut} from '@/core/account/useAfterSignOut'
import type {Form} from './Form'

/**
 * A form with personal details belongs to whoever began it. They find it as they left it when their login has ended and they sign in again;
 * anybody else begins a new one, and the old one is never sent, nor is one that nobody can have read yet. `isSigningIn` tells of whoever signs
 * in to send it: they wrote it, whosever phone it was, unless a login has ended while it was open.
 */
export function usePersonalForm<Values extends object>(begin: () => Form<Values>, isSigningIn = () => false): Form<Values> {
  const [begun, keep] = useState(begin)
  useLayoutEffect(() => begun.show(), [begun])
  const [hasChangedHands, setChangedHands] = useState(false)
  /** A login has ended while the form was open: only its user may go on. */
  const isAwaitingWriter = useRef(false)
  useEffect(() => {
    const following = login.handovers.subscribe(fate => {
      if (fate === 'wait') isAwaitingWriter.current = true
      else if (fate === 'join') isAwaitingWriter.current = false
    })
    return () => following.unsubscribe()
  }, [])
  useAfterSignOut(() => {
    if (isSigningIn() && !isAwaitingWriter.current) return
    isAwaitingWriter.current = false
    begun.close()
    setChangedHands(true)
  })
  if (!hasChangedHands) return begun
  // By now the details of the next one are known.
  const form = begin()
  keep(form)
  setChangedHands(false)
  return form
}
