import type {Listing} from '../Listing'

interface TierConfiguration {
  /** Of the strip that names the lister; 0 for none. */
  brandingHeight: number
  carouselAspectRatio: number
  /** Whether the pictures say what else there is to see. */
  carouselShowsMediaIcons: boolean
}

const usual: TierConfiguration = {brandingHeight: 0, carouselAspectRatio: 2, carouselShowsMediaIcons: false}

const tiers: Record<number, TierConfiguration | undefined> = {
  2: {brandingHeight: 28, carouselAspectRatio: 16 / 9, carouselShowsMediaIcons: true},
  3: {brandingHeight: 40, carouselAspectRatio: 3 / 2, carouselShowsMediaIcons: true},
  4: {brandingHeight: 40, carouselAspectRatio: 4 / 3, carouselShowsMediaIcons: true},
}

/** The more a lister pays, the more room a card takes. */
export const getTierConfiguration = ({tier}: Pick<Listing, 'tier'>) => tiers[tier ?? 1] ?? usual
