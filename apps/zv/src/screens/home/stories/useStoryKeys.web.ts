import {useEffect} from 'react'
import type {StoryKeys} from './useStoryKeys.types'

export function useStoryKeys(keys: StoryKeys) {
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
}
