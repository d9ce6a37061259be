import {webLink} from '@/core/enquiry/contactLinks'
import {patient} from '@/platform/pace'
import {fetchDealAd} from '@kvt/listings/ads/fetchAd'

/** Deals are there without them. */
const PATIENCE_MS = patient(2000)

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

/** Nothing for an answer that isn't a whole deal, whatever else it is. */
export function readDeal(answer: unknown): FeaturedDeal | undefined {
  const told = (answer ?? {}) as Partial<Record<keyof FeaturedDeal, unknown>>
  const text = (name: keyof FeaturedDeal) => (typeof told[name] === 'string' ? told[name] : '')
  // The server ends the addresses of pictures with a character too many.
  const picture = (name: keyof FeaturedDeal) => webLink(text(name).slice(0, -1))
  const deal = {
    CTAURL: webLink(text('CTAURL')),
    viewedImp: text('viewedImp'),
    projectImage: picture('projectImage'),
    developerLogo: picture('developerLogo'),
    dealTag: text('dealTag'),
    dealExpiryDate: text('dealExpiryDate'),
    projectName: text('projectName'),
    projectStartingPrice: text('projectStartingPrice'),
    projectDescription: text('projectDescription'),
  }
  return deal.projectName && deal.projectImage && deal.CTAURL ? deal : undefined
}

/** Those that there are today, and that come in time. */
export async function fetchFeaturedDeals(): Promise<FeaturedDeal[]> {
  const late = new Promise<undefined>(resolve => setTimeout(resolve, PATIENCE_MS))
  const answers = await Promise.all([1, 2].map(slot => Promise.race([fetchDealAd(slot), late])))
  return answers.flatMap(answer => readDeal(answer) ?? [])
}
