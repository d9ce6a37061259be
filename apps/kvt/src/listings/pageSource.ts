import {showsGreatDealInformation} from './greatDeal'
import type {Listing} from './Listing'

/** The pages of a home, of a project, and of a project with a deal, as events call them. */
export type PageSource = 'pdp' | 'npdp' | 'gdnpdp'

export const pageSourceOf = (project: Pick<Listing, 'greatDeal'>) => (showsGreatDealInformation(project) ? 'gdnpdp' : 'npdp')
