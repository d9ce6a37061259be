import type {ContentCard} from './types'

/** Cards come from an account at an outside service. This build has none. */
export const getContentCards = async (): Promise<ContentCard[]> => []
