import type english from './en-SG.json'

/** What both layers say of places around a home and of the user's own. Each joins these tables to its own. */
export const placesTexts = {en: () => import('./en-SG.json'), th: () => import('./th-TH.json')}

export type PlacesTexts = typeof english
