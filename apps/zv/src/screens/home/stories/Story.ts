import {action, makeObservable, observable} from 'mobx'
import type {StoredStory} from '@/core/storage/older/StoriesModel'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {SeenState} from './SeenState'

/** A picture, or a silent film with its first one. */
export interface Scene {
  picture?: string
  film?: string
}

type Told = Pick<StoredStory, 'lastSeenIndex' | 'seenState' | 'parentListingId' | 'fetchedOn'> & {listing: ListingRecord}

/** A home like one that the user has looked at, told in pictures. The row of stories and the viewer share one object each. */
export class Story {
  readonly id: number
  readonly listing: ListingRecord
  /** The home that it is like. */
  readonly parentListingId: number
  readonly fetchedOn: number
  readonly scenes: readonly Scene[]
  /** The last picture that was watched; -1 before the first. */
  lastSeenIndex: number
  seenState: SeenState

  constructor({listing, parentListingId, fetchedOn, lastSeenIndex, seenState}: Told) {
    this.id = listing.id
    this.listing = listing
    this.parentListingId = parentListingId
    this.fetchedOn = fetchedOn
    this.scenes = scenesOf(listing)
    this.lastSeenIndex = lastSeenIndex
    this.seenState = seenState
    makeObservable(this, {lastSeenIndex: observable, seenState: observable, see: action, rewind: action})
  }

  get isWatched() {
    return this.seenState === SeenState.CompletelyViewed
  }

  /** Goes on after the picture watched last, and stays at the end once it is there. */
  get currentScene() {
    return Math.min(this.lastSeenIndex + 1, this.scenes.length - 1)
  }

  /** Who has watched it to the end has watched it, also when they look again. */
  see(scene: number) {
    this.lastSeenIndex = scene
    if (!this.isWatched) this.seenState = scene >= this.scenes.length - 1 ? SeenState.CompletelyViewed : SeenState.PartiallyViewed
  }

  /** One that was watched to the end starts anew. */
  rewind() {
    if (this.lastSeenIndex >= this.scenes.length - 1) this.lastSeenIndex = -1
  }

  toStored(): StoredStory {
    const {id, listing, lastSeenIndex, seenState, parentListingId, fetchedOn, scenes} = this
    const seen = {lastSeenIndex, seenState}
    return {...seen, id, listingId: id, listing, parentListingId, priority: scenes.length, fetchedOn, lastSeenTime: fetchedOn}
  }
}

/** The cover first, then what belongs to the home, then what it shares with its project. */
function scenesOf({projectListingMedia}: ListingRecord): Scene[] {
  const {coverMedia: cover, listingMedia = [], propertyMedia = [], videoMedia = []} = projectListingMedia ?? {}
  const others = [...listingMedia, ...propertyMedia].filter(({id}) => id !== cover?.id)
  const [first, ...pictures] = [...(cover ? [cover] : []), ...others].map(({resizeUrl, url}) => ({picture: resizeUrl?.v800 ?? url}))
  const films = videoMedia.filter(({isFile}) => isFile).map(({url, thumb}) => ({film: url, picture: thumb}))
  return first ? [first, ...films, ...pictures] : []
}

/** The richest first; those that were watched go to the end, the oldest of them first. */
export const storiesSorter = (stories: readonly Story[]): Story[] =>
  [...stories].sort((one, other) => {
    if (one.isWatched !== other.isWatched) return one.isWatched ? 1 : -1
    return one.isWatched ? one.fetchedOn - other.fetchedOn : other.scenes.length - one.scenes.length
  })
