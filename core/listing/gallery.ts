import type {ListingFacts, MediaItem, VideoItem} from './ListingFacts'

/** The order of the kinds, on cards and pages alike: who swiped on a card finds the page at the same picture. */
const KINDS = 'image,floor_plan,video,virtual_tour'

export type GalleryItem = MediaItem | VideoItem
export type GalleryMedia = Record<'image' | 'floor_plan' | 'video' | 'virtual_tour', GalleryItem[]>

export type HomeToSee = Pick<ListingFacts, 'projectListingMedia' | 'isDeveloperProject' | 'unitTypes'> & {
  selectedUnitTypeId?: number | string
}

/** Everything there is to see of a listing, by kind. */
export function getGalleryMedia(listing: HomeToSee, withoutCoverVideos = false): GalleryMedia {
  const {projectListingMedia: media, isDeveloperProject, unitTypes = [], selectedUnitTypeId} = listing
  const {coverMedia, listingMedia = [], propertyMedia = [], floorPlanMedia = [], videoMedia = [], virtualTourMedia = []} = media ?? {}
  const images = [...listingMedia, ...propertyMedia]
  const unitTypeId = selectedUnitTypeId ?? unitTypes[0]?.unitTypeId
  const unitTypePlans = (isDeveloperProject && media?.unitTypeFloorPlanMedia?.[String(unitTypeId)]) || []
  return {
    image: coverMedia && !images.some(({id}) => id === coverMedia.id) ? [coverMedia, ...images] : images,
    floor_plan: [...floorPlanMedia, ...unitTypePlans],
    video: withoutCoverVideos ? videoMedia.filter(({isCover}) => !isCover) : videoMedia,
    virtual_tour: virtualTourMedia,
  }
}

/** One after the other, in the order of the kinds. `withFirstsAhead` shows one of each kind before the rest. */
export const getGalleryDataSource = (media: GalleryMedia, sequence = KINDS, withFirstsAhead = false): GalleryItem[] =>
  inSequence(kind => media[kind as keyof GalleryMedia] ?? [], sequence, withFirstsAhead)

/** Kinds that the sequence doesn't name come last. */
export function inSequence<Item>(listOf: (kind: string) => Item[], sequence: string, withFirstsAhead: boolean): Item[] {
  const lists = [...new Set(`${sequence},${KINDS}`.split(','))].map(listOf)
  if (!withFirstsAhead) return lists.flat()
  return [...lists.flatMap(list => list.slice(0, 1)), ...lists.flatMap(list => list.slice(1))]
}

/** Where one of a listing's pictures stands in another order; the first place for one that isn't there. */
export const placeAmong = (items: GalleryItem[], picture?: GalleryItem) =>
  Math.max(
    0,
    items.findIndex(({id, mediaClass}) => id === picture?.id && mediaClass === picture?.mediaClass),
  )
