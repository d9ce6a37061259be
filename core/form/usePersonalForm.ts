import {useLayoutEffect, useState} from 'react'
import {useAfterSignOut} from '@/core/account/useAfterSignOut'
import type {Form} from './Form'

/**
 * A form with personal details belongs to whoever began it. They find it as they left it when their login has ended and they sign in again;
 * anybody else begins a new one, and the old one is never sent, nor is one that nobody can have read yet. `isSigningIn` tells of whoever signs
 * in to send it: they wrote it, whosever phone it was.
 */
export function usePersonalForm<Values extends object>(begin: () => Form<Values>, isSigningIn = () => false): Form<Values> {
  const [begun, keep] = useState(begin)
  useLayoutEffect(() => begun.show(), [begun])
  const [hasChangedHands, setChangedHands] = useState(false)
  useAfterSignOut(() => {
    if (isSigningIn()) return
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
