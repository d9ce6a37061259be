import {useTextScale} from '@/platform/text-scale'

/** How wide a card in a row is: with larger texts, too, prices in millions stay in one line. */
export const useCardWidth = () => 208 * Math.min(Math.max(useTextScale(), 1), 1.4)
