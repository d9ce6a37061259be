import {useLayoutEffect} from 'react'
import {useKeys} from '@/core/keyboard/useKeys'
import type {Keys} from '@/core/keyboard/useKeys.types'

const reachable = (name: string) =>
  [...document.querySelectorAll<HTMLElement>('[aria-label]')].find(each => each.ariaLabel === name && !each.closest('[inert]'))

export function useStoryKeys(keys: Keys, story: number) {
  useKeys(keys)
  // Whoever has come to the end of a story by its buttons goes on at the same one of the next.
  useLayoutEffect(() => {
    const left = document.activeElement
    if (left?.ariaLabel && left.closest('[inert]')) reachable(left.ariaLabel)?.focus({preventScroll: true})
  }, [story])
}
