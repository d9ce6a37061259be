import type {Keys} from '@/core/keyboard/useKeys.types'

/** Phones have no keys. */
export const useStoryKeys = (_keys: Keys, _story: number) => {}
