/*
 * Makes up the pictures, floor plans and videos of a listing from its facts and its id. scenesOf
 * chooses which scenes were shot and in what order, and picturesOf turns them into numbered
 * addresses that still hold a placeholder for the size, which sized later replaces with real size
 * words. videosOf sorts the listing's videos into films and virtual tours. Nothing is stored, and
 * ids are spaced so that pictures, plans and videos of one listing get their own ranges.
 */
import {MediaViewTypeSlug} from '../../core/market-data/codes.ts'
import {Random} from '../data/random.ts'
import type {Listing} from '../data/types.ts'
import type {Answering} from './answering.ts'

/**
 * Scenes may come twice. Their place in the list tells such pictures apart, and the number after
 * the scene keeps their addresses different.
 */
const flatScenes = [
  'living',
  'kitchen',
  'bedroom',
  'tower',
  'bathroom',
  'dining',
  'balcony',
  'study',
  'bedroom',
  'living',
  'kitchen',
  'bathroom',
  'view',
]
const houseScenes = [
  'house',
  'living',
  'kitchen',
  'garden',
  'bedroom',
  'bathroom',
  'dining',
  'bedroom',
  'study',
  'living',
  'garden',
  'kitchen',
]
const roomScenes = ['bedroom', 'bathroom', 'kitchen', 'living', 'view', 'bedroom']
const officeScenes = ['office', 'meeting', 'tower', 'office', 'view', 'meeting']
const shopScenes = ['shop', 'shopfront', 'shop', 'office']
const hallScenes = ['hall', 'depot', 'hall', 'office']

/** What the photographer shot, best picture first. */
export function scenesOf({project, floorArea, room, subType, pictures, id}: Listing): string[] {
  // The order of the cases matters. A missing floor area means land and wins over everything else,
  // and a room gets the room scenes whatever the type of its project.
  const scenes = (() => {
    if (!floorArea) return ['land', 'aerial']
    if (subType === 'PROJ')
      return [project.group === 'N' ? 'tower' : 'house', 'pool', 'living', 'kitchen', 'gym', 'bedroom', 'bathroom', 'view', 'garden']
    if (room) return roomScenes
    if (project.type === 'OFF') return officeScenes
    if (/SHOP/.test(project.type)) return shopScenes
    if (project.commercial) return hallScenes
    if (project.group !== 'N' && project.group !== 'H') return houseScenes
    // Public flats rarely have one.
    return project.group === 'H' ? flatScenes.filter(scene => scene !== 'balcony') : flatScenes
  })()
  // Developers start with the building.
  if (subType === 'PROJ') return scenes.slice(0, pictures)
  // Agents start with the picture that they like best.
  const best = new Random(`cover ${id}`).pick(covers.filter(index => index < Math.min(scenes.length, pictures)))
  // The cover moves to the front and the others keep their order. Comparing places instead of
  // words keeps a second picture of the same scene. With three pictures of a flat and place 2
  // picked, the result is bedroom, living, kitchen.
  return [scenes[best], ...scenes.filter((_, index) => index !== best)].slice(0, pictures)
}

/** Places in the lists above, the likely ones more than once. */
const covers = [0, 0, 0, 1, 2, 2, 3, 3, 5]

const projectScenes = ['tower', 'pool', 'gym']

/**
 * The size stays open here, so one address can serve several sizes; pass it through sized before
 * anybody loads it.
 */
export const template = (origin: string, subject: string | number, name: string) =>
  `${origin}/pictures/${subject}/${MediaViewTypeSlug}/${name}`

/** A picture as older answers carry it: whole addresses by size word. */
export const sized = (urlTemplate: string, ...sizes: string[]) =>
  Object.fromEntries(sizes.map(size => [size, urlTemplate.replace(MediaViewTypeSlug, size)]))

interface Picture {
  id: number
  caption: string | null
  urlTemplate: string
}

export interface ListingPictures {
  cover: Picture[]
  listingImages: Picture[]
  project: Picture[]
  projectFloorPlans: Picture[]
  listingFloorPlans: Picture[]
}

export function picturesOf(listing: Listing, {origin}: Answering): ListingPictures {
  const {id, project, floorPlans} = listing
  // Pictures of a verified home come from a photographer, and their addresses say so.
  const prefix = listing.verified ? 'premium-' : ''
  // For listing 12 the ids run from 1200. Plans start at 1250 and videos at 1270, so a longer list
  // of scenes must stay below 50.
  const shots = scenesOf(listing).map((scene, index) => ({
    id: id * 100 + index,
    caption: null,
    urlTemplate: template(origin, id, `${prefix}${scene}-${index + 1}`),
  }))
  const plans = Array.from({length: floorPlans}, (_, index) => ({
    id: id * 100 + 50 + index,
    caption: null,
    urlTemplate: template(origin, id, `floorplan-${index + 1}`),
  }))
  // A listing without pictures of its own shows none of the project's either.
  const hasSharedGround = project.group === 'N' && shots.length > 0
  return {
    cover: shots.slice(0, 1),
    listingImages: shots,
    project: hasSharedGround
      ? projectScenes.map((scene, index) => ({
          id: project.id * 100 + index,
          caption: null,
          urlTemplate: template(origin, `project-${project.id}`, `${scene}-1`),
        }))
      : [],
    projectFloorPlans: [],
    listingFloorPlans: plans,
  }
}

interface Video {
  id: number
  caption: string | null
  thumbnailUrl: string
  /** The first one opens the card in a list of results. */
  isCover: boolean
  /**
   * True when url is the original and converted holds the playable film.
   */
  isConverted: boolean
  converted: string[]
  /**
   * Null for embedded videos, which have embedHtml in its place.
   */
  url: string | null
  type: string | null
  mimeType: string | null
  embedHtml: string | null
  /**
   * Set for virtual tours alone.
   */
  generatedBy: string | null
}

export function videosOf({id, videos, isHero}: Listing, {origin}: Answering) {
  // Odd listing ids give this as the url itself, even ones as the converted copy of a mov file.
  const film = `${origin}/videos/walkthrough.mp4`
  // The given media is spread last, so it overrides the defaults above it, as the hero video does
  // with its thumbnail.
  const video = (index: number, media: Partial<Video>): Video => ({
    id: id * 100 + 70 + index,
    caption: null,
    thumbnailUrl: template(origin, id, 'living-1'),
    isCover: index === 0,
    isConverted: false,
    converted: [],
    url: null,
    type: null,
    mimeType: null,
    embedHtml: null,
    generatedBy: null,
    ...media,
  })
  // What people filmed with their phones is converted, and the original stays beside it.
  const file =
    id % 2
      ? {url: film, type: 'mp4', mimeType: 'video/mp4'}
      : {url: `${origin}/videos/walkthrough.mov`, type: 'mov', mimeType: 'video/quicktime', isConverted: true, converted: [film]}
  const embed = (path: string) => ({embedHtml: `<iframe src="${origin}/${path}" allowfullscreen></iframe>`})
  // The index counts tours as well, so ids stay distinct across both lists: a tour followed by a
  // file gives endings 70 and 71.
  const listingVideos = videos.flatMap((kind, index) =>
    kind === 'tour' ? [] : [video(index, kind === 'file' ? file : embed('videos/page'))],
  )
  // The hero video takes the fixed index 9, so its id ends in 79 and it is not marked as a cover.
  return {
    listingVideos,
    listingHeroVideos: isHero ? [video(9, {...file, thumbnailUrl: template(origin, id, 'tower-1')})] : [],
    coverVideo: listingVideos.filter(({isCover}) => isCover),
    listingVirtualTours: videos.flatMap((kind, index) =>
      kind === 'tour' ? [video(index, {...embed(`tours/${id}`), generatedBy: 'sandbox'})] : [],
    ),
  }
}
