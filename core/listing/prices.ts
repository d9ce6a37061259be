import type {AnswerPricePerArea} from './ListingAnswer'

/** Without a price its type is all there is to say, such as "Price on request". */
export const priceTextOf = (formatted?: string | null, type?: string): string | null => formatted || type || null

/** The text of the highest of several prices per area; of the first one among equals. */
export function dearest(prices: readonly {min?: number | string; text?: string}[]): string | undefined {
  const amounts = prices.map(({min}) => parseInt(String(min), 10) || 0)
  return prices[amounts.indexOf(Math.max(...amounts))]?.text
}

/** What counts where only one price per area is shown: that of the land, where it has one. */
export function pricePerAreaOf({floor = [], land = []}: {floor?: AnswerPricePerArea[]; land?: AnswerPricePerArea[]} = {}) {
  return dearest(land.some(({min}) => Number(min) > 0) ? land : floor)
}
