import {useEffect, useLayoutEffect} from 'react'
import type {StoryKeys} from './useStoryKeys.types'

const reachable = (name: string) =>
  [...document.querySelectorAll<HTMLElement>('[aria-label]')].find(each => each.ariaLabel === name && !each.closest('[inert]'))

export function useStoryKeys(keys: StoryKeys, story: number) {
  useEffect(() => {
    const press = (event: KeyboardEvent) => {
      const act = keys[event.key as keyof StoryKeys]
      if (!act) return
      event.preventDefault()
      act()
    }
    document.addEventListener('keydown', press)
    return () => document.removeEventListener('keydown', press)
  })
  // Whoever has come to the end of a story by its buttons goes on at the same one of the next.
  useLayoutEffect(() => {
    const left = document.activeElement
    if (left?.ariaLabel && left.closest('[inert]')) reachable(left.ariaLabel)?.focus({preventScroll: true})
  }, [story])
}
