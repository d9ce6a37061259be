import type {BuildProfile} from '@/core/config/BuildProfile'

/** What the page of a home has in one product, and not in another. */
interface PageParts {
  canHide: boolean
  hasSimilarHomes: boolean
  hasRenterProfile: boolean
  hasAffordability: boolean
  /** The listing brings its schools along; elsewhere they are looked up like all other places. */
  bringsSchools: boolean
  /** The app shows pictures, and lists what was viewed last, as on its other pages. */
  hasOwnGallery: boolean
}

const zorvani: PageParts = {
  canHide: true,
  hasSimilarHomes: true,
  hasRenterProfile: true,
  hasAffordability: true,
  bringsSchools: true,
  hasOwnGallery: false,
}

export const pageParts: Record<BuildProfile, PageParts> = {
  sg: zorvani,
  my: zorvani,
  th: {...zorvani, hasAffordability: false},
  kvt: {
    canHide: false,
    hasSimilarHomes: false,
    hasRenterProfile: false,
    hasAffordability: false,
    bringsSchools: false,
    hasOwnGallery: true,
  },
}
