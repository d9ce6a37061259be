import type english from './en-SG.json'

/** What cards and pages alike say of a listing. Each layer joins these tables to its own. Malaysia has words of its own for some. */
export const listingTexts = {en: () => import('./en-SG.json'), my: () => import('./en-MY.json'), th: () => import('./th-TH.json')}

export type ListingTexts = typeof english
