import type {StoryKeys} from './useStoryKeys.types'

/** Phones have no keys. */
export const useStoryKeys = (_keys: StoryKeys, _story: number) => {}
