import type {Keys} from './useKeys.types'

/** Phones have no keys to listen to. */
export const useKeys = (_keys: Keys) => {}
