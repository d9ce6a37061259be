import type {CardProgress} from './CardProgress'

const none: CardProgress = {}

/** The browser moves cards by itself: there is nothing to follow. */
export const useCardProgress = (): CardProgress => none
