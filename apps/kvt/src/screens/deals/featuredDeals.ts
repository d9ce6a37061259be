import {webLink} from '@/core/enquiry/contactLinks'
import {fetchDealAd} from '@kvt/listings/ads/fetchAd'

/** Deals are there without them. */
const PATIENCE_MS = 2000

/** A project whose developer pays to stand first. Its texts are shown as they come. */
export interface FeaturedDeal {
  /** Leads to the project, past those who count. */
  CTAURL: string
  /** Hears once that somebody has seen it. */
  viewedImp: string
  projectImage: string
  developerLogo: string
  dealTag: string
  dealExpiryDate: string
  projectName: string
  projectStartingPrice: string
  projectDescription: string
}

const texts = [
  'viewedImp',
  'developerLogo',
  'dealTag',
  'dealExpiryDate',
  'projectStartingPrice',
  'projectDescription',
  'projectName',
  'projectImage',
  'CTAURL',
] as const

/** Nothing for an answer that isn't a whole deal, whatever else it is. */
export function readDeal(answer: unknown): FeaturedDeal | undefined {
  const told = (answer ?? {}) as Partial<Record<keyof FeaturedDeal, unknown>>
  const of = (name: keyof FeaturedDeal) => (typeof told[name] === 'string' ? told[name] : '')
  const deal = Object.fromEntries(texts.map(name => [name, of(name)])) as unknown as FeaturedDeal
  // The server ends both addresses with a character too many.
  const [projectImage, developerLogo] = [deal.projectImage, deal.developerLogo].map(address => webLink(address.slice(0, -1)))
  const CTAURL = webLink(deal.CTAURL)
  return deal.projectName && projectImage && CTAURL ? {...deal, projectImage, developerLogo, CTAURL} : undefined
}

/** Those that there are today, and that come in time. */
export async function fetchFeaturedDeals(): Promise<FeaturedDeal[]> {
  const late = new Promise<undefined>(resolve => setTimeout(resolve, PATIENCE_MS))
  const answers = await Promise.all([1, 2].map(slot => Promise.race([fetchDealAd(slot), late])))
  return answers.flatMap(answer => readDeal(answer) ?? [])
}
